import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import { navigationSDK } from '../../navigation';
import { PlayerGlobalEventsType, playerStore, resetPlayerState } from '../../player';
import { setEpgData, setNowPlayingResource, store, useAppSelector } from '../../store';
import type { EpgChannel, ResourceRecord } from '../../types';
import { switchChannel } from './switch-channel';
import { usePersistentPlayer } from './use-persistent-player';

const HOUR_MS = 3_600_000;
const NOW = Date.parse('2027-03-01T19:30:00Z');

/** Programmes of an hour each, the first of which has run for half of it. */
const channelOf = (id: string) => {
  const programs = [0, 1].map((hour) => ({
    id: `${id}-${hour}`,
    channelId: id,
    contentType: 'airing',
    scheduledStartDate: new Date(NOW + (hour - 0.5) * HOUR_MS),
    scheduledEndDate: new Date(NOW + (hour + 0.5) * HOUR_MS - 1),
  })) as unknown as ResourceRecord[];
  return { id, programs } as unknown as EpgChannel;
};
const one = channelOf('one');
const two = channelOf('two');

let emitter: ReturnType<typeof configurePlayer>;
const requests = vi.fn();
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  resetPlayerState();
  playerStore.getState().updateChromeCast({ isCastSessionActive: false, hasOngoingCastPlayback: false });
  emitter = configurePlayer();
  requests.mockClear();
  emitter.on(PlayerGlobalEventsType.SetPlayerResource, requests);
  store.dispatch(setEpgData([one, two]));
  store.dispatch(setNowPlayingResource(one.programs[0]));
});
afterEach(async () => {
  cleanup();
  await vi.advanceTimersByTimeAsync(50); // a screen that goes ends its playback a moment later
  vi.useRealTimers();
});

/** The screen's hook with a navigator whose focus the test moves. */
function openScreen() {
  const listeners = new Map<string, Set<() => void>>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (name: string, run: () => void) => {
      const ofName = listeners.get(name) ?? new Set();
      listeners.set(name, ofName.add(run));
      return () => ofName.delete(run);
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
    </Provider>
  );
  const drawnActions: (string | undefined)[] = [];
  const useScreen = () => {
    const nowPlayingResource = useAppSelector(({ resources }) => resources.nowPlayingResource);
    const player = usePersistentPlayer({
      dispatch: store.dispatch,
      navigation: navigation as never,
      nowPlayingResource,
      isFocused,
      onVisit: vi.fn(),
    });
    drawnActions.push(player.playbackAction);
    return player;
  };
  const { result, rerender } = renderHook(useScreen, { wrapper });
  const dispose = vi.fn();
  result.current.playerRef.current = { disposePlayerAndState: dispose };
  const setFocus = (next: boolean) =>
    act(async () => {
      isFocused = next;
      for (const run of listeners.get(next ? 'focus' : 'blur') ?? []) run();
      rerender();
      await vi.advanceTimersByTimeAsync(50);
    });
  return { screen: result, dispose, setFocus, drawnActions };
}

const play = (resource: ResourceRecord, muted: boolean) =>
  act(async () => {
    givePlayer(resource, fakePlayer());
    playerStore.setState({ resource, playbackState: 'STARTED', muted });
  });
const isMuted = () => playerStore.getState().muted;

it('begins each visit without sound, and keeps what the viewer chooses during one', async () => {
  const { screen, dispose, setFocus, drawnActions } = openScreen();
  expect([screen.current.shouldShowPlayer, drawnActions[0], isMuted()]).toEqual([true, 'play-again', true]);
  await play(one.programs[0], true);
  await act(async () => playerStore.getState().updateIsMuted(false));
  expect(screen.current.getMutedOnStartForResourceChange()).toBe(false);

  // a programme's sheet lies over the screen for a while
  screen.current.markNavigatingToProgramDetails();
  await setFocus(false);
  expect(screen.current.shouldShowPlayer).toBe(true);
  await setFocus(true);
  expect(dispose).not.toHaveBeenCalled();
  expect([isMuted(), screen.current.getMutedOnStartForResourceChange()]).toEqual([false, false]);

  // another tab
  await setFocus(false);
  expect(dispose).toHaveBeenCalledTimes(1);
  expect([screen.current.shouldShowPlayer, store.getState().resources.nowPlayingResource]).toEqual([false, undefined]);
  await setFocus(true);
  expect([isMuted(), screen.current.getMutedOnStartForResourceChange()]).toEqual([true, true]);
});

