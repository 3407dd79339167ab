/*
 * Exercises the hooks for tracks, quality, the episode overlay and volume, together with the
 * building of the track lists, against a fake player. Each test starts from an empty localStorage,
 * a new player given for the same film and a store put back to its initial state. Assertions look
 * at three places: the calls the player received, the state the store or hook shows, and what
 * storage or the device volume holds afterwards.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import type { ResourceRecord } from '../../api';
import type { NativePlayer, TrackVariant } from '../../platform/player';
import { storage } from '../../platform/storage';
import { volume } from '../../platform/volume';
import { playerStore } from '../store/player-store';
import { handleTrackAvailabilityChange, OFF_TEXT_TRACK } from './tracks';
import { useHandleEpisodeOverlay } from './use-handle-episode-overlay';
import { usePlaybackQualitySelection } from './use-playback-quality-selection';
import { usePlayerTrackSelection } from './use-player-track-selection';
import { useVolumeControl } from './use-volume-control';

const film = { id: 'film' } as ResourceRecord;
/**
 * The display name falls back to the language code, which is why the expected lists below contain
 * plain 'ta' and 'en'.
 */
const track = (type: TrackVariant['type'], languageCode: string, displayName = languageCode): TrackVariant => ({
  type,
  languageCode,
  displayName,
  mimeType: '',
  bitRate: 0,
});
const [english, tamil] = [track('AUDIO', 'en'), track('AUDIO', 'ta')];
let player: NativePlayer;

beforeEach(() => {
  localStorage.clear();
  configurePlayer();
  player = fakePlayer();
  givePlayer(film, player);
  // The final true replaces the whole state instead of merging into it, so no tracks or overlay
  // flags survive from the test before.
  playerStore.setState({ ...playerStore.getInitialState(), resource: film }, true);
});

it('switches sound and subtitles, and remembers them only when asked to', async () => {
  const { result, rerender } = renderHook(usePlayerTrackSelection, { initialProps: {} });
  await act(() => result.current.setAudioTrack(tamil));
  expect(player.setPreferredTrackVariant).toHaveBeenLastCalledWith('AUDIO', tamil);
  expect(result.current.currentAudioTrack).toBe(tamil);
  // The default of persistSubtitlePreference is false: the player switches, but nothing is
  // written.
  expect(await storage.getItem('player_audio_track')).toBeNull();

  rerender({ persistSubtitlePreference: true });
  await act(() => result.current.setAudioTrack(english));
  await act(() => result.current.setSubtitleTrack(OFF_TEXT_TRACK));
  // The choice of none reaches the player as undefined, while storage keeps the whole OFF record,
  // so that it can be told from no choice at all.
  expect(player.setPreferredTrackVariant).toHaveBeenLastCalledWith('TEXT', undefined);
  expect(JSON.parse((await storage.getItem('player_audio_track')) ?? '')).toEqual(english);
  expect(JSON.parse((await storage.getItem('player_text_track')) ?? '')).toEqual(OFF_TEXT_TRACK);
});

it('offers a choice only where there is one, and shows what the player has on', async () => {
  const { result } = renderHook(() => usePlayerTrackSelection());
  expect(result.current.currentTextTrack).toEqual(OFF_TEXT_TRACK);
  // One entry is no choice: for subtitles it's the OFF record, for sound the only language.
  act(() => playerStore.setState({ textTracks: [OFF_TEXT_TRACK], audioTracks: [english] }));
  expect(result.current).toMatchObject({ showSubtitleButton: false, showAudioButton: false });
  act(() => playerStore.setState({ textTracks: [OFF_TEXT_TRACK, track('TEXT', 'en')], audioTracks: [english, tamil] }));
  expect(result.current).toMatchObject({ showSubtitleButton: true, showAudioButton: true });

  // The player now reports Tamil for both kinds, which the store learns only when the two update
  // functions are called.
  vi.mocked(player.getSelectedTrack).mockImplementation(async (kind) => track(kind, 'ta'));
  await act(() => result.current.updateSelectedTextTrackFromPlayer());
  await act(() => result.current.updateSelectedAudioTrackFromPlayer());
  expect(result.current.currentTextTrack.languageCode).toBe('ta');
  expect(result.current.currentAudioTrack?.languageCode).toBe('ta');
});

