import { PlayerLocalEventsType } from '../events';
import { PlayerSDKInstance } from '../player-sdk';

export const emitLocally = (event: PlayerLocalEventsType, ...payload: unknown[]): void =>
  PlayerSDKInstance.getPlayerLocalEventEmitter().emit(event, ...payload);

/** The answer ends the listening. */
export const onLocalEvent = (event: PlayerLocalEventsType, listener: () => void): (() => void) =>
  PlayerSDKInstance.getPlayerLocalEventEmitter().on(event, listener);

/** The viewer is active: the controls stay for another while. */
export const keepControls = (): void => emitLocally(PlayerLocalEventsType.ResetControlFadeTimer);
