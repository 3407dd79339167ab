import { useRef } from 'react';
import type { ResourceRecord } from '../../../api';
import { ResourceType } from '../../../types';
import { playback } from '../../playback/commands';
import { playerStore } from '../../store/player-store';
import { PlayerControlButton, type PlayerControlButtonProps } from './PlayerControlButton';

const PRESS_GUARD_MS = 500;

/** What a restart plays. */
export const RestartMethod = Object.freeze({
  /** The content from its beginning. */
  RESTART: 'RESTART',
  /** The content from the place that the viewer has reached. */
  FORCE_RESTART_WITH_CURRENT_PLAY_POSITION: 'FORCE_RESTART_WITH_CURRENT_PLAY_POSITION',
  /** The record as it is, with the resume position that it carries. */
  SEEK_BACK: 'SEEK_BACK',
  /** Nothing: the caller's `onCustomRestart` sees to it. */
  CUSTOM_HANDLING: 'CUSTOM_HANDLING',
} as const);
export type RestartMethod = (typeof RestartMethod)[keyof typeof RestartMethod];

function restart(method: RestartMethod | undefined): void {
  const state = playerStore.getState();
  const { resource, currentPosition, liveEventChannelClosed, livePlaybackMode, disablePlayerControlsToggle } = state;
  if (!resource) return;
  const places: Partial<Record<RestartMethod, Partial<ResourceRecord>>> = {
    [RestartMethod.RESTART]: { progressOffset: 0, isPlaceUnknown: undefined }, // the viewer's own choice
    [RestartMethod.FORCE_RESTART_WITH_CURRENT_PLAY_POSITION]: { progressOffset: currentPosition || 0 },
  };
  const isOver = resource.contentType === ResourceType.LiveEvent && liveEventChannelClosed;
  playback.changePlayingResource({
    resource: { ...resource, ...(method && places[method]) },
    forceRestart: true,
    livePlaybackMode: isOver ? 'CATCHUP' : livePlaybackMode,
  });
  disablePlayerControlsToggle(false, false);
}

interface Props extends PlayerControlButtonProps {
  restartMethod?: RestartMethod;
  onCustomRestart?: () => void;
}

export function RestartButton({ restartMethod, onCustomRestart, ...button }: Props) {
  const acceptedAt = useRef(0);
  const press = () => {
    const now = Date.now();
    if (now - acceptedAt.current < PRESS_GUARD_MS) return;
    acceptedAt.current = now;
    if (restartMethod === RestartMethod.CUSTOM_HANDLING) onCustomRestart?.();
    else restart(restartMethod);
  };
  return <PlayerControlButton {...button} onPress={press} />;
}

/** Offers the speed of playback; the player has no choice of speeds yet. */
export const SpeedButton = (button: PlayerControlButtonProps) => <PlayerControlButton {...button} />;
