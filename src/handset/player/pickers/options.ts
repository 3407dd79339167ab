import type { useText } from '../../../localization';
import type { TrackVariant } from '../../../platform/player';

/** A row of a picker. */
export interface ListOption {
  displayTitle: string;
  /** Tells the rows of a list apart. */
  value: string;
}

export interface TrackOption extends ListOption {
  isSelected: boolean;
  trackInfo: TrackVariant;
}

type Track = TrackVariant | undefined;

/** Tracks with the same key are the same. */
export const getTrackValue = (track: Track): string => {
  if (!track) return '';
  const { languageCode, isoLanguageCode = '', role = [], mimeType, displayName } = track;
  return [languageCode, isoLanguageCode, role.join('-'), mimeType, displayName].join('-');
};

export const isTrackSelected = (track: Track, selected: Track): boolean =>
  getTrackValue(track) === getTrackValue(selected);

export const isDolbyTrack = (track: Track): boolean => !!track?.mimeType?.includes('audio/eac3');

/** The suffix marks tracks with a description of the picture; without it they look like all others. */
export const mapTracksToOptions = (
  tracks: readonly TrackVariant[],
  selected: Track,
  descriptionSuffix: string,
  text: ReturnType<typeof useText>,
): TrackOption[] =>
  tracks.map((track) => {
    const known = text(`player.language.${track.languageCode.toLowerCase()}`);
    const language = known || track.displayName || text('uiLibrary.on');
    const isDescribed = descriptionSuffix && track.role?.includes('DESCRIBES_VIDEO');
    const label = isDescribed ? `${language} - ${descriptionSuffix}` : language;
    return {
      displayTitle: isDolbyTrack(track) ? `${label} - ${text('player.dolby')}` : label,
      value: getTrackValue(track),
      isSelected: isTrackSelected(track, selected),
      trackInfo: track,
    };
  });
