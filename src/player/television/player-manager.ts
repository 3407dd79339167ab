import { nativeModule } from '../../platform/native';

/** What the shell shows about the film. */
export interface PlayerMetadata {
  title?: string;
  contentId?: string;
  description?: string;
  artworkUrl?: string;
  rating?: string;
}

/** A button that the shell offers during a part of the film. */
export interface ContextualAction {
  title: string;
  /** Seconds. */
  startTime: number;
  endTime: number;
  /** The kind of marker that it skips. */
  type: string;
}

// Looked up once. Where the device has no shell, everything here does nothing.
const shell = nativeModule<Record<string, (...details: unknown[]) => unknown>>('NativePlayerWrapper');

/** Whether the shell took a call shows in its events, never here. */
const call = async (operation: string, ...details: unknown[]): Promise<void> => {
  try {
    await shell?.[operation](...details);
  } catch {
    // the caller's next step is due all the same
  }
};

/** The native shell that shows the picture on a television, with its own transport bar, tabs and buttons. */
export const playerManager = {
  play: (nativeId: number, isFullScreen: boolean, isLive = false) => call('play', nativeId, isFullScreen, isLive),
  pause: (nativeId: number) => call('pause', nativeId),
  stop: () => call('stop'),
  addContextualAction: (action: ContextualAction) => call('addContextualAction', action),
  removeContextualAction: () => call('removeContextualAction'),
  updatePlayerMetadata: (metadata: PlayerMetadata, nativeId: number) =>
    call('updatePlayerMetadata', metadata, nativeId),
  /** A tab of the information panel, drawn by the component of that name. */
  setCustomComponent: (name: string, title: string, props: object, flag = true, number?: number | null) =>
    call('setCustomComponent', name, title, props, flag, number ?? 0),
  clearCustomComponents: () => call('clearCustomComponents'),
  removeCustomComponent: (name: string) => call('removeCustomComponent', name),
  /** Seeking is refused when both are true. */
  setRequiresLinearPlayback: (first: boolean, second: boolean) => call('setRequiresLinearPlayback', first, second),
  showPlayerTransportBar: (isVisible: boolean) => call('showPlayerTransportBar', isVisible),
};
