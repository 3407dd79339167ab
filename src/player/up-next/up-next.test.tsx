import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import { KsAnalyticsInstance } from '../../analytics';
import { APISDKInstance, adaptResource, type ResourceRecord, vantelAPI } from '../../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../../store';
import { PlayerGlobalEventsType } from '../events';
import { playback } from '../playback/commands';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import type { PostPlayOptions } from './post-play';
import { updatePlaylist, usePostPlayStore } from './post-play-store';
import { useConfigurePostPlay } from './use-configure-post-play';
import { usePostPlayHelper } from './use-post-play-helper';

const HOUR_MS = 3_600_000;
const FILM_MS = 1_000_000;
const episode = (number: number): ResourceRecord =>
  Object.assign(adaptResource({ id: `episode-${number}`, cty: 'tvepisode' } as never) as ResourceRecord, {
    providerName: 'harbour',
    seriesInfo: { seriesId: 'series', seasonId: 'season', seasonNumber: 1, episodeNumber: number },
  });
const clip = (id: string) => adaptResource({ id, cty: 'newsclip' } as never) as ResourceRecord;
const options: PostPlayOptions = {
  queueTypeByContentTypes: { fetch_from_playlist: ['newsclip'], fetch_from_up_next: ['tvepisode'] },
  autoPlaySupportedContentTypes: ['newsclip', 'tvepisode'],
  autoPlayCountDownInSeconds: 15,
  postPlayThresholdInPercent: 95,
};

const changeResource = vi.fn();
const countdown = vi.fn();
const reports = vi.fn(async () => {});
const groups = vi.fn(async () => {});
let service: ReturnType<typeof fakeService>;

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ dataStoreEndpoint: 'https://cp.test' } as never);
});
beforeEach(() => {
  vi.useFakeTimers();
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * HOUR_MS }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 100 * HOUR_MS }));
  playerStore.setState(playerStore.getInitialState(), true);
  usePostPlayStore.setState(usePostPlayStore.getInitialState(), true);
  vi.spyOn(playback, 'changePlayingResource').mockImplementation(changeResource);
  vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockImplementation(reports);
  vi.spyOn(KsAnalyticsInstance, 'setAttributesGroup').mockImplementation(groups);
  configurePlayer({ enableEpisodeBookmark: true }).on(PlayerGlobalEventsType.UP_NEXT_COUNT_DOWN, countdown);
  const next = { id: 'episode-2', cty: 'tvepisode', stl_id: 'series', setl_id: 'season' };
  service = fakeService(() => ({ body: { header: { code: 0 }, data: [next] } }));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  vi.clearAllMocks();
});

const report = (state: Partial<PlayerStoreState>) => act(async () => playerStore.setState(state));
async function start(resource: ResourceRecord) {
  await report({ resource, playbackState: 'LOADED', currentPosition: 0, duration: FILM_MS });
  await report({ playbackState: 'STARTED' });
  await act(() => vi.advanceTimersByTimeAsync(0));
}
const seconds = (count: number) => act(() => vi.advanceTimersByTimeAsync(count * 1000));
const open = (changes: PostPlayOptions = {}) =>
  renderHook(() => ({ ...useConfigurePostPlay({ ...options, ...changes }), ...usePostPlayHelper() }));

it.each([
  ['a programme on the air', { id: 'news', cty: 'airing' }],
  ['an episode of another series', { id: 'other-1', cty: 'tvepisode', stl_id: 'other' }],
])('counts down to nothing when the platform names %s after the last episode', async (_, next) => {
  service = fakeService(() => ({ body: { header: { code: 0 }, data: [next] } }));
  const { result } = open();
  await start(episode(1));
  await report({ currentPosition: 950_000 });
  await seconds(20);
  expect(service.requests).toHaveLength(1);
  expect(result.current).toMatchObject({ hasNext: false, postPlayThresholdReached: true });
  expect(changeResource).not.toHaveBeenCalled();
});

it('finds the next episode at the start, tells the player, and starts it when the countdown has run out', async () => {
  const player = fakePlayer();
  givePlayer(episode(1), player);
  const { result } = open();
  await start(episode(1));
  expect(service.requests[0].params).toMatchObject({
    id: 'series',
    cty: 'tvepisode',
    pn: 'harbour',
    snum: '1',
    epnum: '1',
  });
  expect(result.current.upNextResource?.id).toBe('episode-2');
  expect(player.setNextEpisodeDetails).toHaveBeenCalledWith({
    itemId: 'series',
    seasonId: 'season',
    episodeId: 'episode-2',
    mode: 'EPISODE',
    offset: 0,
  });

  await report({ currentPosition: 949_999 });
  expect(result.current.postPlayThresholdReached).toBe(false);
  await report({ currentPosition: 950_000 });
  expect(result.current.postPlayThresholdReached).toBe(true);
  countdown.mockClear();
  await seconds(15);
  expect(changeResource).not.toHaveBeenCalled();
  await report({ currentPosition: 965_000 });
  await seconds(1);
  expect(countdown.mock.calls.map(([left]) => left)).toEqual([...Array(16).keys()].map((gone) => 14 - gone));
  expect(changeResource).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ resource: result.current.upNextResource, forceRestart: false }),
  );
  expect(groups).toHaveBeenCalledWith('playback_source', { source: 'suggested next' });
  await seconds(60);
  expect(changeResource).toHaveBeenCalledOnce();
});

