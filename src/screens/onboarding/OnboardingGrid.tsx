import { CardGrid } from '../../application';
import { type KsGridProps, useKsSafeAreaInsets, useTheme } from '../../components';

interface Props extends Pick<KsGridProps, 'data' | 'onResourcePress' | 'CustomRenderItem'> {
  /** How many large gaps keep the last row clear of what lies over the grid's end. Elsewhere one less will do. */
  phoneGaps: number;
}

/** Titles to look at or to pick from. On large screens the page around them scrolls. */
export function OnboardingGrid({ phoneGaps, ...grid }: Props) {
  const { selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const isPhone = selectDeviceType({ Small: true }, false);
  const { msm = 0, xxl = 0 } = spacings;
  const side = isPhone ? msm : 0;
  return (
    <CardGrid
      {...grid}
      cardTemplate="onboardingCardTemplate"
      centerUnevenRows
      scrollEnabled={isPhone}
      listHorizontalPaddingOffset={[side, side]}
      contentContainerStyle={{ paddingBottom: isPhone ? phoneGaps * xxl + insets.bottom : (phoneGaps - 1) * xxl }}
    />
  );
}
