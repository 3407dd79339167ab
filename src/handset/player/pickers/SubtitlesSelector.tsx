/*
 * Lists the subtitle tracks, switches to the chosen one and reports what changed. Being off is a
 * track like the others, known by its language code, so turning subtitles on or off is worked out
 * by comparing the choice with the one before. The picker's place depends on device and window
 * shape.
 */
import { useRef } from 'react';
import { useWebsite } from '../../../application';
import { useTheme } from '../../../components';
import { useText } from '../../../localization';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import { usePlayerStore, usePlayerTrackSelection } from '../../../player';
import { isLinear, useCustomWindowDimensions } from '../../../utils';
import { ListSelector } from './ListSelector';
import { getTrackValue, mapTracksToOptions, type TrackOption } from './options';
import { PickerFrame } from './PickerFrame';

/**
 * Compared with a track's languageCode, not with its title.
 */
const OFF = 'OFF';

export function SubtitlesSelector({ onClose }: { onClose: () => void }) {
  const text = useText();
  const { textTracks, setSubtitleTrack } = usePlayerTrackSelection({ persistSubtitlePreference: true });
  const currentTrack = usePlayerStore((state) => state.currentTextTrack);
  const isOnChannel = usePlayerStore((state) => isLinear(state.resource));
  const website = useWebsite();
  const { selectDeviceType } = useTheme();
  const { width, height } = useCustomWindowDimensions();
  // Medium and large devices held upright; a square window counts as upright.
  const isCentered = selectDeviceType({ Medium: true, Large: true }, false) && height >= width;

  // Starts as the track at opening and then follows choices made here, not the store.
  const trackBefore = useRef(currentTrack);
  const choose = ({ trackInfo, displayTitle }: TrackOption) => {
    const reports = segmentAnalyticsPlayerHelper();
    if (trackInfo.languageCode === OFF) {
      reports.onClickSubtitlesOff();
    } else {
      // From off to English both reports go out; from English to French just the second. An
      // unknown earlier track doesn't count as off.
      if (trackBefore.current?.languageCode === OFF) reports.onClickSubtitlesOn();
      reports.onPlaybackControl('subtitle', displayTitle || trackInfo.displayName || '');
    }
    void setSubtitleTrack(trackInfo);
    // Comes after the comparison, which would otherwise see the new track on both sides.
    trackBefore.current = trackInfo;
  };
  // The hint with the website's address shows on a linear channel, provided a website is known.
  return (
    <PickerFrame isCentered={isCentered} onClose={onClose}>
      <ListSelector
        headerTitile={text('player.subtitles')}
        description={isOnChannel && website ? text('player.subtitle.description', [`${website}/subtitles`]) : undefined}
        listOptions={mapTracksToOptions(textTracks, currentTrack, '', text)}
        selectedValue={getTrackValue(currentTrack)}
        onOptionSelect={choose}
        onClose={onClose}
        backgroundColor={isCentered ? 'background6' : undefined}
      />
    </PickerFrame>
  );
}
