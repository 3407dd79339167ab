/*
 * Lays the episodes of the played series over the player, shown and hidden by
 * `isEpisodeListVisible` in the player store. Hiding doesn't unmount the overlay, so what was
 * loaded is there at the next opening. Each opening moves attention into the overlay, refreshes
 * the series bookmark and turns to the season of the played episode. Choosing an episode hands it
 * to PlayerSDKInstance, unless it's the one already on, which merely closes the list.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { type CardStyle, themedStyles, useLatest, useTheme } from '../../../components';
import { adaptEpisodesList, useSeasonsAndEpisodes } from '../../../details';
import { useText } from '../../../localization';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import { moveAttentionTo } from '../../../platform/attention';
import { device } from '../../../platform/device';
import { whileHidden } from '../../../platform/out-of-reach';
import { PlayerSDKInstance, playerStore, useHandleEpisodeOverlay, usePlayerStore } from '../../../player';
import { EpisodeSortBy, SortOrder } from '../../../types';
import { getSeriesResourceId, isSeriesContentDetails, useCustomWindowDimensions } from '../../../utils';
import { useCloseOnBack } from '../use-close-on-back';
import { usePlayedRecord } from '../use-played-record';
import { PlayerEpisodeResourceCard } from './PlayerEpisodeResourceCard';
import { PlayerEpisodesList } from './PlayerEpisodesList';

const PAGE_SIZE = 10;
/** The player tells the service where the viewer is when it pauses. */
const BOOKMARK_DELAY_MS = 300;

/** The seasons and episodes of the series that plays. They load when the list is first opened, and stay. */
function useEpisodes(isVisible: boolean) {
  const resource = usePlayedRecord();
  const seriesId = isSeriesContentDetails(resource) ? getSeriesResourceId(resource) : undefined;
  const [openedSeriesId, setOpenedSeriesId] = useState<string>();
  // Set while rendering, which React allows for a component's own state: it renders again at once,
  // and then the ids match, so it doesn't loop. Keeping the id and not just a flag means that if
  // playback moves to another series while the list is closed, that one isn't loaded until the
  // list is opened again.
  if (isVisible && seriesId !== openedSeriesId) setOpenedSeriesId(seriesId);

  // The initial call needs a series id as well as a match. Without that check, undefined would
  // equal undefined and a film outside any series would ask for episodes before anyone opened the
  // list.
  const list = useSeasonsAndEpisodes({
    resource,
    sortBy: EpisodeSortBy.EpisodeNumber,
    sortOrder: SortOrder.Asc,
    seasonsOrder: SortOrder.Desc,
    pageNumber: 1,
    pageSize: PAGE_SIZE,
    shouldMakeInitialApiCall: !!seriesId && seriesId === openedSeriesId,
  });

  // The effects below reach the list through this ref. With `list` itself as a dependency, they'd
  // run again whenever the hook returns a new object.
  const latest = useLatest(list);
  useEffect(() => {
    if (isVisible) void latest.current.refreshSeriesBookmark(BOOKMARK_DELAY_MS);
  }, [isVisible, latest]);

  const { seasonList } = list;
  const playedSeason = resource?.seriesInfo?.seasonNumber ?? resource?.programInfo?.seasonNumber;
  // Depends on `seasonList` because at the first opening the seasons haven't arrived yet. No
  // season is looked for if the played number is missing or 0, and none is fetched that's already
  // selected. Picking another season doesn't run this by itself, as the selected id isn't a
  // dependency, but the next opening goes back to the played one.
  useEffect(() => {
    const season = isVisible && seasonList?.find(({ seasonNumber }) => playedSeason && seasonNumber === playedSeason);
    if (season && season.id !== latest.current.selectedSeasonId) latest.current.fetchEpisodes(season.id);
  }, [isVisible, seasonList, playedSeason, latest]);
  return list;
}

