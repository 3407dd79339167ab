import { playerContext } from '../context';
import { PlayerLocalEventsType } from '../events';

export const emitLocally = (event: PlayerLocalEventsType, ...payload: unknown[]): void =>
  playerContext.localEvents.emit(event, ...payload);

/** The answer ends the listening. */
export const onLocalEvent = (event: PlayerLocalEventsType, listener: () => void): (() => void) =>
  playerContext.localEvents.on(event, listener);

/** The viewer is active: the controls stay for another while. */
export const keepControls = (): void => emitLocally(PlayerLocalEventsType.ResetControlFadeTimer);
