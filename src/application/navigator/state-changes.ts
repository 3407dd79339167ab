import { PlaybackSourceEnum } from '../../analytics';
import { updateCurrentTab, updateFocusedTab } from '../../components';
import { setPlaybackSource } from '../../controller';
import { navigationSDK, type RootRoutes } from '../../navigation';
import { getPageType, segmentAnalyticsNavigationHelper } from '../../overrides';
import { systemBars } from '../../platform/system-bars';
import { updateScreenPathTrackerValues } from '../watchers/screen-path';

/** The first entry whose part is found in the route's name counts. */
const PLAYBACK_SOURCES: readonly (readonly [part: string, source: PlaybackSourceEnum])[] = [
  ['search', PlaybackSourceEnum.SEARCH],
  ['channel', PlaybackSourceEnum.CHANNELS],
  ['epg', PlaybackSourceEnum.CHANNELS],
  ['program', PlaybackSourceEnum.CHANNELS],
  ['mylist', PlaybackSourceEnum.MY_LIST],
  ['myhub', PlaybackSourceEnum.CONTINUE_WATCHING],
  ['continue', PlaybackSourceEnum.CONTINUE_WATCHING],
  ['details', PlaybackSourceEnum.CONTENT_DETAILS],
];

const getPlaybackSourceFromRoute = (routeName = ''): PlaybackSourceEnum => {
  const name = routeName.toLowerCase();
  return PLAYBACK_SOURCES.find(([part]) => name.includes(part))?.[1] ?? PlaybackSourceEnum.CAROUSEL;
};

const setBarsHidden = (isHidden: boolean) => {
  systemBars.setStatusBarHidden(isHidden);
  systemBars.setNavigationBarHidden(isHidden);
};

/** What a change of route means outside the navigator: the drawer's tab, the system's bars, analytics. */
export const createStateChangeHandler = () => {
  let previous: ReturnType<typeof navigationSDK.getCurrentRoute>;
  return () => {
    const route = navigationSDK.getCurrentRoute();
    // The player has gone on to something else: its address changes, and nothing more.
    if (route?.name === 'Player' && route.key === previous?.key) return;
    const { tab } = (route?.params ?? {}) as { tab?: { name?: string } };
    if (tab?.name) {
      updateCurrentTab(tab.name);
      updateFocusedTab(tab.name);
    }
    if (route?.name === 'Player') {
      setBarsHidden(true);
      // Everything that opens it by a press hands it the record, and has said before where that was.
      if (!(route.params as RootRoutes['Player'])?.resource) setPlaybackSource(PlaybackSourceEnum.DEEPLINK);
    } else {
      if (previous?.name === 'Player') setBarsHidden(false);
      // The player keeps what has led to it.
      setPlaybackSource(getPlaybackSourceFromRoute(route?.name));
    }
    if (route) {
      updateScreenPathTrackerValues(route);
      segmentAnalyticsNavigationHelper().onScreenView(route.name, getPageType(route.name));
    }
    previous = route;
  };
};
