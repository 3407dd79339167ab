import { playback } from '../../playback/commands';
import { usePlayerStore } from '../../store/player-store';
import { PlayerControlButton, type PlayerControlButtonProps } from './PlayerControlButton';

/** Between the embedded and the full-screen player; the screen changes the size. */
export const FullscreenToggleButton = (button: PlayerControlButtonProps) => <PlayerControlButton {...button} />;
export const FullscreenToggleButtonWidget = FullscreenToggleButton;

interface Props extends PlayerControlButtonProps {
  /** Whose sound is switched on and off. */
  resourceId: string;
}

export function ToggleAudioButtonWidget({ resourceId, ...button }: Props) {
  const hasSound = usePlayerStore((state) => !state.muted);
  return <PlayerControlButton {...button} isActive={hasSound} onPress={() => void playback.toggleAudio(resourceId)} />;
}
