import { act, cleanup, render } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer } from '../../../test/playing';
import { KsAnalyticsInstance } from '../../analytics';
import { adaptResource, type ResourceRecord } from '../../api';
import { registerNativeModule } from '../../platform/native';
import type { NativePlayer, NativePlayerConfig, PlayerListener } from '../../platform/player';
import { store } from '../../store';
import type { PlayerConfiguration } from '../context';
import { playback } from '../playback/commands';
import { PlayerSDKInstance } from '../player-sdk';
import { enrichResource } from '../resume/enrich-resource';
import { playerStore } from '../store/player-store';
import { HandsetPlayer, type HandsetPlayerProps } from './HandsetPlayer';

const native = vi.hoisted(() => ({ createPlayer: vi.fn() }));
vi.mock('../../platform/player', async (original) => ({ ...(await original<object>()), ...native }));
vi.mock('../resume/enrich-resource', () => ({ enrichResource: vi.fn(), enrichResourceById: vi.fn() }));

const VIEW = 7;
const record = (id: string, fields: Partial<ResourceRecord> = {}) =>
  ({ ...adaptResource({ id, cty: 'trailer' } as never), ...fields }) as ResourceRecord;
const [ferry, harbour, island] = ['ferry', 'harbour', 'island'].map((id) => record(id));

let players: NativePlayer[];
let films: Map<NativePlayer, string>;
let authorize: ReturnType<typeof vi.fn>;
const settle = (ms = 50) =>
  act(async () => {
    await vi.advanceTimersByTimeAsync(ms);
    await vi.dynamicImportSettled();
    await vi.advanceTimersByTimeAsync(ms);
  });
const play = (resource: ResourceRecord, more = {}) =>
  PlayerSDKInstance.createPlayer({ resource, playerContainerViewId: VIEW, ...more });
/** The films whose players haven't been disposed of. */
const alive = () =>
  players.filter(({ dispose }) => !vi.mocked(dispose).mock.calls.length).map((player) => films.get(player));

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  cleanup();
  await PlayerSDKInstance.disposePlayer();
  await settle();
  players = [];
  films = new Map();
  native.createPlayer.mockReset().mockImplementation(async ({ mediaURL }: NativePlayerConfig) => {
    const player = fakePlayer({ getNativeID: players.length + 1 });
    players.push(player);
    films.set(player, mediaURL);
    return player;
  });
  authorize = vi.fn(async ({ mediaID }) => ({ contentURL: mediaID }));
  configurePlayer({ bookmarkSupportedContentTypes: ['movie'] });
  PlayerSDKInstance.setPlayerConfiguration({
    contentAuthorizer: { authorizePlayback: authorize },
  } as unknown as PlayerConfiguration);
  playerStore.setState(
    { ...playerStore.getInitialState(), playerState: 'CONFIGURED', activePlayerViewIds: [VIEW] },
    true,
  );
  vi.mocked(enrichResource)
    .mockReset()
    .mockImplementation(async (enrichedResource) => ({ enrichedResource }));
});

describe('making and ending players', () => {
  it('leaves one player after presses in quick succession', async () => {
    for (const film of [ferry, harbour, island, ferry]) void play(film);
    await settle();
    expect(alive()).toEqual(['ferry']);
    expect([...PlayerSDKInstance.getPlayerInstances().keys()]).toEqual(['ferry']);
    expect(authorize).toHaveBeenCalledTimes(1);
  });

  it('lets go of a film that was closed while it was being authorised, and keeps its refusal to itself', async () => {
    let refuse = () => {};
    authorize.mockReturnValueOnce(
      new Promise((_, reject) => {
        refuse = () => reject(new Error('No pass'));
      }),
    );
    playerStore.getState().setResource(harbour);
    void play(ferry);
    await settle();
    void PlayerSDKInstance.disposePlayer({ resourceId: 'ferry' });
    void play(harbour, { isMultiplayer: true });
    refuse();
    await settle();
    expect(alive()).toEqual(['harbour']);
    expect(playerStore.getState().playerError).toBeUndefined();
  });

  it('gives back what a film was granted after it had been closed', async () => {
    let grant = () => {};
    authorize.mockReturnValueOnce(
      new Promise((resolve) => {
        grant = () => resolve({ contentURL: 'ferry' });
      }),
    );
    void play(ferry);
    await settle();
    void PlayerSDKInstance.disposePlayer();
    grant();
    await settle();
    // only a player can tell the platform that nobody watches
    expect(
      players.map(({ stop, play: start }) => [vi.mocked(stop).mock.calls.length, vi.mocked(start).mock.calls.length]),
    ).toEqual([[1, 0]]);
    expect([alive(), PlayerSDKInstance.getPlayerInstances().size]).toEqual([[], 0]);
  });

  it('shows why a film failed, and leaves no player behind', async () => {
    playerStore.getState().setResource(ferry);
    const failure = new Error('No decoder');
    native.createPlayer.mockImplementationOnce(async () => {
      players.push(fakePlayer());
      vi.mocked(players[0].play).mockRejectedValue(failure);
      return players[0];
    });
    void play(ferry);
    await settle();
    expect(playerStore.getState().playerError).toBe(failure);
    expect([alive(), PlayerSDKInstance.getPlayerInstances().size]).toEqual([[], 0]);
  });

  it('reports a film that fails, and no preview', async () => {
    const reportEvent = vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockResolvedValue();
    native.createPlayer.mockRejectedValue(new Error('No decoder'));
    void PlayerSDKInstance.createPreviewPlayer({ streamUrl: 'ferry', resource: ferry, identifier: 'ferrypreview' });
    await settle();
    expect(reportEvent).not.toHaveBeenCalled();
    void play(ferry);
    await settle();
    expect(reportEvent).toHaveBeenCalledOnce();
  });

  it("goes on with the next film when the last one's player no longer answers", async () => {
    void play(ferry);
    await settle();
    vi.mocked(players[0].stop).mockReturnValue(new Promise(() => {}));
    void play(harbour);
    await settle(20_000);
    expect(alive()).toEqual(['harbour']);
  });

  it('makes no player for a view that is gone', async () => {
    playerStore.getState().disposeActivePlayerViewId(VIEW);
    void play(ferry);
    await settle();
    expect(authorize).not.toHaveBeenCalled();
  });
});

