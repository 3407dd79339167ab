import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../../test/playing';
import { renderThemed } from '../../../../test/themed';
import type { ResourceRecord } from '../../../api';
import type { NativePlayer } from '../../../platform/player';
import { SEEK_STEP_SECONDS } from '../../../types';
import { playerAdsStore } from '../../store/ads-store';
import type { PlayerStoreState } from '../../store/player-state';
import { playerStore } from '../../store/player-store';
import { PlayerControlButton } from '../buttons/PlayerControlButton';
import { PlayerControlsRootWrapper, type PlayerControlsRootWrapperProps } from './PlayerControlsRootWrapper';

const STEP_MS = SEEK_STEP_SECONDS.touch * 1000;
const film = { id: 'film' } as ResourceRecord;
const pressed = vi.fn();
let player: NativePlayer;
let announced: string[];

function draw(state: Partial<PlayerStoreState> = {}, props: Partial<PlayerControlsRootWrapperProps> = {}) {
  playerStore.setState({
    resource: film,
    playbackState: 'STARTED',
    duration: 600_000,
    seekedPosition: 60_000,
    ...state,
  });
  renderThemed(
    <PlayerControlsRootWrapper {...props}>
      <PlayerControlButton text="button" pageKey=" " onPress={pressed} />
    </PlayerControlsRootWrapper>,
    { window: { width: 400, height: 800 } },
  );
}
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));
const areVisible = () => playerStore.getState().playerControlsVisible;
const area = () => screen.getByText('button').closest('[style*="pointer-events: auto"]:not(button)') as HTMLElement;
const tap = (x: number) =>
  act(() => {
    fireEvent.mouseDown(area(), { clientX: x, clientY: 100, button: 0, buttons: 1 });
    fireEvent.mouseUp(area(), { clientX: x, clientY: 100, button: 0 });
  });
const doubleTap = async (x: number) => {
  tap(x);
  pass(299);
  tap(x);
  await act(() => vi.advanceTimersByTimeAsync(0));
};

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  vi.stubGlobal('innerWidth', 400);
  vi.stubGlobal('innerHeight', 800);
  playerStore.setState(playerStore.getInitialState(), true);
  playerAdsStore.setState(playerAdsStore.getInitialState(), true);
  player = fakePlayer();
  givePlayer(film, player);
  announced = [];
  const emitter = configurePlayer();
  for (const event of ['RewindAnimation', 'ForwardAnimation']) emitter.on(event, () => announced.push(event));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.clearAllMocks();
});

it('shows the controls on a tap, and hides them when the viewer has been still for a while', () => {
  draw();
  tap(200);
  pass(299);
  expect(areVisible()).toBe(false);
  pass(1);
  expect(areVisible()).toBe(true);

  pass(4000);
  fireEvent.click(screen.getByText('button'));
  expect(pressed).toHaveBeenCalledOnce();
  pass(4999);
  expect(areVisible()).toBe(true);
  pass(1);
  expect(areVisible()).toBe(false);
});

it('serves a viewer who presses keys: they come by the picture, and stay while the focus is among them', () => {
  draw();
  expect(screen.queryByRole('button', { name: 'button' })).toBeNull();
  // The browser makes a click of Enter, and of every tap.
  fireEvent.click(screen.getByRole('button', { name: 'Show controls' }), { detail: 1 });
  expect(areVisible()).toBe(false);
  fireEvent.click(screen.getByRole('button', { name: 'Show controls' }));
  expect(areVisible()).toBe(true);
  const control = screen.getByRole('button', { name: 'button' });
  act(() => control.focus());
  fireEvent.keyUp(control, { key: 'Tab' });
  pass(60_000);
  expect(areVisible()).toBe(true);
  act(() => control.blur());
  pass(5000);
  expect(areVisible()).toBe(false);
});

