import { moduleEvents, nativeModule, type Subscription } from '../../platform/native';
import { facade } from './facade';

/** The platform's bookmarks. The player keeps the place of a film itself; this only tells it where. */
export const bookmarkService = facade(
  'KsZorBookmarkService',
  ['initializeBookmarkService'],
  [
    'getBookmark',
    'getBookmarks',
    'getSeriesBookmarks',
    'getPlaylistBookmarks',
    'getBookmarkCount',
    'putBookmark',
    'deleteBookmark',
  ],
);

type TransitionHandler = (callbackID: string, details: Record<string, unknown>) => Promise<object | null | undefined>;
let transitions: Subscription | undefined;

/** Tells a player that moves on in its queue how to keep the place of the next item. */
export const queueBookmarkManager = {
  onBookmarkConfigRequired: (handler: TransitionHandler) => {
    const queue = nativeModule('KsZorBookmarksModule');
    if (!queue) return;
    transitions?.remove();
    transitions = moduleEvents('KsZorBookmarksModule').addListener(
      'onMediaItemTransition',
      async ({ callbackID, ...details }) => {
        try {
          const configuration = await handler(callbackID, details);
          await queue.completeTransitionConfiguration(callbackID, configuration ?? null, null);
        } catch (failure) {
          const { code, message } = (failure ?? {}) as { code?: number; message?: string };
          await queue.completeTransitionConfiguration(callbackID, null, {
            errorCode: code ?? -1,
            message: message ?? 'Unknown error from onItemTransition',
          });
        }
      },
    );
  },
  dispose: () => {
    transitions?.remove();
    transitions = undefined;
  },
};
