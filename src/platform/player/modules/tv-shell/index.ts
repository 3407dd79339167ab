import type { ContextualAction, PlayerMetadata } from '../../../native';
import { playerByNumber } from '../../players';
import { dismissFilm, hideBar, showFilm, stopFilm, tell } from './film';
import { changeShell, shellState } from './state';

const DEFAULT_HEIGHT = 300;

/** Shows films on a television: the picture, and everything that the remote control does with it. */
export const playerWrapper = {
  play: async (playerId: number, isFullScreen: boolean, isLive = false) => {
    if (isFullScreen && shellState().playerId !== playerId) showFilm(playerId, isLive);
    await playerByNumber(playerId)?.play();
  },
  pause: async (playerId: number) => playerByNumber(playerId)?.pause(),
  stop: stopFilm,

  addContextualAction: async (action: ContextualAction) => changeShell({ action }),
  removeContextualAction: async () => changeShell({ action: undefined }),
  updatePlayerMetadata: async (metadata: PlayerMetadata) => changeShell({ metadata }),

  setCustomComponent: async (name: string, title: string, props: object, isOnlyOne: boolean, height: number) => {
    const others = shellState().tabs.filter((tab) => tab.name !== name || (!isOnlyOne && tab.title !== title));
    changeShell({ tabs: [...others, { name, title, props, height: height || DEFAULT_HEIGHT }] });
  },
  removeCustomComponent: async (name: string) =>
    changeShell({ tabs: shellState().tabs.filter((tab) => tab.name !== name) }),
  clearCustomComponents: async () => changeShell({ tabs: [] }),

  setRequiresLinearPlayback: async (hasReason: boolean, countsForFilm: boolean) =>
    changeShell({ isLinear: hasReason && countsForFilm }),
  showPlayerTransportBar: async (isBarAllowed: boolean) => {
    if (!isBarAllowed) hideBar();
    changeShell({ isBarAllowed });
  },
};

const MESSAGES: Record<string, (() => void) | undefined> = {
  // Said only of views that were there: whoever hears it offers nothing more at the end of the film.
  dismissOverlay: () => {
    const { overlays } = shellState();
    if (overlays.length === 0) return;
    for (const hide of overlays) hide();
    tell('dismissedOverlay');
  },
  dismissPlayer: () => void dismissFilm(),
};

/** How the application speaks to the shell. */
export const playerEventEmitter = {
  sendEventToNative: async (message: string) => MESSAGES[message]?.(),
};
