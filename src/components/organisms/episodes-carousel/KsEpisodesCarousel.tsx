import { useMemo, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { FOCUS_FRAME_WIDTH, FocusGuide } from '../../../platform/focus';
import { Text, type TextProps } from '../../atoms/Text';
import { useResolvedCardStyleMap } from '../../functions';
import { KsTabItem } from '../../molecules/tab-item/KsTabItem';
import { useKsSafeAreaInsets } from '../../shared/use-ks-safe-area-insets';
import { type SpacingToken, themedStyles } from '../../theme';
import { KsList, type KsListProps } from '../rail/KsList';
import type { RailContainer } from '../rail/types';
import { useTabInView } from '../top-tabs/use-tab-in-view';

export interface SeasonTab {
  id: string;
  text: string;
  onPress?: () => void;
  tabItemStyle?: string;
}

export interface KsEpisodesCarouselProps {
  /** The episodes of the selected season. Without them there is no rail. */
  episodesList?: RailContainer;
  /** Shown in the rail in place of the episodes. */
  recommendations?: ResourceRecord[];
  seasonsList: readonly SeasonTab[];
  /** Its `id`. */
  selectedSeason?: string;
  /** The seasons stand in a row above the rail; otherwise in a column beside a vertical list. */
  isTabbed?: boolean;
  titleProps?: { text: string; textProps?: TextProps };
  seasonContainerStyle?: StyleProp<ViewStyle>;
  resourceSeperatorWidth?: SpacingToken;
  flatListContentContainerStyle?: StyleProp<ViewStyle>;
  onPressResource?: KsListProps['onPressResource'];
  enableFocusOnFirstItem?: boolean;
}

const TITLE_SIZE = 52;

/** The cards of a column have to fit beside its padding; those of a row may pass the edge. */
function getColumnInsets(style: StyleProp<ViewStyle>) {
  const { paddingLeft, paddingRight } = StyleSheet.flatten(style) ?? {};
  return [paddingLeft, paddingRight].map((padding) => (typeof padding === 'number' ? padding : 0));
}

const useStyles = themedStyles(({ organisms, spacings, scale }, isTabbed: boolean) => {
  const titleSize = scale(TITLE_SIZE);
  return {
    carousel: {
      ...organisms.episodesCarousel,
      ...(isTabbed ? { flexDirection: 'column' } : { flexDirection: 'row', flexShrink: 1 }),
    },
    seasonArea: isTabbed ? {} : { maxWidth: '30%' },
    seasons: { flexDirection: isTabbed ? 'row' : 'column', alignItems: 'flex-start' },
    title: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: spacings.sm,
    },
    titleText: { fontSize: titleSize, lineHeight: titleSize, fontWeight: '700' },
    // Below the seasons the rail is as high as its cards: there's no room to fill, and a device would give it none.
    episodes: isTabbed ? {} : { flex: 1, padding: spacings.md, paddingRight: spacings.xl, paddingBottom: 0 },
  };
});

/** It takes the focus when it's drawn or never, however the viewer moves on. */
function EpisodesList({ enableFocusOnFirstItem, ...list }: KsListProps) {
  const [takesFocus] = useState(enableFocusOnFirstItem);
  return <KsList {...list} enableFocusOnFirstItem={takesFocus} />;
}

/** The seasons of a series with the episodes of one of them, or with what is recommended in their place. */
export function KsEpisodesCarousel({
  episodesList,
  recommendations,
  seasonsList,
  selectedSeason,
  isTabbed = true,
  titleProps,
  seasonContainerStyle,
  resourceSeperatorWidth,
  flatListContentContainerStyle,
  onPressResource,
  enableFocusOnFirstItem,
}: KsEpisodesCarouselProps) {
  const styles = useStyles(isTabbed);
  const selectedTab = selectedSeason === undefined ? undefined : { id: selectedSeason };
  // From the episodes the focus comes to their own season, whichever stands nearest.
  const [shownSeason, setShownSeason] = useState<View | null>(null);
  const destinations = useMemo(() => (shownSeason ? [shownSeason] : undefined), [shownSeason]);
  // Who looks at another season meanwhile goes on choosing.
  const [focusedSeason, setFocusedSeason] = useState<string>();
  const isElsewhere = focusedSeason !== undefined && focusedSeason !== selectedSeason;
  const { insets } = useKsSafeAreaInsets();
  // Lists scroll up to the edge of the screen, and their last item comes to rest before it.
  const columnEnd = !isTabbed && { paddingBottom: insets.bottom + FOCUS_FRAME_WIDTH };
  const rowEnd = isTabbed && { paddingRight: insets.right + FOCUS_FRAME_WIDTH };
  const selectedIndex = seasonsList.findIndex(({ id }) => id === selectedSeason);
  const edge = (isTabbed ? insets.right : insets.bottom) + FOCUS_FRAME_WIDTH;
  const seasons = useTabInView(selectedIndex, seasonsList.length, edge, undefined, isTabbed);
  const cardStyle = useResolvedCardStyleMap(episodesList?.cardStyle);
  const rail = episodesList && {
    ...episodesList,
    resources: recommendations ?? episodesList.resources,
    // The card style counts the cards along the list. In a column each one has the whole width.
    cardStyle: isTabbed ? cardStyle : { ...cardStyle, noOfCardsVisible: 1 },
  };
  return (
    <View style={styles.carousel}>
      <FocusGuide autoFocus destinations={destinations} style={styles.seasonArea}>
        <ScrollView
          ref={seasons.scroller}
          horizontal={isTabbed}
          scrollEnabled={seasonsList.length > 0} // what scrolls and has nothing to press takes the focus itself
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={seasons.onScroll}
          onLayout={seasons.onLayout}
          onContentSizeChange={seasons.onContentSizeChange}
          contentContainerStyle={[styles.seasons, seasonContainerStyle, columnEnd, rowEnd]}
        >
          {titleProps ? (
            <View style={styles.title}>
              <Text {...titleProps.textProps} style={[styles.titleText, titleProps.textProps?.style]}>
                {titleProps.text}
              </Text>
            </View>
          ) : null}
          {seasonsList.map(({ id, text, onPress, tabItemStyle }, index) => (
            <FocusGuide
              key={id}
              ref={id === selectedSeason ? setShownSeason : undefined}
              onFocus={() => setFocusedSeason(id)}
              onLayout={(event) => seasons.keepTab(index, event)}
            >
              <KsTabItem
                id={id}
                name={text.toUpperCase()}
                onPress={onPress}
                selectedTab={selectedTab}
                tabItemStyle={tabItemStyle}
                showFocusBorder={false}
              />
            </FocusGuide>
          ))}
        </ScrollView>
      </FocusGuide>
      {/* Beside a column nothing lies above it: the seasons only begin higher up. */}
      <FocusGuide autoFocus trapFocusUp={!isTabbed} style={styles.episodes}>
        {rail ? (
          <EpisodesList
            // Another season begins at its first episode, however far the last one was scrolled.
            key={rail.resources[0]?.id}
            data={rail}
            resSeparatorWidth={resourceSeperatorWidth}
            hideSectionHeader
            isHorizontal={isTabbed}
            listHorizontalPaddingOffset={isTabbed ? undefined : getColumnInsets(flatListContentContainerStyle)}
            flatListContentContainerStyle={[flatListContentContainerStyle, columnEnd]}
            onPressResource={onPressResource}
            enableFocusOnFirstItem={enableFocusOnFirstItem && !isElsewhere}
            containerIndex={0}
          />
        ) : null}
      </FocusGuide>
    </View>
  );
}
