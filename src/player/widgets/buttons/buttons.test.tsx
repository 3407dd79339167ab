import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../../test/playing';
import { renderThemed } from '../../../../test/themed';
import type { ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import type { NativePlayer } from '../../../platform/player';
import { playback } from '../../playback/commands';
import type { PlayerStoreState } from '../../store/player-state';
import { playerStore } from '../../store/player-store';
import { GoToLiveButton, LiveRestartButton } from './live-buttons';
import { PlayerControlButton } from './PlayerControlButton';
import { SubtitlesButton, VideoQualityButton } from './picker-buttons';
import { RestartButton, RestartMethod } from './RestartButton';
import { PlayButton } from './transport-buttons';

const film = { id: 'film', contentType: 'movie', progressOffset: 7000 } as ResourceRecord;
const event = { id: 'event', contentType: 'liveevent' } as ResourceRecord;
let player: NativePlayer;
const change = vi.fn();

const now = (state: Partial<PlayerStoreState>) => act(() => playerStore.setState(state));
const press = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)));

beforeEach(() => {
  configurePlayer();
  playerStore.setState({ ...playerStore.getInitialState(), resource: film, playerControlsVisible: true }, true);
  player = fakePlayer();
  givePlayer(film, player);
  vi.spyOn(playback, 'changePlayingResource').mockImplementation(change);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.clearAllMocks();
});

it('lets touches through to the picture while the controls are hidden, and takes no keys', async () => {
  const onPress = vi.fn();
  renderThemed(
    <>
      <PlayerControlButton text="usual" onPress={() => onPress('usual')} />
      <PlayerControlButton text="always" onPress={() => onPress('always')} overrideOnPress />
    </>,
  );
  const touchesOf = (text: string) =>
    getComputedStyle(screen.getByText(text).closest('button') as Element).pointerEvents;
  expect([touchesOf('usual'), touchesOf('always')]).toEqual(['auto', 'auto']);
  now({ playerControlsVisible: false });
  expect([touchesOf('usual'), touchesOf('always')]).toEqual(['none', 'auto']);
  await press('usual');
  await press('always');
  expect(onPress.mock.calls).toEqual([['always']]);
});

it('plays what is paused or over, and pauses everything else', async () => {
  const onPlayPauseCallback = vi.fn();
  renderThemed(
    <PlayButton text="play" onPlayPauseCallback={onPlayPauseCallback} LoaderComponent={() => <p>loading</p>} />,
  );
  now({ playbackState: 'PAUSED' });
  await press('play');
  now({ playbackState: 'LOADED' });
  await press('play');
  now({ isPlaybackEnded: true });
  await press('play');
  expect(onPlayPauseCallback.mock.calls).toEqual([[true], [false], [true]]);
  expect(player.play).toHaveBeenCalledTimes(2);
  expect(player.pause).toHaveBeenCalledOnce();
  expect(screen.queryByText('loading')).toBeNull();
  now({ bufferingState: 'ACTIVE' });
  screen.getByText('loading');
});

it.each<[string, Partial<PlayerStoreState>, RestartMethod, object]>([
  [
    'from the beginning',
    { resource: { ...film, isPlaceUnknown: true } },
    'RESTART',
    { resource: { ...film, progressOffset: 0 } },
  ],
  [
    'from where the viewer is',
    { currentPosition: 42_000 },
    'FORCE_RESTART_WITH_CURRENT_PLAY_POSITION',
    { resource: { ...film, progressOffset: 42_000 } },
  ],
  [
    'as the record has it',
    { livePlaybackMode: 'RESTART' },
    'SEEK_BACK',
    { resource: film, livePlaybackMode: 'RESTART' },
  ],
  [
    'an event that is over',
    { resource: event, liveEventChannelClosed: true, livePlaybackMode: 'LIVE' },
    'RESTART',
    { resource: { ...event, progressOffset: 0 }, livePlaybackMode: 'CATCHUP' },
  ],
])('restarts %s', async (_, state, restartMethod, request) => {
  now(state);
  renderThemed(<RestartButton text="restart" restartMethod={restartMethod} />);
  await press('restart');
  expect(change).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ forceRestart: true, ...request }));
  expect(playerStore.getState()).toMatchObject({ playerControlsVisible: false, playerControlsDisabled: false });
});

