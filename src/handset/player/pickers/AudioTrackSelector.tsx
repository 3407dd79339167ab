/*
 * Lists the audio tracks of the current playback and switches to the chosen one. The store's
 * current track marks the selected row, and a choice is applied, reported to analytics and then
 * followed by onClose from ListSelector.
 */
import { useText } from '../../../localization';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import { usePlayerStore, usePlayerTrackSelection } from '../../../player';
import { ListSelector } from './ListSelector';
import { getTrackValue, mapTracksToOptions, type TrackOption } from './options';
import { PickerFrame } from './PickerFrame';

export function AudioTrackSelector({ onClose }: { onClose: () => void }) {
  const text = useText();
  const { audioTracks, setAudioTrack } = usePlayerTrackSelection({ persistSubtitlePreference: true });
  const currentTrack = usePlayerStore((state) => state.currentAudioTrack);
  const choose = ({ trackInfo, displayTitle }: TrackOption) => {
    // The result isn't awaited, so report and closing don't wait for the switch.
    void setAudioTrack(trackInfo);
    // Reports the name the viewer saw, else the track's own, else an empty string.
    segmentAnalyticsPlayerHelper().onPlaybackControl('audio_track', displayTitle || trackInfo.displayName || '');
  };
  return (
    <PickerFrame onClose={onClose}>
      <ListSelector
        headerTitile={text('player.audio')}
        listOptions={mapTracksToOptions(audioTracks, currentTrack, text('player.audioDescription'), text)}
        selectedValue={getTrackValue(currentTrack)}
        onOptionSelect={choose}
        onClose={onClose}
      />
    </PickerFrame>
  );
}
