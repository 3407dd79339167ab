import { PlaybackSourceEnum } from '../../analytics';
import type { ResourceRecord } from '../../api';
import type { ContainerIdName, PlayAction, PlayerController, PressContext } from '../../navigation';
import { startWithPin } from './parental-control';
import { setPlaybackSource } from './playback-source';

const SOURCES: Readonly<Partial<Record<PlayAction, PlaybackSourceEnum>>> = {
  'continue-watching': PlaybackSourceEnum.CONTINUE_WATCHING,
  'up-next': PlaybackSourceEnum.UPNEXT,
};
/** These follow the current playback and take its place. */
const FOLLOWING: readonly PlayAction[] = ['up-next', 'watch-trailer'];
const ACTIONS: readonly PlayAction[] = ['start-watching', 'continue-watching', 'play-again', ...FOLLOWING];

/**
 * Plays a record, or asks for the parental PIN first. `isPinRequired` asks whatever the rating. Unknown actions do
 * nothing.
 */
export const validateAndPlayContent = (
  resource: ResourceRecord,
  playerController: PlayerController,
  action?: PlayAction,
  isPinRequired?: boolean,
  container?: ContainerIdName,
  context?: PressContext,
): void => {
  if (!action || !ACTIONS.includes(action)) return;
  const start = (replace: boolean) => {
    const source = SOURCES[action];
    if (source) setPlaybackSource(source);
    playerController.openPlayer(resource, action, replace, container, context);
  };
  if (FOLLOWING.includes(action)) start(true);
  else startWithPin(resource, start, isPinRequired);
};
