/*
 * Tests the preview card with a fake player and fake timers, from the wait for the focus to the
 * release of the player. Each test renders the card, moves the clock with wait, and plays the
 * native side by calling the listener that Video gave to the player.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakePlayer } from '../../../../test/playing';
import { LocalizedTextsProvider } from '../../../components';
import type { PlayerListener } from '../../../platform/player';
import * as native from '../../../platform/player';
import { PreviewPoster, type PreviewPosterProps } from './PreviewPoster';
import { SessionStorage } from './session-storage';

vi.mock('../../../platform/player', { spy: true });

let player: native.NativePlayer;
beforeEach(() => {
  vi.useFakeTimers();
  // The mute setting outlives a render, so one test's click would otherwise reach the next.
  SessionStorage.clear();
  player = fakePlayer({ getNativeID: 1 });
  vi.mocked(native.createPlayer)
    .mockReset()
    .mockImplementation(async () => player);
});
afterEach(() => void vi.useRealTimers());

const card = (props: Partial<PreviewPosterProps> = {}) => (
  <LocalizedTextsProvider localizedTexts={{ names: { sound: 'Sound' } }}>
    <PreviewPoster posterUri="a.png" videoUri="a.m3u8" isFocused isVideoPlaying {...props} />
  </LocalizedTextsProvider>
);
/**
 * The async form also lets pending promises settle, which is what wait(0) is for.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
/**
 * Works only after the player has been created, since it takes the listener from the first
 * addListener call.
 */
const report = (tell: (listener: PlayerListener) => void) =>
  act(async () => tell(vi.mocked(player.addListener).mock.calls[0][0]));

it('fetches the film once the card has kept the focus, and gives the player back with it', async () => {
  const { rerender } = render(card());
  // One millisecond short of the default delay; losing the focus then clears the timer, so the
  // next 5000 bring no film.
  await wait(999);
  rerender(card({ isFocused: false }));
  await wait(5000);
  expect(native.createPlayer).not.toHaveBeenCalled();

  rerender(card());
  await wait(1000);
  expect(native.createPlayer).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ mediaType: 'HLS' }));
  expect(player.muteAudio).toHaveBeenLastCalledWith(true);
  expect(player.playInline).toHaveBeenCalledOnce();
  rerender(card({ isFocused: false }));
  expect(player.stop).toHaveBeenCalledOnce();
  expect(player.dispose).toHaveBeenCalledOnce();
});

it('lets go of a player that comes too late', async () => {
  // Replaced as soon as the promise below is built, so the test decides when the player arrives.
  let answer: (made: native.NativePlayer) => void = () => {};
  vi.mocked(native.createPlayer).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { unmount } = render(card());
  await wait(1000);
  unmount();
  await act(async () => answer(player));
  expect(player.dispose).toHaveBeenCalledOnce();
  expect(player.playInline).not.toHaveBeenCalled();
});

it('mutes all cards together, and shows the picture again after the end', async () => {
  const other = vi.fn();
  SessionStorage.addListener('isMuted', other);
  render(card());
  await wait(1000);
  await report((listener) => listener.onStateChanged?.('STARTED', 'INACTIVE', 'INACTIVE'));
  fireEvent.click(screen.getByLabelText('Sound'));
  await wait(0);
  expect(player.muteAudio).toHaveBeenLastCalledWith(false);
  expect(other).toHaveBeenCalledWith({ key: 'isMuted', value: false, isRemoved: false });

  await report((listener) => listener.onStreamEnd?.());
  // The focus has stayed on the card, so the ended film must not be fetched again.
  await wait(5000);
  expect(player.dispose).toHaveBeenCalledOnce();
  expect(native.createPlayer).toHaveBeenCalledOnce();
});