it('gives the player the highest bit rate first', () => {
  const { result } = renderHook(() => usePlaybackQualitySelection({ availableVideoQuality: [] }));
  // The bit rate is text and minValue is missing, so this covers both the conversion to a number
  // and the fallback to 0.
  const quality = { id: 'medium', maxValue: '2500000' } as never;
  act(() => result.current.onSelectQuality(quality));
  expect(player.setQualitySelection).toHaveBeenCalledWith(2_500_000, 0);
  expect(result.current.activeVideoQuality).toBe(quality);
});

it('lets the film wait while the list of episodes is open', () => {
  const { result } = renderHook(() => useHandleEpisodeOverlay());
  act(() => result.current.handleEpisodeOverlay({ showOverlay: true }));
  expect(player.pause).toHaveBeenCalledOnce();
  // The controls stay hidden on opening and on closing alike; only their being disabled follows
  // the overlay.
  const hidden = { playerControlsVisible: false };
  expect(playerStore.getState()).toMatchObject({ ...hidden, playerControlsDisabled: true, isEpisodeListVisible: true });
  act(() => result.current.handleEpisodeOverlay({ showOverlay: false }));
  expect(player.play).toHaveBeenCalledOnce();
  expect(playerStore.getState()).toMatchObject({
    ...hidden,
    playerControlsDisabled: false,
    isEpisodeListVisible: false,
  });
});

it('gives the device its volume back, unless nobody knows what it was', async () => {
  // 0.337 is 33.7 percent and is shown as 34. The rounded figure is also what is remembered, so
  // unmounting sets 0.34 and not 0.337.
  await volume.set(0.337);
  const first = renderHook(() => useVolumeControl());
  await waitFor(() => expect(first.result.current.volumeValue).toBe(34));
  act(() => first.result.current.updateVolume(80));
  expect(first.result.current.volumeValue).toBe(80);
  expect(await volume.get()).toBe(0.8);
  first.unmount();
  expect(await volume.get()).toBe(0.34);

  // One failed reading leaves nothing to remember: the hook shows 0, yet unmounting must not set
  // the device to 0, so 0.34 stays.
  vi.spyOn(volume, 'get').mockRejectedValueOnce(new Error('no volume'));
  const second = renderHook(() => useVolumeControl());
  await waitFor(() => expect(second.result.current.volumeValue).toBe(0));
  second.unmount();
  expect(await volume.get()).toBe(0.34);
});

it('lists each subtitle language once after the choice of none, and asks no more once the lists are complete', async () => {
  // The texts share the code 'en' twice and lose the second entry; the captions repeat it as well
  // but are expected to keep both.
  const texts = [track('TEXT', 'en', 'English'), track('TEXT', 'en', 'English (2)'), track('TEXT', 'ta')];
  const captions = [track('CLOSED CAPTION', 'en'), track('CLOSED CAPTION', 'en')];
  // An empty object as the selected track stands for nothing selected, so the OFF records are
  // expected as current.
  const player = fakePlayer({ getSelectedTrack: {} });
  vi.mocked(player.getAvailableTrackVariants).mockImplementation(async (kind) =>
    kind === 'TEXT' ? texts : kind === 'CLOSED CAPTION' ? captions : [track(kind, 'en')],
  );

  const tracks = await handleTrackAvailabilityChange(player);
  expect(tracks.textTracks.map(({ displayName }) => displayName)).toEqual(['Off', 'English', 'ta']);
  expect(tracks.closedCaptionTracks.map(({ displayName }) => displayName)).toEqual(['OFF', 'en', 'en']);
  expect(tracks.currentTextTrack).toEqual(OFF_TEXT_TRACK);
  expect(tracks.currentCCTrack).toEqual({ ...OFF_TEXT_TRACK, type: 'CLOSED CAPTION' });

  // The stored lists now hold three subtitle entries, three captions, one audio and one video
  // track, enough to count as complete.
  playerStore.getState().updateTracks(tracks);
  // Forgets the calls made so far but keeps the mocked answers, so the last assertion sees only
  // the second run.
  vi.mocked(player.getAvailableTrackVariants).mockClear();
  expect(await handleTrackAvailabilityChange(player)).toEqual(tracks);
  expect(player.getAvailableTrackVariants).not.toHaveBeenCalled();
});
