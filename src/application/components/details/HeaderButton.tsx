import { type ColorToken, KsIconButton, useTheme } from '../../../components';

const ICON_SIZE = 24;
const PADDING = 'xxs';

/** The side of a button in the top bar, for this screen. */
export const useHeaderButtonSide = () => {
  const { scale, spacings } = useTheme();
  return scale(ICON_SIZE) + 2 * (spacings[PADDING] ?? 0);
};

interface Props {
  iconName: string;
  label: string;
  testID: string;
  backgroundColor?: ColorToken;
  onPress: () => void;
}

export function HeaderButton({ iconName, backgroundColor, label, ...button }: Props) {
  const { scale } = useTheme();
  return (
    <KsIconButton
      iconName={iconName}
      accessibilityLabel={label}
      size={scale(ICON_SIZE)}
      color="highlight4"
      padding={[PADDING]}
      borderRadius={['full']}
      backgroundColor={backgroundColor}
      {...button}
    />
  );
}