describe('a player on the screen', () => {
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const draw = async (props: HandsetPlayerProps) => {
    const screen = render(<HandsetPlayer playerContainerViewId={VIEW} {...props} />, { wrapper });
    await settle();
    return screen;
  };
  const reports = (player: NativePlayer) => vi.mocked(player.addListener).mock.calls[0][0] as PlayerListener;
  const starts = () =>
    vi
      .mocked(native.createPlayer)
      .mock.calls.map(([{ mediaURL, playbackProperties }]) => [mediaURL, playbackProperties.initialStartTimeMillis]);
  const film = record('film', { contentType: 'movie' });

  it('begins where the viewer stopped, and ends with the screen', async () => {
    vi.mocked(enrichResource).mockResolvedValue({ enrichedResource: { ...film, progressOffset: 20_000 } });
    const screen = await draw({ resource: film });
    expect(starts()).toEqual([['film', 20_000]]);
    // whoever tries again before the first picture goes on from there
    expect(playerStore.getState().currentPosition).toBe(20_000);
    screen.unmount();
    await settle();
    expect(alive()).toEqual([]);
    expect(playerStore.getState()).toMatchObject({ resource: undefined, activePlayerViewIds: [] });
  });

  it('plays what the connected receiver refuses: where the viewer stopped, and also when it begins anew', async () => {
    const castMedia = vi.fn().mockRejectedValue(new Error('refused'));
    registerNativeModule('KsZorCastAuthorizer', () => ({ castMedia }) as never);
    vi.mocked(enrichResource).mockResolvedValue({ enrichedResource: { ...film, progressOffset: 20_000 } });
    playerStore.getState().updateChromeCast({ isCastSessionActive: true });
    await draw({ resource: film });
    expect(starts()).toEqual([['film', 20_000]]);
    PlayerSDKInstance.changePlayingResource({ resource: film, forceRestart: true });
    await settle();
    expect(starts()).toEqual([
      ['film', 20_000],
      ['film', 0],
    ]);
    castMedia.mockResolvedValue(undefined);
    PlayerSDKInstance.changePlayingResource({ resource: harbour });
    await settle();
    expect([castMedia.mock.calls.length, alive()]).toEqual([2, []]);
  });

  it('plays the episode that a series goes on with, also on its channel, and says so when there is none', async () => {
    const series = record('series', { contentType: 'tvseries' });
    const seriesInfo = { seriesId: 'series' } as ResourceRecord['seriesInfo'];
    const episode = record('episode', { contentType: 'tvepisode', seriesInfo });
    vi.mocked(enrichResource).mockResolvedValue({ enrichedResource: record('airing', { contentType: 'airing' }) });
    (await draw({ resource: series })).unmount();
    expect(starts()).toEqual([['airing', undefined]]);
    native.createPlayer.mockClear();
    vi.mocked(enrichResource).mockResolvedValue({ enrichedResource: episode });
    const screen = await draw({ resource: series, shouldForceRestart: true });
    expect(starts()).toEqual([['episode', 0]]);
    screen.unmount();
    vi.mocked(enrichResource).mockResolvedValue({ errors: ['EpisodeNotFound'] });
    await draw({ resource: series });
    expect(starts()).toHaveLength(1);
    expect(playerStore.getState().internalErrors).toHaveLength(1);
  });

  it('plays a series after all when its episode is found later', async () => {
    const series = record('series', { contentType: 'tvseries' });
    const seriesInfo = { seriesId: 'series' } as ResourceRecord['seriesInfo'];
    const episode = record('episode', { contentType: 'tvepisode', seriesInfo });
    vi.mocked(enrichResource).mockResolvedValueOnce({ errors: ['SmartWatchFetchFailed'] });
    vi.mocked(enrichResource).mockResolvedValueOnce({ enrichedResource: episode });
    await draw({ resource: series });
    expect(playerStore.getState().internalErrors).toHaveLength(1);
    await settle(2000);
    expect(starts()).toEqual([['episode', 0]]);
    expect(playerStore.getState().internalErrors).toEqual([]);
  });

  it('waits for the services, and shows when they fail', async () => {
    playerStore.setState({ playerState: 'CONFIGURING' });
    await draw({ resource: ferry });
    expect(starts()).toEqual([]);
    act(() => playerStore.getState().updatePlayerState('ERROR'));
    expect(playerStore.getState().playerError).toBeDefined();
    act(() => playerStore.getState().updatePlayerState('CONFIGURED'));
    await settle();
    expect(starts()).toHaveLength(1);
    expect(playerStore.getState().playerError).toBeUndefined();
  });

  it('goes on when the record that plays is asked for again, and begins anew when it has to', async () => {
    await draw({ resource: ferry });
    reports(players[0]).onStateChanged?.('STARTED', 'INACTIVE', 'INACTIVE');
    PlayerSDKInstance.changePlayingResource({ resource: ferry });
    await settle();
    expect(vi.mocked(players[0].pause).mock.invocationCallOrder[0]).toBeLessThan(
      vi.mocked(players[0].play).mock.invocationCallOrder.at(-1) ?? 0,
    );
    PlayerSDKInstance.changePlayingResource({ resource: ferry, forceRestart: true });
    await settle();
    expect([players.length, alive()]).toEqual([2, ['ferry']]);
  });

  it('fails where it is, and not where it was before the last jump', async () => {
    await draw({ resource: film });
    const listener = reports(players[0]);
    listener.onStateChanged?.('STARTED', 'INACTIVE', 'INACTIVE');
    listener.onProgressUpdate?.(5000, 60_000);
    vi.mocked(players[0].getCurrentTimeInWindowMs).mockResolvedValue(25_000);
    listener.onStateChanged?.('STARTED', 'ACTIVE', 'ACTIVE');
    const failures: (number | undefined)[] = [];
    const stop = playerStore.subscribe(({ playerError, currentPosition }) => {
      if (playerError) failures.push(currentPosition);
    });
    listener.onError?.(new Error('No network') as never);
    await settle();
    stop();
    expect(failures).toEqual([25_000]);
  });

  it('leaves the film of the screen that has taken its place alone', async () => {
    const first = await draw({ resource: ferry });
    await draw({ resource: harbour, playerContainerViewId: VIEW + 1 });
    first.unmount();
    await settle();
    expect(alive()).toEqual(['harbour']);
    expect(playerStore.getState().resource?.id).toBe('harbour');
  });

  it.each([
    ['STARTED', 1],
    ['LOADING', 1],
    ['PAUSED', 0],
  ] as const)('that was %s when the viewer left starts %i times on return', async (state, times) => {
    await draw({ resource: ferry });
    const [player] = players;
    const visibility = vi.spyOn(document, 'visibilityState', 'get');
    const turnTo = (value: DocumentVisibilityState) => {
      visibility.mockReturnValue(value);
      document.dispatchEvent(new Event('visibilitychange'));
    };
    reports(player).onStateChanged?.(state, 'INACTIVE', 'INACTIVE');
    vi.mocked(player.play).mockClear();
    turnTo('hidden');
    reports(player).onStateChanged?.('PAUSED', 'INACTIVE', 'INACTIVE');
    turnTo('visible');
    expect(player.play).toHaveBeenCalledTimes(times);
    visibility.mockRestore();
  });

  it('is shown and started only once nothing can be heard', async () => {
    playerStore.setState({ muted: true });
    await draw({ resource: ferry, isMuted: true });
    const [player] = players;
    await vi.waitFor(() => expect(player.play).toHaveBeenCalled());
    expect(player.muteAudio).toHaveBeenCalledWith(true);
    expect(vi.mocked(player.muteAudio).mock.invocationCallOrder[0]).toBeLessThan(
      vi.mocked(player.play).mock.invocationCallOrder[0],
    );
  });
});

describe('live channels', () => {
  it.each([
    ['LIVE', 1],
    ['RESTART', 0],
  ] as const)('ask anew for a programme that needs another permission in %s alone', async (livePlaybackMode, times) => {
    const change = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
    void play(record('news', { contentType: 'channel' }));
    await settle();
    playerStore.setState({ resource: record('news', { contentType: 'channel' }), livePlaybackMode, muted: true });
    const listener = vi.mocked(players[0].addListener).mock.calls[0][0];
    listener.onEventReceived?.('liveProgramEnd');
    expect(change).toHaveBeenCalledTimes(times);
    if (times)
      expect(change.mock.lastCall?.[0]).toMatchObject({ forceRestart: true, mutedOnStart: true, livePlaybackMode });
    change.mockRestore();
  });
});