it('restarts once for presses in quick succession, and leaves a restart of the caller to the caller', async () => {
  vi.useFakeTimers({ now: 1_000_000 });
  const onCustomRestart = vi.fn();
  renderThemed(
    <RestartButton text="restart" restartMethod={RestartMethod.CUSTOM_HANDLING} onCustomRestart={onCustomRestart} />,
  );
  for (const pause of [0, 499, 1]) {
    vi.advanceTimersByTime(pause);
    await press('restart');
  }
  expect(onCustomRestart).toHaveBeenCalledTimes(2);
  expect(change).not.toHaveBeenCalled();
});

it.each<[string, Partial<PlayerStoreState>, object]>([
  ['on air', {}, { livePlaybackMode: 'RESTART' }],
  ['over', { liveEventChannelClosed: true }, { livePlaybackMode: 'CATCHUP' }],
])('plays from its start what is %s', async (_, state, request) => {
  now({ resource: event, seekType: 'live-restart', ...state });
  renderThemed(<LiveRestartButton text="from start" />);
  await press('from start');
  expect(change).toHaveBeenCalledExactlyOnceWith({
    resource: { ...event, progressOffset: 0 },
    forceRestart: true,
    ...request,
  });
  expect(playerStore.getState().seekType).toBe(state.liveEventChannelClosed ? 'linear' : 'live-restart');
});

it('leads back to the live edge from behind it', async () => {
  renderThemed(<GoToLiveButton text="live" />);
  expect(screen.queryByText('live')).toBeNull();
  now({ enableLiveSeek: true });
  await press('live');
  expect(player.seekToLiveEdge).toHaveBeenCalledOnce();
});

const Picker = ({ onClose }: { onClose: () => void }) => (
  <button type="button" onClick={onClose}>
    choose
  </button>
);

it.each([
  ['goes on after a choice', 'STARTED', 1],
  ['stays paused after a choice when it was', 'PAUSED', 0],
] as const)('a film that waits for a picker %s', async (_, playbackState, calls) => {
  now({ playbackState });
  renderThemed(<VideoQualityButton text="quality" VideoQualitySelectorUI={Picker} />);
  expect(player.play).not.toHaveBeenCalled();
  await press('quality');
  expect(player.pause).toHaveBeenCalledTimes(calls);
  now({ playbackState: 'PAUSED' });
  await press('choose');
  expect(player.play).toHaveBeenCalledTimes(calls);
  // It still fades out.
  expect(screen.getByText('choose').closest('[inert]')).not.toBeNull();
});

it('a film stays paused after a choice when the player has not yet said that it was', async () => {
  now({ playbackState: 'STARTED' });
  renderThemed(
    <>
      <PlayButton text="play" />
      <VideoQualityButton text="quality" VideoQualitySelectorUI={Picker} />
    </>,
  );
  await press('play');
  await press('quality');
  await press('choose');
  expect(player.play).not.toHaveBeenCalled();
});

it('offers subtitles where there are some, on the one that the player shows', async () => {
  const track = (languageCode: string) =>
    ({ languageCode, displayName: languageCode, mimeType: '', type: 'TEXT', bitRate: 0 }) as const;
  player = fakePlayer({ getSelectedTrack: track('fr') });
  givePlayer(film, player);
  now({ textTracks: [track('OFF')] });
  renderThemed(<SubtitlesButton text="subtitles" SubtitleSelectorUI={Picker} />);
  expect(screen.queryByText('subtitles')).toBeNull();
  now({ textTracks: [track('OFF'), track('fr')] });
  await press('subtitles');
  expect(playerStore.getState().currentTextTrack?.languageCode).toBe('fr');
  screen.getByText('choose');
});

it('has no choice of quality on iOS', () => {
  vi.spyOn(device, 'system', 'get').mockReturnValue('ios');
  renderThemed(<VideoQualityButton text="quality" />);
  expect(screen.queryByText('quality')).toBeNull();
});
