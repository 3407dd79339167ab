import { beforeEach, describe, expect, it, vi } from 'vitest';
import { connectContentPlatform, success } from '../../../test/content-platform';
import { fakeService } from '../../../test/fake-service';
import { fakePlayer } from '../../../test/playing';
import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import { playback } from './commands';
import { handleLiveRestartSeek } from './live-restart-seek';
import { playerListener } from './player-listener';
import { noteProgressOfPaused, onProgressUpdate } from './progress';
import { calculateSeekRangeAndUpdateToStore } from './seek-range';

const MINUTE_MS = 60_000;
const now = (state: Partial<PlayerStoreState>) => playerStore.setState(state);
const channel = { id: 'news' } as ResourceRecord;
/** The programme began at 10:00, the picture is of 10:30, and the channel is a minute ahead. */
const restartable: Partial<PlayerStoreState> = {
  resource: channel,
  playbackState: 'STARTED',
  seekType: 'live-restart',
  livePlaybackMode: 'LIVE',
  seekStartEpochTimeMs: Date.UTC(2027, 0, 1, 10),
};
const restartablePlayer = () =>
  fakePlayer({
    getCurrentEpochTimeMs: String(Date.UTC(2027, 0, 1, 10, 30)),
    getCurrentOffsetFromLiveEdgeMs: MINUTE_MS,
    getCurrentWindowDurationMs: 10 * MINUTE_MS,
    getLowerBound: 0,
    getUpperBound: 600,
  });

beforeEach(() => {
  vi.restoreAllMocks();
  playerStore.setState(playerStore.getInitialState(), true);
});

describe('how far the viewer can go', () => {
  it.each<[string, 'android' | 'ios', Partial<PlayerStoreState>, { min: number; max: number }]>([
    ['a film', 'android', {}, { min: 0, max: 90_000 }],
    ['a film on iOS', 'ios', {}, { min: 0, max: 90_000 }],
    ['a channel', 'android', { livePlaybackMode: 'LIVE' }, { min: 0, max: 90_000 }],
    ['a channel on iOS', 'ios', { livePlaybackMode: 'LIVE' }, { min: 100_000, max: 400_000 }],
    [
      'an event on iOS whose channel has closed',
      'ios',
      { livePlaybackMode: 'LIVE', liveEventChannelClosed: true },
      { min: 0, max: 90_000 },
    ],
    ['an event from its start on iOS', 'ios', { livePlaybackMode: 'RESTART' }, { min: 0, max: 90_000 }],
  ])('knows it for %s', async (_, system, state, range) => {
    vi.spyOn(device, 'system', 'get').mockReturnValue(system);
    now({ playbackState: 'LOADED', ...state });
    const answers = { getCurrentWindowDurationMs: '90000', getLowerBound: '100', getUpperBound: 400 };
    await calculateSeekRangeAndUpdateToStore(fakePlayer(answers));
    expect(playerStore.getState()).toMatchObject({
      seekRange: range,
      liveSeekableRange: range,
      liveSeekableStartPosition: 0,
    });
  });

  it.each(['android', 'ios'] as const)(
    'spans the programme on %s, and restarts it for what the player has not',
    async (system) => {
      vi.spyOn(device, 'system', 'get').mockReturnValue(system);
      const restart = vi.spyOn(playback, 'changePlayingResource').mockReturnValue();
      now(restartable);
      const player = restartablePlayer();
      await calculateSeekRangeAndUpdateToStore(player);
      expect(playerStore.getState()).toMatchObject({
        seekRange: { min: 0, max: 31 * MINUTE_MS },
        liveSeekableRange: { min: 0, max: 10 * MINUTE_MS },
        liveSeekableStartPosition: 21 * MINUTE_MS,
      });

      await handleLiveRestartSeek(player, 25 * MINUTE_MS);
      expect(player.seek).toHaveBeenCalledExactlyOnceWith(4 * MINUTE_MS);
      expect(restart).not.toHaveBeenCalled();

      await handleLiveRestartSeek(player, 20 * MINUTE_MS);
      expect(player.seek).toHaveBeenCalledOnce();
      expect(restart).toHaveBeenCalledWith({
        resource: { ...channel, progressOffset: 20 * MINUTE_MS },
        forceRestart: true,
        livePlaybackMode: 'RESTART',
      });
    },
  );

  it('follows the programme while the window of the player keeps its length', async () => {
    now(restartable);
    const player = restartablePlayer();
    await calculateSeekRangeAndUpdateToStore(player);
    vi.mocked(player.getCurrentEpochTimeMs).mockResolvedValue(Date.UTC(2027, 0, 1, 10, 35));
    await calculateSeekRangeAndUpdateToStore(player);
    expect(playerStore.getState()).toMatchObject({
      seekRange: { min: 0, max: 36 * MINUTE_MS },
      liveSeekableStartPosition: 26 * MINUTE_MS,
    });
  });

  it('keeps what it knows when the player fails, and when the answer comes after the next film', async () => {
    const seekRange = { min: 0, max: 5 };
    now({ playbackState: 'STARTED', seekRange, resource: channel });
    const broken = fakePlayer();
    vi.mocked(broken.getCurrentWindowDurationMs).mockRejectedValue(new Error('gone'));
    await calculateSeekRangeAndUpdateToStore(broken);
    expect(playerStore.getState().seekRange).toBe(seekRange);

    const late = calculateSeekRangeAndUpdateToStore(fakePlayer({ getCurrentWindowDurationMs: 9000 }));
    now({ resource: { id: 'film' } as ResourceRecord });
    await late;
    expect(playerStore.getState().seekRange).toBe(seekRange);
  });
});