it('ends when a link leads from a sheet to another page', async () => {
  const listen = vi.spyOn(navigationSDK.getNavigationRef(), 'addListener');
  const front = vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: 'ProgramDetails' });
  const { screen, setFocus } = openScreen();
  const change = () => act(async () => listen.mock.lastCall?.[1]({} as never));
  screen.current.markNavigatingToProgramDetails();
  await setFocus(false);
  await change();
  expect(screen.current.shouldShowPlayer).toBe(true);
  front.mockReturnValue({ name: 'Player' });
  await change();
  expect(screen.current.shouldShowPlayer).toBe(false);
  vi.restoreAllMocks();
});

it('goes on with what is on air when casting ends', async () => {
  const { screen } = openScreen();
  await act(async () => playerStore.getState().updateChromeCast({ hasOngoingCastPlayback: true }));
  expect(screen.current.shouldShowPlayer).toBe(false);
  vi.setSystemTime(NOW + HOUR_MS);
  await act(async () => emitter.emit(PlayerGlobalEventsType.CAST_PLAYBACK_DISCONNECTED));
  expect(requests).toHaveBeenCalledWith(
    expect.objectContaining({ resource: one.programs[1], forceRestart: true, livePlaybackMode: 'LIVE' }),
  );
  expect(store.getState().resources.nowPlayingResource).toBe(one.programs[1]);
});

it('leaves alone what plays on this device when casting ends, and the films of other screens', async () => {
  const { setFocus } = openScreen();
  emitter.emit(PlayerGlobalEventsType.CAST_PLAYBACK_DISCONNECTED);
  await setFocus(false);
  await act(async () => {
    playerStore.getState().updateChromeCast({ hasOngoingCastPlayback: true });
    store.dispatch(setNowPlayingResource({ id: 'film', contentType: 'movie' } as ResourceRecord));
  });
  emitter.emit(PlayerGlobalEventsType.CAST_PLAYBACK_DISCONNECTED);
  expect(requests).not.toHaveBeenCalled();
});

it('changes to what a channel shows at that moment, live', async () => {
  vi.setSystemTime(NOW + HOUR_MS);
  await switchChannel('two', false);
  expect(requests).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ resource: two.programs[1], mutedOnStart: false, livePlaybackMode: 'LIVE' }),
  );
  expect(store.getState().epg).toMatchObject({ selectedChannelId: 'two', currentLiveProgram: { id: 'two-1' } });
  vi.setSystemTime(NOW + 3 * HOUR_MS);
  await switchChannel('one', false); // nothing is on any more
  expect(store.getState().epg.selectedChannelId).toBe('two');
});

it('lets the last of two channels win on another display', async () => {
  // the first one takes longer to prepare
  const getChromeCastInitialUrlParameters = async ({ channelId }: ResourceRecord) => {
    await new Promise((done) => setTimeout(done, channelId === 'one' ? 1000 : 10));
    return {};
  };
  configurePlayer({ getChromeCastInitialUrlParameters });
  playerStore.getState().updateChromeCast({ isCastSessionActive: true, hasOngoingCastPlayback: true });
  const both = Promise.all([switchChannel('one', true), switchChannel('two', true)]);
  await vi.advanceTimersByTimeAsync(5000);
  await both;
  expect(store.getState().epg.selectedChannelId).toBe('two');
});
