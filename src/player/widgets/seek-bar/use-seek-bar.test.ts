import { act, renderHook } from '@testing-library/react';
import type { LayoutChangeEvent } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../../test/playing';
import type { ResourceRecord } from '../../../api';
import type { NativePlayer } from '../../../platform/player';
import { PlayerSDKInstance } from '../../player-sdk';
import type { PlayerStoreState } from '../../store/player-state';
import { playerStore } from '../../store/player-store';
import { useSeekBar } from './use-seek-bar';

const film = { id: 'film' } as ResourceRecord;
const heard = vi.fn();
let player: NativePlayer;

const now = (state: Partial<PlayerStoreState>) => act(() => playerStore.setState(state));
const laidOut = (x: number, width: number) => ({ nativeEvent: { layout: { x, width } } }) as LayoutChangeEvent;

function open(state: Partial<PlayerStoreState> = {}) {
  givePlayer(film, player);
  playerStore.setState({
    resource: film,
    playbackState: 'STARTED',
    duration: 100_000,
    currentPosition: 20_000,
    seekedPosition: 20_000,
    keyframeAvailableFromPlayer: true,
    ...state,
  });
  const { result, unmount } = renderHook(() => useSeekBar({ keyFrameWidth: 80, enableKeyFramePreview: true }));
  act(() => {
    result.current.onTotalContainerLayout(laidOut(0, 400));
    result.current.onSeekBarContainerLayout(laidOut(50, 300));
  });
  const bar = () => result.current;
  return {
    bar,
    unmount,
    start: (value = 20_000) => act(() => bar().onSlidingStart([value])),
    moveTo: (value: number) => act(async () => bar().onValueChange([value])),
    release: (value: number) => act(() => bar().onSlidingComplete([value])),
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  configurePlayer();
  playerStore.setState(playerStore.getInitialState(), true);
  vi.spyOn(PlayerSDKInstance.getPlayerLocalEventEmitter(), 'emit').mockImplementation(heard);
  player = fakePlayer({ getThumbnailPreview: 'picture' });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.clearAllMocks();
});

const scrubs = () => heard.mock.calls.filter(([event]) => event !== 'ResetControlFadeTimer');

it('takes a tap on the bar for a jump, without a preview', async () => {
  const { bar, start, moveTo, release } = open({ playbackState: 'PAUSED' });
  start();
  await moveTo(70_000);
  release(70_000);
  expect(bar().keyframeVisible).toBe(false);
  expect(player.pause).not.toHaveBeenCalled();
  expect(player.seek).toHaveBeenCalledExactlyOnceWith(70_000);
  expect(player.play).toHaveBeenCalledOnce();
  expect(scrubs()).toEqual([['ScrubJump']]);
});

it('shows the frames that a long slide passes, and says once that it began', async () => {
  const { bar, start, moveTo, release } = open();
  start();
  vi.advanceTimersByTime(200);
  await moveTo(50_000);
  await moveTo(60_000);
  expect(bar()).toMatchObject({
    keyframeVisible: true,
    keyframeBase64: 'picture',
    currentPositionValue: 60_000,
    keyframePositionStyle: { left: 190 },
  });
  expect(player.pause).toHaveBeenCalledOnce();
  expect(playerStore.getState().centerPlayerControlsVisible).toBe(true);
  release(61_000);
  expect(bar().keyframeVisible).toBe(false);
  expect(playerStore.getState()).toMatchObject({ centerPlayerControlsVisible: false, seekedPosition: 61_000 });
  expect(scrubs()).toEqual([['ScrubManualStarted'], ['ScrubManualEnded', 61_000]]);
});

it.each<[string, Partial<PlayerStoreState>, number | undefined]>([
  ['the preview', {}, undefined],
  ['the times beside the bar, for want of frames,', { keyframeAvailableFromPlayer: false }, 50_000],
  ['the times beside the bar of a live stream', { isLive: true, seekRange: { min: 0, max: 300_000 } }, 50_000],
])('has %s tell where the finger is', async (_, state, told) => {
  const { bar, start, moveTo, release } = open(state);
  expect(bar().untoldPosition).toBeUndefined();
  start();
  await moveTo(50_000);
  expect(bar().untoldPosition).toBe(told);
  release(50_000);
  now({ seekingState: 'ACTIVE' });
  now({ seekingState: 'INACTIVE' });
  expect(bar().untoldPosition).toBeUndefined();
});

it('stays where the finger left it until the player has got there', () => {
  const { bar, start, release } = open();
  start();
  release(80_000);
  now({ currentPosition: 21_000, isSeeking: false, seekingState: 'ACTIVE' });
  expect(bar().currentPositionValue).toBe(80_000);
  now({ currentPosition: 80_500, seekedPosition: 80_500, seekingState: 'INACTIVE' });
  expect(bar().currentPositionValue).toBe(80_500);
});

it('shows the picture of the last place alone, however late the others come', async () => {
  const answers: ((picture: string) => void)[] = [];
  player = fakePlayer();
  vi.mocked(player.getThumbnailPreview).mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const { bar, start, moveTo } = open();
  start();
  await moveTo(30_000);
  await moveTo(40_000);
  await act(async () => {
    answers[1]('second');
    answers[0]('first');
  });
  expect(bar().keyframeBase64).toBe('second');
});

it('keeps the controls up under a resting finger, and no longer', () => {
  const { start, release } = open();
  start();
  heard.mockClear();
  vi.advanceTimersByTime(10_000);
  expect(heard.mock.calls.length).toBeGreaterThan(2);
  release(20_000);
  heard.mockClear();
  vi.advanceTimersByTime(10_000);
  expect(heard).not.toHaveBeenCalled();
});

it('gives the middle of the screen back when it goes away under the finger', async () => {
  const { start, moveTo, unmount } = open();
  start();
  vi.advanceTimersByTime(300);
  await moveTo(50_000);
  unmount();
  expect(playerStore.getState().centerPlayerControlsVisible).toBe(false);
});

it.each<[string, Partial<PlayerStoreState>, number]>([
  ['at its edge', { currentPosition: 291_000 }, 300_000],
  ['behind it', { currentPosition: 289_000 }, 289_000],
  ['shown again', { currentPosition: 291_000, livePlaybackMode: 'CATCHUP' }, 291_000],
])('places a live stream %s', async (_, state, shown) => {
  const live = { isLive: true, livePlaybackMode: 'LIVE', seekRange: { min: 0, max: 300_000 } } as const;
  const { bar, start, moveTo } = open({ ...live, ...state });
  expect(bar().currentPositionValue).toBe(shown);
  start();
  vi.advanceTimersByTime(300);
  await moveTo(100_000);
  expect(bar().keyframeVisible).toBe(false);
  expect(player.getThumbnailPreview).not.toHaveBeenCalled();
});

it('leaves the place in a restartable stream to that stream', () => {
  const { start, release } = open({
    seekType: 'live-restart',
    livePlaybackMode: 'LIVE',
    liveSeekableStartPosition: 5000,
  });
  start();
  release(65_000);
  expect(player.seek).toHaveBeenCalledExactlyOnceWith(60_000);
  expect(player.play).not.toHaveBeenCalled();
  expect(playerStore.getState().isSeeking).toBe(false);
});