it('goes on after an episode that was wound to its end before its length or the next one was known', async () => {
  open();
  await report({ resource: episode(1), playbackState: 'LOADED' });
  await report({ playbackState: 'STARTED' });
  await report({ playbackState: 'LOADED', isPlaybackEnded: true });
  await seconds(17);
  expect(changeResource).toHaveBeenCalledOnce();
});

it('counts on only while the viewer can see it, on the screen or in the small window', async () => {
  open();
  await start(episode(1));
  await report({ currentPosition: 950_000 });
  const visibility = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  await seconds(60);
  expect(countdown).toHaveBeenLastCalledWith(15);
  await report({ isInPipMode: true });
  await seconds(10);
  await report({ isInPipMode: false });
  await seconds(60);
  expect(changeResource).not.toHaveBeenCalled();
  visibility.mockReturnValue('visible');
  await seconds(6);
  expect(changeResource).toHaveBeenCalledOnce();
});

it('stays silent once the viewer has said no, until the end is reached anew', async () => {
  const { result } = open();
  await start(episode(1));
  await report({ currentPosition: 960_000 });
  act(() => result.current.dismissAutoPlay());
  expect(countdown).toHaveBeenLastCalledWith(null);
  expect(result.current.shouldAutoPlay).toBe(false);
  await report({ currentPosition: 970_000 });
  await seconds(20);
  expect(changeResource).not.toHaveBeenCalled();
  expect(usePostPlayStore.getState().postPlayDismissed).toBe(true);

  await report({ currentPosition: 10_000 });
  expect(usePostPlayStore.getState().postPlayDismissed).toBe(false);
  await report({ currentPosition: 960_000 });
  expect(countdown).toHaveBeenLastCalledWith(15);
  await report({ currentPosition: 10_000 });
  await seconds(20);
  expect(changeResource).not.toHaveBeenCalled();
});

it('drops the next item of an episode that the viewer has left meanwhile', async () => {
  let answer: () => void = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  fakeService(async ({ params }) => {
    if (params.epnum === '1') await late;
    return {
      body: { header: { code: 0 }, data: [{ id: `after-${params.epnum}`, cty: 'tvepisode', stl_id: 'series' }] },
    };
  });
  const { result } = open();
  await start(episode(1));
  await start(episode(7));
  expect(result.current.upNextResource?.id).toBe('after-7');
  answer();
  await seconds(1);
  expect(result.current.upNextResource?.id).toBe('after-7');
});

it.each<[string, string | undefined, string | undefined]>([
  ['the one after the current clip', 'b', 'c'],
  ['nothing after the last', 'c', undefined],
  ['the first when the current one is not among them', 'x', 'a'],
])('takes from a playlist %s', async (_, current, next) => {
  updatePlaylist(['a', 'b', 'c'].map(clip));
  const { result } = open();
  await start(clip(current ?? ''));
  expect(result.current.upNextResource?.id).toBe(next);
  expect(service.requests).toHaveLength(0);
});

it.each<[string, PostPlayOptions, Partial<ResourceRecord>, number | undefined]>([
  ['a share of the film', { postPlayThresholdInPercent: 0.9 }, {}, 900_000],
  ['the very end', { postPlayThresholdInPercent: 1 }, {}, 1_000_000],
  ['the credits', {}, { markers: [{ type: 'postplay', startTime: 600, endTime: 0 }] }, 600_000],
  ['a share while the credits are at 0', {}, { markers: [{ type: 'postplay', startTime: 0, endTime: 0 }] }, 950_000],
  ['nothing', { postPlayThresholdInPercent: 0 }, {}, undefined],
])('takes for the end %s', async (_, changes, record, position) => {
  const { result } = open(changes);
  await start({ ...clip('a'), ...record });
  await report({ currentPosition: (position ?? FILM_MS + 1) - 1 });
  expect(result.current.postPlayThresholdReached).toBe(false);
  await report({ currentPosition: position ?? FILM_MS });
  expect(result.current.postPlayThresholdReached).toBe(position !== undefined);
});

it('never takes the newest picture of a live event for its end', async () => {
  const { result } = open();
  await start({ ...clip('event'), contentType: 'liveevent' });
  await report({ isLive: true, currentPosition: FILM_MS });
  expect(result.current.postPlayThresholdReached).toBe(false);
  await report({ isLive: false });
  expect(result.current.postPlayThresholdReached).toBe(true);
});

it("plays the next item as the viewer's choice, and any of the queue", async () => {
  updatePlaylist(['a', 'b'].map(clip));
  const { result } = open();
  act(() => result.current.playNextItem(true));
  expect(groups).toHaveBeenCalledExactlyOnceWith('resource', result.current.upNextResource);
  expect(reports).toHaveBeenCalledWith('NEXT_EPISODE');
  act(() => result.current.playResourceFromQueue('b'));
  act(() => result.current.playResourceFromQueue('gone'));
  expect(changeResource.mock.calls.map(([{ resource }]) => resource.id)).toEqual(['a', 'b']);
});

it('stops with the player', async () => {
  const { result, unmount } = open();
  await start(episode(1));
  await report({ currentPosition: 960_000 });
  act(() => result.current.resetCompleteQueueState());
  expect(countdown).toHaveBeenLastCalledWith(null);
  expect(result.current.hasNext).toBe(false);

  await start(episode(2));
  await report({ currentPosition: 960_000 });
  expect(countdown).toHaveBeenLastCalledWith(15);
  unmount();
  await seconds(20);
  expect(changeResource).not.toHaveBeenCalled();
});
