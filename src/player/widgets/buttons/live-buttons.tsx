import { useCurrentPlayer } from '../../playback/use-current-player';
import { watchFromStart } from '../../playback/watch-from-start';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { sendOff } from '../send-off';
import { PlayerControlButton, type PlayerControlButtonProps } from './PlayerControlButton';

const restart = () => {
  const { resource, liveEventChannelClosed } = playerStore.getState();
  if (resource?.id) watchFromStart(resource, liveEventChannelClosed);
};

interface Props extends PlayerControlButtonProps {
  hide?: boolean;
}

export const LiveRestartButton = ({ hide, ...button }: Props) =>
  hide ? null : <PlayerControlButton {...button} onPress={restart} />;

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
