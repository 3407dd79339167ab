import { useMemo } from 'react';
import { View } from 'react-native';
import { KsLoopCarousel } from '../../organisms/loop-carousel/KsLoopCarousel';
import { useDrawerStore } from '../../shared/drawer-store';
import { useTheme } from '../../theme';
import type { KsHeroProps } from './types';

const LIST_SETTINGS = { snapToAlignment: 'start', decelerationRate: 'fast', bounces: false } as const;

/** A row of large banners that begins beside the closed menu and moves by itself. */
export function KsHeroCard2(props: KsHeroProps) {
  const { heroContainer, leftPadding, onFocus } = props;
  const { spacings } = useTheme();
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth);
  const left = heroContainer?.resources?.length ? (leftPadding ?? drawerWidth ?? 0) : 0;
  const insets = useMemo(() => [left, 0], [left]);
  if (!heroContainer) return null;
  return (
    <View style={{ width: '100%', bottom: spacings.md }}>
      <KsLoopCarousel
        ref={props.ref}
        data={heroContainer}
        containerIndex={0}
        hideSectionHeader
        enableFocusOnFirstItem={false}
        enableSnapToInterval
        gradientProps="gradients7"
        onFocused={onFocus}
        onPressResource={props.onPressResource}
        renderResourceMeta={props.renderResourceMeta}
        listHorizontalPaddingOffset={insets}
        flatListProps={LIST_SETTINGS}
        isHeroVisible={props.isHeroVisible}
        autoPlay={props.autoPlay}
        autoPlayInterval={props.autoPlayInterval}
        isPreviewBannerActive={props.isPreviewBannerActive}
      />
    </View>
  );
}
