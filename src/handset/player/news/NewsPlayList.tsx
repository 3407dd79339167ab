import { useCallback, useEffect, useRef } from 'react';
import { type FlatList, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import {
  KsIconButton,
  KsList,
  type KsListProps,
  Text,
  themedStyles,
  useKsSafeAreaInsets,
  useLatest,
  useTheme,
} from '../../../components';
import { useText } from '../../../localization';
import { whileHidden } from '../../../platform/out-of-reach';
import { playerStore, usePlayerStore, usePostPlayHelper } from '../../../player';
import type { NewsPlayListProps } from '../layer-props';
import { useCloseOnBack } from '../use-close-on-back';
import { NewsPlayListResourceCard } from './NewsPlayListResourceCard';
import { CLIP_RATIO, useClipWidth } from './use-clip-width';
import { useNewsPlayList } from './use-news-playlist';

/** How far below the list's top the clip that plays stands, as a share of its height. */
const CONTEXT_ABOVE = 0.25;
/** Every row is there from the start, so that the list can go to any of them. */
const WHOLE_LIST: KsListProps['flatListProps'] = {
  initialNumToRender: 24,
  maxToRenderPerBatch: 24,
  updateCellsBatchingPeriod: 0,
  windowSize: 25,
  removeClippedSubviews: false,
};

/** Shows the clip that plays whenever it's another one; in between the viewer's own place stays. */
function useScrollToPlaying(clips: readonly ResourceRecord[], rowHeight: number, firstId?: string) {
  const playingId = usePlayerStore((state) => state.resource?.id) ?? firstId;
  const list = useRef<FlatList<ResourceRecord>>(null);
  const height = useRef(0);
  const shownId = useRef<string>(undefined);
  const latest = useLatest({ clips, rowHeight, playingId });

  const scroll = useCallback(() => {
    const now = latest.current;
    const index = now.clips.findIndex(({ id }) => id === now.playingId);
    if (!list.current || !height.current || index < 0 || shownId.current === now.playingId) return;
    const offset = Math.max(0, index * now.rowHeight - CONTEXT_ABOVE * height.current);
    list.current.scrollToOffset({ offset, animated: false });
    shownId.current = now.playingId;
  }, [latest]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them moves the clip
  useEffect(() => {
    const timer = setTimeout(scroll, 0);
    return () => clearTimeout(timer);
  }, [clips.length, playingId, rowHeight, scroll]);

  return {
    getFlatListRef: (row: FlatList<ResourceRecord>) => {
      if (row !== list.current) shownId.current = undefined;
      list.current = row;
    },
    onContentSizeChange: scroll,
    onLayout: (newHeight: number) => {
      height.current = newHeight;
      scroll();
    },
  };
}

/** The side panel of a news clip: what else there is, and what plays now. */
export function NewsPlayList(props: NewsPlayListProps) {
  const text = useText();
  const { selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const clipWidth = useClipWidth();
  const clipHeight = clipWidth / CLIP_RATIO;
  const styles = useStyles(insets.top);
  const isOpen = usePlayerStore((state) => state.sidePanelVisible);
  const rail = useNewsPlayList(props);
  const { playResourceFromQueue } = usePostPlayHelper();
  const gap = spacings[selectDeviceType({ Small: 'msm' } as const, 'sm')] ?? 0;
  const scrolling = useScrollToPlaying(rail.resources, clipHeight + gap, props.initialResource?.id);

  const close = () => playerStore.getState().toggleSidePanelVisibility(false);
  useCloseOnBack(isOpen, close);
  return (
    <View role="dialog" aria-label={text('player.watchMore')} {...whileHidden(!isOpen)} style={styles.panel}>
      <View style={styles.header}>
        <Text
          typographyToken="display.xSmall"
          textSizeToken={selectDeviceType({ Small: undefined }, 'xs')}
          textColorToken="highlight4"
        >
          {text('player.watchMore')}
        </Text>
        <KsIconButton
          iconName="ic_close"
          size={selectDeviceType({ Small: 'sm' }, 'xxs')}
          accessibilityLabel={text('common.close')}
          onPress={close}
        />
      </View>
      <KsList
        data={rail}
        isHorizontal={false}
        // The panel opens slowly, and a list that measures itself would draw all rows again at every step.
        listWidth={clipWidth}
        hideSectionHeader
        CustomRenderItem={NewsPlayListResourceCard}
        getFlatListRef={scrolling.getFlatListRef}
        flatListContentContainerStyle={{ paddingBottom: clipHeight + insets.bottom, paddingRight: insets.right }}
        flatListProps={{
          ...WHOLE_LIST,
          onContentSizeChange: scrolling.onContentSizeChange,
          onLayout: ({ nativeEvent }) => scrolling.onLayout(nativeEvent.layout.height),
        }}
        onPressResource={({ id }) => {
          // A clip that is asked for once more would pause.
          if (id === playerStore.getState().resource?.id) close();
          else playResourceFromQueue(id);
        }}
      />
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacings }, topInset: number) => ({
  panel: {
    width: '100%',
    height: '100%',
    gap: spacings.sm,
    paddingTop: topInset + (spacings.sm ?? 0),
    paddingHorizontal: spacings.sm,
    backgroundColor: colors.newsPlayListBackground,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
