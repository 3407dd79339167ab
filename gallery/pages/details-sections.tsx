/*
 * Puts together the tabs and the body of a details page from the edition's own functions and the
 * records of one series. Pressing a tab or a season changes local state, and the next render
 * passes the new choice to the edition's section. The series also goes into the shared store, and
 * an alert raised through the details store is drawn on top. The controllers only log, so nothing
 * plays or opens.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { adaptContainer } from '../../src/api';
import { EnvironmentUtils } from '../../src/app-init';
import { type CardStyle, KsAlert, KsTabItem, useTheme } from '../../src/components';
import { type DetailsSDKConfig, DetailsSDKInstance, useDetailsStore } from '../../src/details';
import { useText } from '../../src/localization';
import { setSelectedResource, store } from '../../src/store';
import { useGalleryState } from '../gallery-state';
import { useLocalRecords } from '../local-catalogue';

/**
 * Read once, when the module loads. A missing or empty edition parameter both give "wexa", because
 * || also passes over the empty string.
 */
const utils = new EnvironmentUtils(new URLSearchParams(location.search).get('edition') || 'wexa');
const note = (event: string) => (subject: unknown) => console.info(event, subject);
/**
 * The double cast switches off type checking: just these two handlers exist, and anything else
 * read from this config is undefined.
 */
const controllers = {
  playerController: { onPlayResource: ({ id }: { id: string }) => note('played')(id) },
  browseController: { onResourcePress: ({ resource }: { resource: { id: string } }) => note('opened')(resource.id) },
} as unknown as DetailsSDKConfig;

const SERIES = 'harbour-lights';
const SEASONS = [1, 2];
const DRAWER_WIDTH = 138;
/**
 * An empty container that supplies the remaining fields of the episode list; its card style and
 * resources are replaced below.
 */
const NO_RAIL = adaptContainer({ id: '' }, () => undefined, 0);

/** The body of a television's details page as the edition has it. `state=locked`: episodes need a pass. */
export default function DetailsSectionsPage() {
  const { templates } = useTheme();
  const text = useText();
  const isLocked = useGalleryState() === 'locked';
  const [season, setSeason] = useState(1);
  const [selectedTab, setSelectedTab] = useState({ id: 'EPISODES' });
  // Even a single record comes back in an array, hence the destructuring; the empty array covers
  // the time before the reply.
  const [series] = useLocalRecords(`content/urn/resource/catalog/tvseries/${SERIES}`) ?? [];
  const episodes = useLocalRecords(`content/series/${SERIES}/episodes?pageSize=100`);
  const recommendations = useLocalRecords('content/lookup?cty=movie,tvseries&pageSize=12');
  const mostPopularShows = useLocalRecords('content/lookup?cty=tvseries&pageSize=12');
  const alert = useDetailsStore((state) => state.alertProperties);

  // The empty dependency list makes this run once, after the first render.
  useEffect(() => DetailsSDKInstance.init(controllers), []);
  // useLocalRecords keeps the same records until a new reply, so this runs once per reply and not
  // on each render.
  useEffect(() => {
    if (series) store.dispatch(setSelectedResource(series));
  }, [series]);

  // Has to stay below the hooks above, as React needs the same hooks in the same order on each
  // render. Recommendations and popular shows are not waited for and may still be undefined below.
  if (!series || !episodes) return null;
  const seasonEpisodes = episodes.filter(({ seriesInfo }) => seriesInfo?.seasonNumber === season);
  const { episodeCard, moreLikeThisCard, popularShowsCard, castAndCrewCard } = templates.details ?? {};
  // An edition without a tab section gives undefined here, and only the tabs are drawn. Season ids
  // are strings, so the selected number is turned into one to match.
  const section = utils.getTabSection()?.({
    selectedTabId: selectedTab.id,
    resource: episodes[0],
    episodesList: { ...NO_RAIL, cardStyle: episodeCard as CardStyle, resources: seasonEpisodes },
    seasonsList: SEASONS.map((number) => ({
      id: String(number),
      text: text('details.season', [number]),
      tabItemStyle: 'tabItemStyle2',
      onPress: () => setSeason(number),
    })),
    selectedSeason: String(season),
    recommendations,
    mostPopularShows,
    drawerWidth: DRAWER_WIDTH,
    // Overrides the episode's own isPremium, so state=locked turns all episodes premium and any
    // other state none of them.
    getEpisodesAction: (episode) => utils.getDetailsActionButton()({ ...episode, isPremium: isLocked }, () => false),
    naString: 'Not available',
    directorString: 'Directors',
    studioString: 'Studios',
    moreLikeThisCard: moreLikeThisCard as CardStyle,
    popularShowsCard: popularShowsCard as CardStyle,
    castAndCrewCard: castAndCrewCard as CardStyle,
  });
  return (
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: 'row', marginLeft: DRAWER_WIDTH }}>
        {utils
          .getTabsList()({ resource: series })
          .map((tab) => (
            <KsTabItem
              key={tab.id}
              {...tab}
              tabItemStyle="tabItemStyle3"
              selectedTab={selectedTab}
              onPress={setSelectedTab}
            />
          ))}
      </View>
      {section}
      {alert.show ? (
        <KsAlert
          {...alert}
          alertStyle="default"
          modalProps={{ visible: true, onRequestClose: alert.onBackButtonPress }}
        />
      ) : null}
    </View>
  );
}
