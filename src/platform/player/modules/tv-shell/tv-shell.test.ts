import { beforeEach, expect, it, vi } from 'vitest';
import { fakePlayer } from '../../../../../test/playing';
import type { BrowserPlayer } from '../../browser-player';
import type { NativePlayer } from '../../contract/handle';
import type { PlaybackState, PlayerListener } from '../../contract/listener';
import { keepPlayer } from '../../players';
import { playerWrapper } from '.';
import { steerFilm } from './film';
import { shellState } from './state';

let film: NativePlayer;
let listener: PlayerListener;
const reach = (...states: PlaybackState[]) => {
  for (const state of states) listener.onStateChanged?.(state, 'INACTIVE', 'INACTIVE');
};
const wait = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(async () => {
  vi.useFakeTimers();
  film = fakePlayer({ getNativeID: 1, getCurrentTimeInWindowMs: 40_000, getCurrentWindowDurationMs: 60_000 });
  vi.mocked(film.addListener).mockImplementation((one) => {
    listener = one;
  });
  keepPlayer(film as BrowserPlayer);
  await playerWrapper.play(1, true);
  return async () => {
    await playerWrapper.stop();
    vi.useRealTimers();
  };
});

it('leaves the bar over a film at rest, and takes it away from one that runs', async () => {
  reach('LOADING', 'LOADED', 'STARTED');
  await wait(6);
  expect(shellState().isBarShown).toBe(false);

  reach('PAUSED');
  await wait(60);
  steerFilm('ArrowRight');
  await wait(60);
  expect(shellState().isBarShown).toBe(true);

  reach('STARTED');
  await wait(6);
  expect(shellState().isBarShown).toBe(false);
});

it('shows where a film is that waits for a press before it begins', async () => {
  reach('LOADING');
  await wait(20);
  reach('LOADED', 'PAUSED');
  await wait(20);
  expect(shellState()).toMatchObject({ isBarShown: true, positionMs: 40_000, durationMs: 60_000 });
});

it('tells how far something live has gone on while the viewer paused it', async () => {
  await playerWrapper.stop();
  await playerWrapper.play(1, true, true);
  reach('LOADING', 'LOADED', 'STARTED', 'PAUSED');
  vi.mocked(film.getCurrentTimeInWindowMs).mockResolvedValue(10_000);
  await wait(2);
  expect(shellState().positionMs).toBe(10_000);
});

it("hears the remote control's own keys for a film, also while the viewer reads about it", async () => {
  reach('LOADING', 'LOADED', 'STARTED');
  await wait(0);
  steerFilm('ArrowDown');
  expect(steerFilm('ArrowRight')).toBe(false);
  steerFilm('MediaPlayPause');
  expect(film.pause).toHaveBeenCalledOnce();
  reach('PAUSED');
  steerFilm('MediaRewind');
  await wait(1);
  expect(film.seek).toHaveBeenCalledExactlyOnceWith(30_000);
  steerFilm('MediaPlayPause');
  expect(film.play).toHaveBeenCalledTimes(2);
});
