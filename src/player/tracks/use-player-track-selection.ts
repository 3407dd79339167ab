/*
 * Connects the track lists and selections in the store with the current player. A choice goes to
 * the store first, then to the player, and last to storage if the caller wants it kept. In the
 * other direction, the two update functions copy what the player has selected into the store.
 */
import { useCallback } from 'react';
import type { TrackVariant } from '../../platform/player';
import { useCurrentPlayer } from '../playback/use-current-player';
import { usePlayerStore } from '../store/player-store';
import { keepTrack, STORAGE_KEY_AUDIO_TRACK, STORAGE_KEY_TEXT_TRACK } from './kept-tracks';
import { getSelectedTextTrack, OFF_TEXT_TRACK } from './tracks';

/**
 * An empty object counts as unset too, so that the hook can show the choice of none in its place.
 */
const isSet = (track: TrackVariant | undefined): track is TrackVariant => !!track && Object.keys(track).length > 0;

/** Sound and subtitles of the current playback. */
export function usePlayerTrackSelection({ persistSubtitlePreference = false } = {}) {
  const textTracks = usePlayerStore((state) => state.textTracks);
  const audioTracks = usePlayerStore((state) => state.audioTracks);
  const currentTextTrack = usePlayerStore((state) => state.currentTextTrack);
  const currentAudioTrack = usePlayerStore((state) => state.currentAudioTrack);
  const updateTextTrack = usePlayerStore((state) => state.updateTextTrack);
  const updateAudioTrack = usePlayerStore((state) => state.updateAudioTrack);
  const player = useCurrentPlayer();

  const selectTrackVariant = useCallback(
    async (track: TrackVariant, kind: 'TEXT' | 'AUDIO') => {
      // The OFF record is no real track of the stream, so the player gets undefined instead, which
      // clears the preference.
      const isOff = track.languageCode === OFF_TEXT_TRACK.languageCode;
      await player?.setPreferredTrackVariant(kind, isOff ? undefined : track);
    },
    [player],
  );

  const setSubtitleTrack = useCallback(
    async (track: TrackVariant) => {
      // The store changes before the player answers, so the display follows at once. If the player
      // rejects, the error reaches the caller and the choice isn't kept.
      updateTextTrack(track);
      await selectTrackVariant(track, 'TEXT');
      if (persistSubtitlePreference) await keepTrack(STORAGE_KEY_TEXT_TRACK, track);
    },
    [updateTextTrack, selectTrackVariant, persistSubtitlePreference],
  );
  const setAudioTrack = useCallback(
    async (track: TrackVariant) => {
      updateAudioTrack(track);
      await selectTrackVariant(track, 'AUDIO');
      // The one flag governs sound as well as subtitles, despite its name.
      if (persistSubtitlePreference) await keepTrack(STORAGE_KEY_AUDIO_TRACK, track);
    },
    [updateAudioTrack, selectTrackVariant, persistSubtitlePreference],
  );

  const updateSelectedTextTrackFromPlayer = useCallback(async () => {
    // Without a player, subtitles fall back to the choice of none.
    updateTextTrack(player ? await getSelectedTextTrack(player) : OFF_TEXT_TRACK);
  }, [player, updateTextTrack]);
  const updateSelectedAudioTrackFromPlayer = useCallback(async () => {
    const track = await player?.getSelectedTrack('AUDIO');
    // Sound has no choice of none, so a missing answer leaves the store's audio track as it was.
    if (track) updateAudioTrack(track);
  }, [player, updateAudioTrack]);

  return {
    textTracks,
    audioTracks,
    // The first entry of the subtitles is the choice of none.
    showSubtitleButton: textTracks.length > 1,
    showAudioButton: audioTracks.length > 1,
    currentTextTrack: isSet(currentTextTrack) ? currentTextTrack : OFF_TEXT_TRACK,
    currentAudioTrack,
    selectTrackVariant,
    setSubtitleTrack,
    setAudioTrack,
    updateSelectedTextTrackFromPlayer,
    updateSelectedAudioTrackFromPlayer,
  };
}
