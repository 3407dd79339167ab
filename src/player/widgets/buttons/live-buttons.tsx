import { SeekType } from '../../enums';
import { playback } from '../../playback/commands';
import { useCurrentPlayer } from '../../playback/use-current-player';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { sendOff } from '../send-off';
import { PlayerControlButton, type PlayerControlButtonProps } from './PlayerControlButton';

/** Plays what is on air from its beginning. */
function watchFromStart() {
  const { resource, liveEventChannelClosed, updateSeekType } = playerStore.getState();
  if (!resource?.id) return;
  playback.changePlayingResource({
    resource: { ...resource, progressOffset: 0 },
    forceRestart: true,
    livePlaybackMode: liveEventChannelClosed ? 'CATCHUP' : 'RESTART',
  });
  if (liveEventChannelClosed) updateSeekType(SeekType.LINEAR);
}

interface Props extends PlayerControlButtonProps {
  hide?: boolean;
}

export const LiveRestartButton = ({ hide, ...button }: Props) =>
  hide ? null : <PlayerControlButton {...button} onPress={watchFromStart} />;

/** There only while the viewer is behind the live edge, be it for a pause. */
export function GoToLiveButton({
  hide = false,
  seekEnabled: _seekEnabled,
  ...button
}: Props & { seekEnabled?: boolean }) {
  const player = useCurrentPlayer();
  const isBehind = usePlayerStore((state) => state.enableLiveSeek);
  return !isBehind || hide ? null : (
    <PlayerControlButton
      {...button}
      onPress={() => {
        sendOff(player?.seekToLiveEdge());
        sendOff(player?.play());
      }}
    />
  );
}
