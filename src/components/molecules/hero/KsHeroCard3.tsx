import { useRef } from 'react';
import { type FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { KsLoopCarousel, type KsLoopCarouselProps } from '../../organisms/loop-carousel/KsLoopCarousel';
import { useDrawerStore } from '../../shared/drawer-store';
import { useTheme } from '../../theme';
import type { KsHeroProps } from './types';

const LIST_SETTINGS = { scrollEventThrottle: 1, decelerationRate: 0, snapToAlignment: 'center' } as const;

/** A row of cards beside the closed menu. The focused card moves to the row's start. */
export function KsHeroCard3(props: KsHeroProps) {
  const { heroContainer, leftPadding, onFocus } = props;
  const { colors, spacings } = useTheme();
  const window = useWindowDimensions();
  const drawerWidth = useDrawerStore((state) => state.collapsedDrawerWidth);
  const marginLeft = leftPadding ?? drawerWidth ?? 0;
  const list = useRef<FlatList<ResourceRecord>>(null);

  const bringToStart: KsLoopCarouselProps['onFocused'] = (resource, containerIndex, _container, index) => {
    const count = list.current?.props.data?.length ?? 0;
    if (index >= 0 && index < count) {
      try {
        list.current?.scrollToIndex({ index, animated: true, viewPosition: 0 });
      } catch {
        // A row without a layout stays; the focus moves all the same.
      }
    }
    onFocus?.(resource, containerIndex);
  };
  if (!heroContainer) return null;
  return (
    // The row keeps a gap free at its end, where the picture should meet the screen's edge.
    <View style={{ justifyContent: 'flex-end', marginLeft, marginRight: -(spacings.xxxs ?? 0) }}>
      {/* The cards' pictures fade into this colour, and the page's drawing would show where they end. */}
      <View style={[styles.ground, { left: -marginLeft, height: window.height, backgroundColor: colors.background }]} />
      <KsLoopCarousel
        ref={props.ref}
        data={heroContainer}
        containerIndex={0}
        hideSectionHeader
        enableFocusOnFirstItem
        getFlatListRef={(row) => {
          list.current = row;
        }}
        onFocused={bringToStart}
        onPressResource={props.onPressResource}
        renderResourceMeta={props.renderResourceMeta}
        flatListProps={LIST_SETTINGS}
        isHeroVisible={props.isHeroVisible}
        autoPlay={props.autoPlay}
        autoPlayInterval={props.autoPlayInterval}
        isPreviewBannerActive={props.isPreviewBannerActive}
      />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' } });
