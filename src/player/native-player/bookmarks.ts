import { nativeEvents, nativeModule, requireNativeModule, type Subscription } from '../../platform/native';
import { facade } from './facade';

interface BookmarkModule {
  initializeBookmarkService(settings: { bookmarkServiceEndpoint?: string }): Promise<void>;
  getBookmark(...args: unknown[]): Promise<unknown>;
  getBookmarks(...args: unknown[]): Promise<unknown>;
  getSeriesBookmarks(...args: unknown[]): Promise<unknown>;
  getPlaylistBookmarks(...args: unknown[]): Promise<unknown>;
  getBookmarkCount(): Promise<unknown>;
  putBookmark(...args: unknown[]): Promise<void>;
  deleteBookmark(...args: unknown[]): Promise<void>;
}

/** The platform's bookmarks. The player keeps the place of a film itself; this only tells it where. */
export const bookmarkService = facade<BookmarkModule>(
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
interface TransitionError {
  errorCode: number;
  message: string;
}
interface QueueModule {
  completeTransitionConfiguration(
    callbackID: string,
    configuration: object | null,
    error: TransitionError | null,
  ): Promise<void>;
}
interface TransitionRequest extends Record<string, unknown> {
  callbackID: string;
}

const QUEUE_MODULE = 'KsZorBookmarksModule';
let transitions: Subscription | undefined;

/** Tells a player that moves on in its queue how to keep the place of the next item. */
export const queueBookmarkManager = {
  onBookmarkConfigRequired: (handler: TransitionHandler) => {
    if (!nativeModule(QUEUE_MODULE)) return;
    const queue = requireNativeModule<QueueModule>(QUEUE_MODULE);
    transitions?.remove();
    transitions = nativeEvents.addListener<TransitionRequest>(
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