it('presses a control by its key, but neither under what covers the film nor twice', () => {
  let front: Element | null = null;
  Object.assign(document, { elementFromPoint: () => front });
  draw();
  const press = (target: Element, event = {}) => act(() => void fireEvent.keyDown(target, { key: ' ', ...event }));
  press(document.body);
  expect(pressed).not.toHaveBeenCalled();
  front = area();
  press(document.body);
  press(document.body, { repeat: true });
  expect(pressed).toHaveBeenCalledOnce();
  expect(areVisible()).toBe(true);
  // A mouse has left the focus there.
  const control = screen.getByRole('button', { name: 'button' });
  control.focus();
  press(control);
  fireEvent.keyUp(control, { key: ' ' });
  expect(pressed).toHaveBeenCalledTimes(2);
  act(() => playerStore.setState({ playerControlsDisabled: true }));
  press(document.body);
  expect(pressed).toHaveBeenCalledTimes(2);
});

it('brings them to a mouse that is moved, and takes its pointer away with them', () => {
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  draw();
  let x = 0;
  const point = (by: number) => {
    x += by;
    const move = new PointerEvent('pointermove', { bubbles: true, pointerType: 'mouse', screenX: x });
    act(() => void area().dispatchEvent(move));
  };
  expect(area().style.cursor).toBe('none');
  point(0);
  point(1); // by a hand that only rests on it
  expect(areVisible()).toBe(false);
  point(20);
  expect(areVisible()).toBe(true);
  expect(area().style.cursor).toBe('');
  // Whoever presses at once has what was asked for. The next press hides it.
  tap(200);
  pass(300);
  expect(areVisible()).toBe(true);
  tap(200);
  pass(300);
  expect(areVisible()).toBe(false);

  tap(200);
  point(0);
  point(20);
  pass(4999);
  expect(areVisible()).toBe(true);
  pass(1);
  expect(areVisible()).toBe(false);
});

it('leaves them over a paused film until the viewer does something', () => {
  draw({ playbackState: 'PAUSED', playerControlsVisible: true });
  pass(60_000);
  expect(areVisible()).toBe(true);
  act(() => playerStore.setState({ playbackState: 'STARTED' }));
  fireEvent.click(screen.getByText('button'));
  pass(5000);
  expect(areVisible()).toBe(false);
});

it.each<[string, Partial<PlayerStoreState>, Partial<PlayerControlsRootWrapperProps>, boolean]>([
  ['not while something else has the screen', { playerControlsDisabled: true }, {}, false],
  ['not after the end', { isPlaybackEnded: true }, {}, false],
  [
    'after the end where nothing else covers the film',
    { isPlaybackEnded: true },
    { hidePlayerControlsOnEnd: false },
    true,
  ],
])('shows them %s', (_, state, props, visible) => {
  draw(state, props);
  tap(200);
  pass(300);
  expect(areVisible()).toBe(visible);
});

it.each<[string, number, Partial<PlayerStoreState>, number | undefined, string[]]>([
  ['back', 180, {}, 60_000 - STEP_MS, ['RewindAnimation']],
  ['forward', 220, {}, 60_000 + STEP_MS, ['ForwardAnimation']],
  ['nowhere from the middle', 200, {}, undefined, []],
  ['not past the live edge', 390, { livePlaybackMode: 'LIVE' }, undefined, []],
  ['back from the live edge', 10, { livePlaybackMode: 'LIVE' }, 60_000 - STEP_MS, ['RewindAnimation']],
  ['nowhere while locked', 10, { playerControlLockState: true }, undefined, []],
  ['nowhere before the film runs', 10, { playbackState: 'LOADING' }, undefined, []],
])('jumps %s on a double tap, and leaves the controls alone', async (_, x, state, target, animations) => {
  draw(state);
  await doubleTap(x);
  expect(vi.mocked(player.seek).mock.calls).toEqual(target === undefined ? [] : [[target]]);
  expect(announced).toEqual(animations);
  pass(1000);
  expect(areVisible()).toBe(false);
});

it('does not jump in an advertisement', async () => {
  const onDoubleTapCallback = vi.fn();
  draw({}, { onDoubleTapCallback });
  act(() => playerAdsStore.getState().onAdBreakStart({ duration: 10_000, totalAds: 1 }));
  await doubleTap(10);
  expect(player.seek).not.toHaveBeenCalled();
  expect(onDoubleTapCallback).not.toHaveBeenCalled();
});
