/*
 * Keeps the viewer's chosen audio and subtitle tracks as JSON under one storage key each, and
 * turns them back into language preferences for the native player's configuration.
 */
import type { NativePlayerConfig, TrackVariant } from '../../platform/player';
import { storage } from '../../platform/storage';
import { OFF_TEXT_TRACK } from './tracks';

export const STORAGE_KEY_TEXT_TRACK = 'player_text_track';
export const STORAGE_KEY_AUDIO_TRACK = 'player_audio_track';

/** Later playbacks begin with it. */
export const keepTrack = (key: string, track: TrackVariant): Promise<void> =>
  storage.setItem(key, JSON.stringify(track)).catch(() => undefined);

const parseTrack = (text: string): Partial<TrackVariant> | undefined => {
  try {
    const track: unknown = JSON.parse(text);
    // Text such as 'null' or '5' is valid JSON and doesn't throw, so anything but an object is
    // turned away here.
    return track && typeof track === 'object' ? track : undefined;
  } catch {
    return undefined;
  }
};

/** The viewer's last choices, kept as the track records that were chosen. */
export const getLanguagePreferences = async (
  turnOffSubtitleByDefault: boolean,
): Promise<Pick<NativePlayerConfig, 'preferredAudioLanguage' | 'preferredSubtitleLanguage'>> => {
  const audioText = await storage.getItem(STORAGE_KEY_AUDIO_TRACK);
  const subtitleText = await storage.getItem(STORAGE_KEY_TEXT_TRACK);
  const audio = audioText ? parseTrack(audioText) : undefined;
  if (audioText && !audio) return {}; // nothing of a damaged choice is trusted
  // A damaged subtitle choice only loses its language and falls through to the default below,
  // whereas damaged audio text has already ended the call with no preferences at all.
  const subtitleLanguage = subtitleText ? parseTrack(subtitleText)?.languageCode : undefined;
  // With nothing stored and turnOffSubtitleByDefault set, audio is undefined and the subtitle
  // language is 'OFF'.
  return {
    preferredAudioLanguage: audio && {
      languageCode: audio.languageCode ?? '',
      roles: audio.role,
      mimeType: audio.mimeType,
    },
    preferredSubtitleLanguage: subtitleLanguage || (turnOffSubtitleByDefault ? OFF_TEXT_TRACK.languageCode : undefined),
  };
};
