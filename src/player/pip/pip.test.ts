/*
 * Tests how usePIPMode keeps the player, the store and the small window in step. The fake module
 * records what the hook asks of the window, tell emits the events that the window would send, and
 * changes to the stores stand for what happens to the film. The fake player doesn't write to the
 * store, so tests set playbackState themselves after a pause.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import { moduleEvents, type NativeEvents, registerNativeModule } from '../../platform/native';
import type { NativePlayer } from '../../platform/player';
import { SEEK_STEP_SECONDS } from '../../types';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { usePostPlayStore } from '../up-next/post-play-store';
import { PIPListener } from './pip-listener';
import { type PipOptions, usePIPMode } from './use-pip-mode';

const film = { id: 'film' } as ResourceRecord;
const pip = {
  isPIPEnabled: vi.fn(() => false),
  enableAutoPipSwitch: vi.fn(),
  disableAutoPipSwitch: vi.fn(),
  updatePipPlaybackState: vi.fn(),
  updatePipSeekActionsEnabled: vi.fn(),
};
// Registered once for all tests, which is why the mocks are cleared rather than made anew.
registerNativeModule('KsZorPip', () => pip);
let player: NativePlayer;

beforeEach(() => {
  // Puts back the real device.system after a test has spied on it.
  vi.restoreAllMocks();
  for (const operation of Object.values(pip)) operation.mockClear();
  configurePlayer();
  // The rewind test counts its target from this position.
  player = fakePlayer({ getCurrentTimeInWindowMs: 60_000 });
  givePlayer(film, player);
  playerAdsStore.getState().reset();
  usePostPlayStore.setState(usePostPlayStore.getInitialState(), true);
  // The second argument replaces the whole state, so nothing from an earlier test is merged in.
  playerStore.setState({ ...playerStore.getInitialState(), resource: film, playbackState: 'STARTED' }, true);
});
const open = (options: PipOptions = { disablePIP: false, enableAutoPipSwitch: true }) =>
  renderHook((changed: PipOptions) => usePIPMode(changed), { initialProps: options });
const tell = (event: NativeEvents['KsZorPip']['lifecycleEvent']) =>
  act(async () => moduleEvents('KsZorPip').emit('lifecycleEvent', event));

it('answers the buttons of the small window', async () => {
  const onPIPExit = vi.fn();
  // disablePIP is left out here; the buttons are answered all the same, as only a true value turns
  // them off.
  const { result } = open({ onPIPExit });
  await tell('pip_requested');
  expect(result.current.isInPipMode).toBe(true);
  await tell('pip_play_pause');
  expect(player.pause).toHaveBeenCalledOnce();
  act(() => playerStore.setState({ playbackState: 'PAUSED' }));
  await tell('pip_play_pause');
  expect(player.play).toHaveBeenCalledOnce();
  await tell('pip_rewind');
  expect(player.seek).toHaveBeenCalledWith(60_000 - SEEK_STEP_SECONDS.touch * 1000);
  await tell('pip_close');
  expect(result.current.isInPipMode).toBe(false);
  // The second pause comes from closing: the store still says PAUSED, but closing pauses whatever
  // the state.
  expect(player.pause).toHaveBeenCalledTimes(2);
  expect(onPIPExit).toHaveBeenCalledOnce();

  act(() => playerStore.setState({ isPlaybackEnded: true }));
  await tell('pip_close');
  // No third pause, since the film has already ended.
  expect(player.pause).toHaveBeenCalledTimes(2);
});

it('opens the window by itself only while the film runs, and never after it has closed', () => {
  const { unmount } = open();
  expect(pip.enableAutoPipSwitch).toHaveBeenCalledOnce();
  act(() => playerStore.setState({ playbackState: 'PAUSED' }));
  expect(pip.disableAutoPipSwitch).toHaveBeenCalledOnce();
  act(() => playerStore.setState({ playbackState: 'STARTED' }));
  expect(pip.enableAutoPipSwitch).toHaveBeenCalledTimes(2);
  act(() => usePostPlayStore.setState({ postPlayThresholdReached: true }));
  expect(pip.disableAutoPipSwitch).toHaveBeenCalledTimes(2);
  // The condition holds again, which makes the third enabling; unmounting then brings the third
  // disabling.
  act(() => usePostPlayStore.setState({ postPlayThresholdReached: false }));
  unmount();
  expect(pip.disableAutoPipSwitch).toHaveBeenCalledTimes(3);

  open({ enableAutoPipSwitch: true });
  // Still three, because a missing disablePIP is not the explicit false that the automatic switch
  // needs.
  expect(pip.enableAutoPipSwitch).toHaveBeenCalledTimes(3);
});

it("keeps the window's buttons right", () => {
  open();
  expect(pip.updatePipPlaybackState).toHaveBeenLastCalledWith(true);
  expect(pip.updatePipSeekActionsEnabled).toHaveBeenLastCalledWith(true);
  // An ad break takes the seek buttons away even though seeking is enabled by default.
  act(() => playerAdsStore.getState().onAdBreakStart({}));
  expect(pip.updatePipSeekActionsEnabled).toHaveBeenLastCalledWith(false);
});

it('leaves it to the player on iOS', async () => {
  vi.spyOn(device, 'system', 'get').mockReturnValue('ios');
  const { result } = open();
  // Without the module on iOS the hook doesn't subscribe, so this event changes nothing; the mode
  // comes from the player's listener instead.
  await tell('pip_requested');
  expect(result.current.isInPipMode).toBe(false);
  expect(pip.enableAutoPipSwitch).not.toHaveBeenCalled();
  const listener = PIPListener();
  act(() => listener.onPictureInPictureStarted?.());
  expect(result.current.isInPipMode).toBe(true);
  act(() => listener.onPictureInPictureFailed?.());
  expect(result.current.isInPipMode).toBe(false);
});
