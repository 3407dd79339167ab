import { useCallback } from 'react';
import type { TrackVariant } from '../../platform/player';
import { storage } from '../../platform/storage';
import { useCurrentPlayer } from '../playback/use-current-player';
import { usePlayerStore } from '../store/player-store';
import { getSelectedTextTrack, OFF_TEXT_TRACK } from './tracks';

/** Later playbacks begin with what is kept here. */
export const STORAGE_KEY_TEXT_TRACK = 'player_text_track';
export const STORAGE_KEY_AUDIO_TRACK = 'player_audio_track';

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
      const isOff = track.languageCode === OFF_TEXT_TRACK.languageCode;
      await player?.setPreferredTrackVariant(kind, isOff ? undefined : track);
    },
    [player],
  );
  const keep = useCallback(
    async (key: string, track: TrackVariant) => {
      if (persistSubtitlePreference) await storage.setItem(key, JSON.stringify(track)).catch(() => undefined);
    },
    [persistSubtitlePreference],
  );

  const setSubtitleTrack = useCallback(
    async (track: TrackVariant) => {
      updateTextTrack(track);
      await selectTrackVariant(track, 'TEXT');
      await keep(STORAGE_KEY_TEXT_TRACK, track);
    },
    [updateTextTrack, selectTrackVariant, keep],
  );
  const setAudioTrack = useCallback(
    async (track: TrackVariant) => {
      updateAudioTrack(track);
      await selectTrackVariant(track, 'AUDIO');
      await keep(STORAGE_KEY_AUDIO_TRACK, track);
    },
    [updateAudioTrack, selectTrackVariant, keep],
  );

  const updateSelectedTextTrackFromPlayer = useCallback(async () => {
    updateTextTrack(player ? await getSelectedTextTrack(player) : OFF_TEXT_TRACK);
  }, [player, updateTextTrack]);
  const updateSelectedAudioTrackFromPlayer = useCallback(async () => {
    const track = await player?.getSelectedTrack('AUDIO');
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
