import { PlaybackSourceEnum } from '../../analytics';
import type { ResourceRecord } from '../../api';
import type { ContainerIdName, PlayAction, PlayerController, PressContext } from '../../navigation';
import { navigationSDK } from '../../navigation';
import { store } from '../../store';
import { setPlaybackSource } from './playback-source';

interface PlayRequest {
  resource: ResourceRecord;
  playerController: PlayerController;
  action: PlayAction;
  container?: ContainerIdName;
  context?: PressContext;
}

const SOURCES: Readonly<Partial<Record<PlayAction, PlaybackSourceEnum>>> = {
  'continue-watching': PlaybackSourceEnum.CONTINUE_WATCHING,
  'up-next': PlaybackSourceEnum.UPNEXT,
};
/** These follow the current playback and take its place. */
const FOLLOWING: readonly PlayAction[] = ['up-next', 'watch-trailer'];
const ACTIONS: readonly PlayAction[] = ['start-watching', 'continue-watching', 'play-again', ...FOLLOWING];

const play = (request: PlayRequest, replace: boolean) => {
  const { resource, playerController, action, container, context } = request;
  const source = SOURCES[action];
  if (source) setPlaybackSource(source);
  playerController.openPlayer(resource, action, replace, container, context);
};

/** What the viewer wants to see, while they're asked for the PIN. */
let pendingRequest: PlayRequest | undefined;

/** Plays what the viewer asked for before the PIN, in place of the PIN's screen. */
export const playPendingContent = (): void => {
  const request = pendingRequest;
  pendingRequest = undefined;
  if (request) play(request, true);
};
export const forgetPendingContent = (): void => {
  pendingRequest = undefined;
};

/** Plays a record, or asks for the parental PIN first. Unknown actions do nothing. */
export const validateAndPlayContent = (
  resource: ResourceRecord,
  playerController: PlayerController,
  action?: PlayAction,
  isPinRequired?: boolean,
  container?: ContainerIdName,
  context?: PressContext,
): void => {
  if (!action || !ACTIONS.includes(action)) return;
  const request = { resource, playerController, action, container, context };
  const isFollowing = FOLLOWING.includes(action);
  const mainProfile = store.getState().user.profiles.find(({ main }) => main);
  if (!isFollowing && mainProfile?.parentalControl && isPinRequired) {
    pendingRequest = request;
    navigationSDK.navigate('ParentalPin');
    return;
  }
  play(request, isFollowing);
};
