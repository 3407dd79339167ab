/*
 * Builds the lists of tracks a playback offers and the ones selected in it, putting an entry for
 * none before the subtitles and captions. The lists are read from the store once they are complete
 * there and from the player until then; this code doesn't write them to the store itself.
 */
import type { NativePlayer, TrackVariant } from '../../platform/player';
import { playerStore, type TrackRecord } from '../store/player-store';

/** The choice of no subtitles. */
export const OFF_TEXT_TRACK: TrackVariant = Object.freeze({
  languageCode: 'OFF',
  displayName: 'Off',
  mimeType: '',
  type: 'TEXT',
  bitRate: 0,
});
const OFF_CAPTION_ENTRY: TrackVariant = Object.freeze({
  ...OFF_TEXT_TRACK,
  displayName: 'OFF',
  type: 'CLOSED CAPTION',
});
/**
 * Stands for the current caption when none is on; it differs from the list's entry only in its
 * display name, 'Off' against 'OFF'.
 */
const NO_CAPTION: TrackVariant = Object.freeze({ ...OFF_CAPTION_ENTRY, displayName: 'Off' });

/** The first of all records that agree in a field. */
export const removeDuplicatesInObject = <Item extends object>(items: readonly Item[], field: keyof Item): Item[] => {
  // Values are compared as JSON text, in order: the codes en, en, ta keep the first and third
  // items. Items lacking the field count as equal, so only the first of them stays.
  const known = new Set<string>();
  return items.filter((item) => {
    const value = JSON.stringify(item[field]);
    const isNew = !known.has(value);
    known.add(value);
    return isNew;
  });
};

export async function getSelectedTextTrack(player: NativePlayer): Promise<TrackVariant> {
  const track = await player.getSelectedTrack('TEXT');
  // An empty object means no selection just as a missing track does.
  return track && Object.keys(track).length > 0 ? track : OFF_TEXT_TRACK;
}

export const handleInitialTrackSelection = (
  tracks: readonly TrackVariant[] | undefined,
  current: TrackVariant | undefined,
): TrackVariant | undefined => current ?? tracks?.[0];

/** What there is to hear and to read, and what of it is on. The lists of a playback are asked for until they're complete. */
export async function handleTrackAvailabilityChange(player: NativePlayer): Promise<TrackRecord> {
  const known = playerStore.getState();
  const { audioTracks, videoTracks, textTracks, closedCaptionTracks } = known;
  // Subtitles and captions need more than one entry, because the first is the choice of none. A
  // stream without captions therefore has a list of length 1 and is asked again on each call.
  if (audioTracks.length > 0 && videoTracks.length > 0 && textTracks.length > 1 && closedCaptionTracks.length > 1) {
    const { currentCCTrack, currentAudioTrack, currentTextTrack } = known;
    return {
      audioTracks,
      videoTracks,
      textTracks,
      closedCaptionTracks,
      currentCCTrack,
      currentAudioTrack,
      currentTextTrack,
    };
  }
  const texts = await player.getAvailableTrackVariants('TEXT');
  const captions = await player.getAvailableTrackVariants('CLOSED CAPTION');
  const caption = await player.getSelectedTrack('CLOSED CAPTION');
  return {
    textTracks: [OFF_TEXT_TRACK, ...removeDuplicatesInObject(texts, 'languageCode')],
    closedCaptionTracks: [OFF_CAPTION_ENTRY, ...captions],
    currentCCTrack: caption?.languageCode ? caption : NO_CAPTION,
    audioTracks: await player.getAvailableTrackVariants('AUDIO'),
    videoTracks: await player.getAvailableTrackVariants('VIDEO'),
    currentTextTrack: await getSelectedTextTrack(player),
    currentAudioTrack: await player.getSelectedTrack('AUDIO'),
  };
}