/** As many as beside each other on the phone or tablet that a film turns. A narrower window of a computer takes fewer. */
function useCardsVisible(): number {
  const { scale, selectDeviceType } = useTheme();
  const { width } = useCustomWindowDimensions();
  const [cards, designedWidth] = selectDeviceType({ Medium: [5.2, 1194], Large: [5.2, 1194] }, [3.6, 800]);
  // The part after the decimal point leaves a card cut off at the edge. Where `scale` leaves 800
  // as it is, a window 400 wide gets 3.6 * 0.5 = 1.8 cards, and one 1600 wide stays at 3.6.
  return device.fillsWindow ? cards * Math.min(width / scale(designedWidth), 1) : cards;
}

const play = (episode: ResourceRecord) => {
  // Set before the player is told to go on, so the action is in place when the episode starts.
  segmentAnalyticsPlayerHelper().setVideoPlayAction('in_player_episode_list', episode.id);
  PlayerSDKInstance.goOnWith({ resource: episode });
};

/** The episodes of the series that plays, over the whole player. */
export function EpisodesOverlay() {
  const text = useText();
  const styles = useStyles();
  const isVisible = usePlayerStore((state) => state.isEpisodeListVisible);
  const { handleEpisodeOverlay } = useHandleEpisodeOverlay();
  const close = () => handleEpisodeOverlay({ showOverlay: false });
  useCloseOnBack(isVisible, close);
  const overlay = useRef<View>(null);
  useEffect(() => {
    if (isVisible) moveAttentionTo(overlay.current);
  }, [isVisible]);
  const { episodes, seasonList = [], selectedSeasonId, fetchEpisodes, loadMoreEpisodes } = useEpisodes(isVisible);

  const cardsVisible = useCardsVisible();
  // Adapted again only when the episodes or the number of cards change, so opening or closing the
  // list leaves the rail's data the same object.
  const rail = useMemo(() => {
    const cardStyle: CardStyle = {
      cardTemplate: 'playerEpisodeCardTemplate',
      noOfCardsVisible: cardsVisible,
      resourceSeparatorWidth: 'xs',
    };
    return adaptEpisodesList(episodes, cardStyle);
  }, [episodes, cardsVisible]);

  const titleOf = (season?: (typeof seasonList)[number]) =>
    season ? text('details.season', [season.seasonNumber ?? '']) : '';
  // Sorted as a copy, since sort() works in place and the array belongs to the hook. The hook is
  // asked for the seasons in descending order, and here they ascend: from 3, 2, 1 the first of
  // `seasonList` and the last of `sorted` are both 3. That newest season stands in while none is
  // selected.
  const sorted = [...seasonList].sort((one, other) => (one.seasonNumber ?? 0) - (other.seasonNumber ?? 0));
  const selected = seasonList.find(({ id }) => id === selectedSeasonId);
  return (
    <View
      ref={overlay}
      role="dialog"
      aria-label={text('player.episodes')}
      tabIndex={-1}
      {...whileHidden(!isVisible)}
      style={[styles.overlay, !isVisible && styles.hidden]}
    >
      <PlayerEpisodesList
        episodes={rail}
        seasons={sorted.map((season) => ({
          displayTitle: titleOf(season),
          value: season.id,
          isSelected: season === (selected ?? sorted.at(-1)),
        }))}
        selectedSeason={titleOf(selected ?? seasonList[0])}
        onSelectSeason={(id) => fetchEpisodes(id)}
        onSelectEpisode={(episode) => {
          // A film that is asked for once more would pause.
          if (episode.id === playerStore.getState().resource?.id) close();
          else play(episode);
        }}
        onEndReached={() => void loadMoreEpisodes()}
        CustomResourceCard={PlayerEpisodeResourceCard}
      />
    </View>
  );
}

/**
 * `hidden` follows `overlay` in the style array, so its zIndex of -1 replaces the 12.
 */
const useStyles = themedStyles(({ colors }) => ({
  overlay: { ...StyleSheet.absoluteFill, outlineWidth: 0, zIndex: 12, backgroundColor: colors.veil },
  hidden: { zIndex: -1, opacity: 0, pointerEvents: 'none' },
}));
