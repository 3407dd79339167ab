import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { useLocalizedTexts } from '../../../components';
import { SEEK_STEP_SECONDS } from '../../../types';
import { useCurrentPlayer } from '../../playback/use-current-player';
import { useForwardRewind } from '../../playback/use-forward-rewind';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { sendOff } from '../send-off';
import { PlayerControlButton, type PlayerControlButtonProps, PlayerControlButtonWrapper } from './PlayerControlButton';

/** `onToggled` hears true when the film goes on and false when it pauses. */
export function usePlayPause(onToggled?: (isResumed: boolean) => void): () => void {
  const player = useCurrentPlayer();
  return () => {
    const { playbackState, isPlaybackEnded } = playerStore.getState();
    const isResumed = playbackState === 'PAUSED' || isPlaybackEnded; // after the end it plays once more
    sendOff(isResumed ? player?.play() : player?.pause());
    // The player's own report comes later, and a picker that opens before it would let the film go on.
    if (player && !isResumed) playerStore.setState({ playbackState: 'PAUSED' });
    onToggled?.(isResumed);
  };
}

interface PlayButtonProps extends PlayerControlButtonProps {
  /** Stands in the button's place while the film is loading. */
  LoaderComponent?: ComponentType<{ size: number }>;
  onPlayPauseCallback?: (isResumed: boolean) => void;
}

export function PlayButton({ LoaderComponent, onPlayPauseCallback, onLayout, ...button }: PlayButtonProps) {
  const isPlaying = usePlayerStore((state) => state.playbackState === 'STARTED');
  const isBuffering = usePlayerStore((state) => state.bufferingState === 'ACTIVE');
  const toggle = usePlayPause(onPlayPauseCallback);
  const [width, setWidth] = useState(0);
  return (
    <View style={{ pointerEvents: isBuffering ? 'none' : 'auto' }}>
      <PlayerControlButtonWrapper
        {...button}
        hide={isBuffering}
        isActive={isPlaying}
        onPress={toggle}
        onLayout={(event) => {
          setWidth(event.nativeEvent.layout.width);
          onLayout?.(event);
        }}
      />
      {isBuffering && LoaderComponent && <LoaderComponent size={width} />}
    </View>
  );
}

interface StepButtonProps extends PlayerControlButtonProps {
  seekIntervalInSeconds?: number;
}

export function ForwardButton({ seekIntervalInSeconds = SEEK_STEP_SECONDS.touch, ...button }: StepButtonProps) {
  const { getString } = useLocalizedTexts();
  const { handleForward } = useForwardRewind(seekIntervalInSeconds);
  const name = getString('names', 'forwardSeconds').replace('{0}', String(seekIntervalInSeconds));
  return button.disabled ? null : <PlayerControlButton accessibilityLabel={name} {...button} onPress={handleForward} />;
}

export function RewindButton({ seekIntervalInSeconds = SEEK_STEP_SECONDS.touch, ...button }: StepButtonProps) {
  const { getString } = useLocalizedTexts();
  const { handleRewind } = useForwardRewind(seekIntervalInSeconds);
  const name = getString('names', 'backSeconds').replace('{0}', String(seekIntervalInSeconds));
  return button.disabled ? null : <PlayerControlButton accessibilityLabel={name} {...button} onPress={handleRewind} />;
}

export const BackButton = (button: PlayerControlButtonProps) => <PlayerControlButton {...button} />;

export function PlayerLockButton(button: PlayerControlButtonProps) {
  const toggle = usePlayerStore((state) => state.togglePlayerControlLockState);
  return <PlayerControlButton {...button} onPress={toggle} />;
}
