/*
 * Checks the attributes that the link, card and player helpers put into their events. The tests
 * set up the two stores and the screen path tracker, call the helpers and compare what reaches the
 * SDK's reportEvent, which is replaced by a recorder. Since the expectations read the recorded
 * list without awaiting, they need report to get to reportEvent synchronously.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../api';
import { playerStore } from '../../player';
import { PathConstants, SegmentAnalyticsSDK, WEXAEnvironment } from '../../segments-analytics';
import { setProfiles, store } from '../../store';
import { segmentAnalyticsHelper } from './application-events';
import { ContentLinkType, segmentAnalyticsBrowseHelper } from './browse-events';
import { segmentAnalyticsPlayerHelper } from './player-events';

const sdk = SegmentAnalyticsSDK.getInstance();
let sent: [string, Record<string, unknown>][];
beforeEach(() => {
  sent = [];
  sdk.initialize({ environment: WEXAEnvironment.STAGE, segmentClient: { track: async () => {} } });
  // Spied on after initialize, on the shared SDK instance, so events end up in the list as name
  // and attributes instead of being sent.
  vi.spyOn(sdk, 'reportEvent').mockImplementation(async (name, attributes = {}) => void sent.push([name, attributes]));
});
afterEach(() => {
  vi.restoreAllMocks();
  // The player store outlives a test, so a record or position left in it would show up in the
  // events of the next one.
  playerStore.setState({ resource: undefined, livePlaybackMode: undefined, currentPosition: 0 });
});

/**
 * A movie unless the fields say otherwise, as they are spread last. The cast hides that the
 * record's methods are missing, so the code under test must call them optionally.
 */
const record = (fields: object) => ({ contentType: 'movie', ...fields }) as unknown as ResourceRecord;

// 'ANA' differs from the profile's 'Ana' only in case and must come out as an empty text. 'Passes'
// has no route, so its link path is the root.
it('reports links with their paths, and no names of viewers', () => {
  store.dispatch(setProfiles([{ contactID: 'p1', firstName: 'Ana' }]));
  const { onNavigationLinkClick, onNavigationLinkClickFromRoute } = segmentAnalyticsHelper();
  sdk.getScreenPathTracker()?.updateCurrentScreenPathAndAttributes(PathConstants.LoginEmail);
  onNavigationLinkClickFromRoute('Continue', PathConstants.SignInOtpCode);
  onNavigationLinkClickFromRoute('Films', 'Home', { homeTabNu: 'films' });
  onNavigationLinkClick('Passes');
  onNavigationLinkClickFromRoute('ANA', PathConstants.HOME_SCREEN);
  expect(sent.map(([, { click_text, link_path, path }]) => [click_text, link_path, path])).toEqual([
    ['Continue', '/sign-in/otp', '/sign-in'],
    ['Films', '/films', '/sign-in'],
    ['Passes', '/', '/sign-in'],
    ['', '/', '/sign-in'],
  ]);
});

// Position 0 is the case to watch: a fallback on falsy values would report 4 from the options
// instead.
it('prefers what a record knows about its place to what the screen says', () => {
  const { onContentLinkClicked } = segmentAnalyticsBrowseHelper();
  const options = { contentLinkType: ContentLinkType.PLAY, moduleName: 'Module', itemPosition: 4 };
  onContentLinkClicked(record({ analyticsParams: { containerName: 'Rail', resourcePosition: 0 } }), undefined, options);
  onContentLinkClicked(record({}), undefined, options);
  expect(sent.map(([, { module_name, position }]) => [module_name, position])).toEqual([
    ['Rail', 0],
    ['Module', 4],
  ]);
});

// The action is meant for 'b', so playing 'a' neither reports it nor uses it up. The first 'b'
// takes it and the second finds none.
it('tells the action that started a video once, and only for that video', () => {
  const { setVideoPlayAction, onVideoPlay } = segmentAnalyticsPlayerHelper();
  setVideoPlayAction('in_player_play_next', 'b');
  for (const id of ['a', 'b', 'b']) {
    playerStore.setState({ resource: record({ id }) });
    onVideoPlay();
  }
  expect(sent.map(([, { video_play_action }]) => video_play_action)).toEqual([
    undefined,
    'in_player_play_next',
    undefined,
  ]);
});

// The snapshot's 61,900 ms become 61 seconds, and its channel with 'RESTART' becomes 'LIVESTART',
// although the store holds a movie at 0. The trailer adds no event, which leaves two in the list.
it('reports an abandoned video as it was, not what plays now', () => {
  const left = record({ id: 'a', externalId: 'left', contentType: 'channel' });
  playerStore.setState({ resource: record({ externalId: 'now' }), currentPosition: 0 });
  const { onVideoAbandon, onAutoPlay, onVideoPlayPause } = segmentAnalyticsPlayerHelper();
  onVideoAbandon({ resource: left, store: { livePlaybackMode: 'RESTART', currentPosition: 61_900 } });
  onAutoPlay(record({ contentType: 'trailer' }));
  onVideoPlayPause(false);
  expect(sent).toEqual([
    [
      'video_abandon',
      expect.objectContaining({ video_id: 'left', video_stream_type: 'LIVESTART', current_playhead_seconds: 61 }),
    ],
    ['video_pause', expect.objectContaining({ video_id: 'now', video_stream_type: 'VOD' })],
  ]);
});
