import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { getCurrentEdition } from '../../app-init';
import { LoadingSpinner } from '../../application';
import { type CardStyle, Text, useTheme } from '../../components';
import {
  adaptEpisodesList,
  useDetailsStore,
  useMoreLikeThis,
  useMorePopularShows,
  type useSeasonsAndEpisodes,
} from '../../details';
import { useText } from '../../localization';
import { FocusGuide } from '../../platform/focus';
import { isResourceEntitled } from '../../store';
import { usePlainGround } from '../PageGround';
import { SectionTabs } from './SectionTabs';

const DRAWER_WIDTH = 138;

/** Some editions say nothing of the focus, which has to be seen all the same. */
const focusable = (look?: object): CardStyle => ({ hasFocusBorder: true, ...look });

/** Nor do they say how many episodes stand side by side. */
const EPISODES_VISIBLE = 4.5;

interface Props {
  selectedTabId: string;
  resource: ResourceRecord;
  series: ReturnType<typeof useSeasonsAndEpisodes>;
}

/** Lies over the page of a title: its episodes by season, or similar titles. */
export function TabSection({ selectedTabId, resource, series }: Props) {
  const text = useText();
  const { scale, templates } = useTheme();
  const backgroundColor = usePlainGround() ?? '#03081e';
  const [edition] = useState(getCurrentEdition);
  const tabItemStyle = useDetailsStore((state) => state.tabItemStyleKey);
  const { recommendations } = useMoreLikeThis(resource);
  const { mostPopularShows } = useMorePopularShows(resource);

  const { episodeCard, moreLikeThisCard, popularShowsCard, castAndCrewCard } = templates.details ?? {};
  const { episodes, seasonList, selectedSeasonId, fetchEpisodes } = series;
  const isAboutEpisodes = selectedTabId === 'EPISODES';
  const hasEpisodes = episodes.length > 0;
  const episodesList = useMemo(() => {
    if (!isAboutEpisodes) return adaptEpisodesList(recommendations, focusable(moreLikeThisCard));
    if (!hasEpisodes) return undefined;
    return adaptEpisodesList(episodes, focusable({ noOfCardsVisible: EPISODES_VISIBLE, ...episodeCard }));
  }, [isAboutEpisodes, hasEpisodes, episodes, recommendations, episodeCard, moreLikeThisCard]);
  // From then on the seasons stay, with the focus, while the episodes of another one are awaited.
  const [hasSeasons, setHasSeasons] = useState(hasEpisodes);
  if (hasEpisodes && !hasSeasons) setHasSeasons(true);
  const isReady = isAboutEpisodes ? hasSeasons : !!recommendations;
  const section = edition.getTabSection()({
    selectedTabId,
    resource,
    episodesList,
    seasonsList: (seasonList ?? []).map(({ id, seasonNumber }) => ({
      id,
      text: text('details.season', [seasonNumber ?? '']),
      tabItemStyle,
      onPress: () => fetchEpisodes(id),
    })),
    selectedSeason: selectedSeasonId,
    recommendations: recommendations ?? undefined,
    mostPopularShows: mostPopularShows ?? undefined,
    drawerWidth: scale(DRAWER_WIDTH),
    // Similar titles have pages of their own, which offer what they need.
    getEpisodesAction: isAboutEpisodes
      ? (episode) => edition.getDetailsActionButton()(episode, () => isResourceEntitled(episode).isEntitled)
      : undefined,
    naString: '–',
    directorString: text('castDetails.director'),
    studioString: text('castDetails.studio'),
    moreLikeThisCard: focusable(moreLikeThisCard),
    popularShowsCard: focusable(popularShowsCard),
    castAndCrewCard: castAndCrewCard as CardStyle,
  });
  return (
    <FocusGuide
      autoFocus
      trapFocusUp
      trapFocusDown
      trapFocusLeft
      trapFocusRight
      style={[styles.section, { backgroundColor }]}
    >
      <View style={{ paddingLeft: scale(DRAWER_WIDTH) }}>
        <SectionTabs resource={resource} openId={selectedTabId} />
      </View>
      <View key={`${selectedTabId} ${isReady}`} style={styles.body}>
        {(isReady || !isAboutEpisodes) && section}
        {isAboutEpisodes && !hasEpisodes && (
          <View style={styles.over}>
            <NoEpisodes isLoading={series.isLoading} />
          </View>
        )}
      </View>
    </FocusGuide>
  );
}

function NoEpisodes({ isLoading }: { isLoading: boolean }) {
  const text = useText();
  if (isLoading) return <LoadingSpinner isLoading backgroundColor="transparent" />;
  return (
    <View style={styles.middle}>
      <Text typographyToken="display.small" textColorToken="onPrimary">
        {text('common.noContentAvailable')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { ...StyleSheet.absoluteFill, zIndex: 2 },
  body: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
