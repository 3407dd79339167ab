import { type ContextualAction, type NativeModules, nativeModule, type PlayerMetadata } from '../../platform/native';

type Shell = NativeModules['NativePlayerWrapper'];
// Looked up once. Where the device has no shell, everything here does nothing.
const shell = nativeModule('NativePlayerWrapper');

/** Whether the shell took a call shows in its events, never here. */
const call = async <Operation extends keyof Shell>(
  operation: Operation,
  ...details: Parameters<Shell[Operation]>
): Promise<void> => {
  try {
    await (shell?.[operation] as ((...all: unknown[]) => unknown) | undefined)?.(...details);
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
  setCustomComponent: (name: string, title: string, props: object, isOnlyOne = true, height?: number | null) =>
    call('setCustomComponent', name, title, props, isOnlyOne, height ?? 0),
  clearCustomComponents: () => call('clearCustomComponents'),
  removeCustomComponent: (name: string) => call('removeCustomComponent', name),
  /** Seeking is refused when both are true. */
  setRequiresLinearPlayback: (hasReason: boolean, countsForFilm: boolean) =>
    call('setRequiresLinearPlayback', hasReason, countsForFilm),
  showPlayerTransportBar: (isVisible: boolean) => call('showPlayerTransportBar', isVisible),
};