it('knows how long a film is before it has run', async () => {
  now({ resource: channel });
  playerListener(fakePlayer({ getCurrentWindowDurationMs: '90000' })).onStateChanged?.(
    'LOADED',
    'INACTIVE',
    'INACTIVE',
  );
  playerStore.getState().updatePlaybackState('PAUSED', 'INACTIVE', 'INACTIVE');
  await vi.waitFor(() =>
    expect(playerStore.getState()).toMatchObject({ duration: 90_000, seekRange: { min: 0, max: 90_000 } }),
  );
});

describe('reports of progress', () => {
  it.each<[string, Partial<PlayerStoreState>, number, Partial<PlayerStoreState>]>([
    ['while it buffers', { bufferingState: 'ACTIVE' }, 5000, { currentPosition: 0 }],
    ['while it seeks', { seekingState: 'ACTIVE' }, 5000, { currentPosition: 0 }],
    ['while it pauses', { playbackState: 'PAUSED' }, 5000, { currentPosition: 0 }],
    ['20 s behind the edge', { livePlaybackMode: 'LIVE' }, 80_000, { currentPosition: 80_000, enableLiveSeek: false }],
    ['further behind the edge', { livePlaybackMode: 'LIVE' }, 79_999, { enableLiveSeek: true, isLive: true }],
    ['of a recording', { livePlaybackMode: 'CATCHUP' }, 10, { enableLiveSeek: false, isLive: false }],
    ['after the channel has closed', { liveEventChannelClosed: true }, 10, { enableLiveSeek: false, isLive: false }],
  ])('are taken for what they mean: %s', async (_, state, position, expected) => {
    now({ playbackState: 'STARTED', isLive: true, seekRange: { min: 0, max: 100_000 }, ...state });
    await onProgressUpdate(fakePlayer(), position, 100_000);
    expect(playerStore.getState()).toMatchObject(expected);
  });

  it('count from the start of the programme where it can be restarted', async () => {
    now({ ...restartable, seekRange: { min: 0, max: 31 * MINUTE_MS } });
    await onProgressUpdate(restartablePlayer(), 9 * MINUTE_MS, 10 * MINUTE_MS);
    expect(playerStore.getState()).toMatchObject({ currentPosition: 30 * MINUTE_MS, enableLiveSeek: true });
  });

  it('are asked for while something live is paused, and falls behind', async () => {
    now({ playbackState: 'PAUSED', isLive: true, livePlaybackMode: 'LIVE', seekRange: { min: 0, max: 100_000 } });
    await noteProgressOfPaused(fakePlayer({ getCurrentTimeInWindowMs: 79_000, getCurrentWindowDurationMs: 100_000 }));
    expect(playerStore.getState()).toMatchObject({ currentPosition: 79_000, enableLiveSeek: true });
  });

  it("don't undo a seek that came while the player was asked", async () => {
    now({ ...restartable, seekRange: { min: 0, max: 31 * MINUTE_MS } });
    const report = onProgressUpdate(restartablePlayer(), 9 * MINUTE_MS, 10 * MINUTE_MS);
    playerStore.getState().updateSeekedPosition(MINUTE_MS);
    await report;
    expect(playerStore.getState()).toMatchObject({ seekedPosition: MINUTE_MS, isSeeking: true });
  });
});

it.each<[string, Partial<PlayerStoreState>]>([
  ['is behind', { enableLiveSeek: true }],
  ['pauses', { playbackState: 'PAUSED' }],
])('ends a live event for a viewer who %s when their own picture gets there', async (_, state) => {
  const player = restartablePlayer();
  const listener = playerListener(player);
  now({ ...restartable, ...state });
  const showing = (minute: number) => {
    vi.mocked(player.getCurrentEpochTimeMs)
      .mockClear()
      .mockResolvedValue(Date.UTC(2027, 0, 1, 10, minute));
    listener.onProgressUpdate?.(0, MINUTE_MS);
    return vi.waitFor(() => expect(player.getCurrentEpochTimeMs).toHaveBeenCalled());
  };
  listener.onEventReceived?.('liveEventEnd');
  await vi.waitFor(() => expect(player.getCurrentOffsetFromLiveEdgeMs).toHaveBeenCalled());
  await showing(30);
  expect(playerStore.getState().isLiveEventEnded).toBeUndefined();
  await showing(31);
  await vi.waitFor(() => expect(playerStore.getState().isLiveEventEnded).toBe(true));
});

it.each([
  ['a programme', 'liveProgramStart', { pgmId: 'next' }],
  ['the end of an event', 'liveEventEnd', undefined],
])('counts late news of %s at once when the picture is past it', async (_, name, payload) => {
  connectContentPlatform();
  const [sc_st_dt, ev_ed_dt] = Array(2).fill(new Date(Date.UTC(2027, 0, 1, 10, 29)).toISOString());
  fakeService(({ path }) => success({ id: path.split('/').at(-1), cty: 'program', sc_st_dt, ev_ed_dt }));
  const listener = playerListener(restartablePlayer());
  now({ ...restartable, enableLiveSeek: true });
  listener.onEventReceived?.(name, undefined, payload);
  await vi.waitFor(() => {
    const { programResource, isLiveEventEnded } = playerStore.getState();
    expect(programResource?.id ?? isLiveEventEnded).toBe(payload?.pgmId ?? true);
  });
  vi.unstubAllGlobals();
});
