/*
 * Puts the settings for platform, client and bookmarks into the one shared `playerSession`, which
 * also does the requests. The objects made here hold no state of their own, so what one is
 * configured with counts for all. The viewer's token takes a detour: an event with a number asks
 * the application, and `completeUserAuthTokenFetch` brings the answer back to the waiting promise.
 */
import { moduleEvents } from '../../native';
import type { ClientSettings, PlatformAsset, PlatformSettings, PlaybackAuthorization } from '../contract/authorization';
import { PlatformErrorCategory, PlatformErrorCodes } from '../contract/error-codes';
import type { PlatformErrorRecord } from '../contract/platform-error';
import { RefusedCall } from '../service/requests';
import { playerSession } from '../service/session';

const ANSWER_LIMIT_MS = 15_000;
/**
 * Category and code are joined into one number by their bits.
 */
const NO_VIEWER =
  PlatformErrorCategory.ERROR_CATEGORY_MASK_SECURITY | PlatformErrorCodes.PLATFORM_SERVICE_USER_ACCESS_TOKEN_FAILURE;

type Answer = (token: string | null, error?: PlatformErrorRecord | null) => void;
/**
 * Open questions by number; an entry goes when it's answered or its time is up.
 */
const questions = new Map<string, Answer>();
let asked = 0;

/** Asks the application for the viewer's token; it answers with `completeUserAuthTokenFetch`. */
const askViewerToken = () =>
  new Promise<string>((done, fail) => {
    const userAuthCallbackID = String(++asked);
    const refuse = (cause?: PlatformErrorRecord | null) =>
      fail(
        new RefusedCall({
          errorCode: NO_VIEWER,
          errorDescription: 'Nobody is signed in',
          internalError: cause ?? null,
        }),
      );
    // Without this limit a silent application would leave the request waiting forever.
    const limit = setTimeout(() => {
      questions.delete(userAuthCallbackID);
      refuse();
    }, ANSWER_LIMIT_MS);
    questions.set(userAuthCallbackID, (token, error) => {
      clearTimeout(limit);
      // An answer without a token counts as a refusal, with the application's error as the cause
      // if it gave one.
      if (token) done(token);
      else refuse(error);
    });
    // Emitted last, so that even an immediate answer finds its question in the map.
    moduleEvents('KsZorPlatformAuthorizer').emit('fetchUserAuthorizationToken', { userAuthCallbackID });
  });

export const platformAuthorizer = () => ({
  initWithConfig: async (settings: PlatformSettings) => {
    playerSession.platform = settings;
    playerSession.askViewerToken = askViewerToken;
  },
  dispose: async () => {
    // Only the settings go; `askViewerToken` stays in the session.
    playerSession.platform = undefined;
  },
  isConfigured: async () => Boolean(playerSession.platform),
  ensureAuthorization: async () => {
    await playerSession.platformToken();
  },
  completeUserAuthTokenFetch: async (id: string, token: string | null, error?: PlatformErrorRecord | null) => {
    const answer = questions.get(id);
    // Removed before the answer is passed on: a second answer, or one after the 15 seconds, finds
    // nothing and does nothing.
    questions.delete(id);
    answer?.(token, error);
  },
});

export const contentAuthorizer = () => ({
  initWithConfig: async (settings: ClientSettings) => {
    playerSession.client = settings;
  },
  dispose: async () => {
    playerSession.client = undefined;
  },
  isConfigured: async () => Boolean(playerSession.client),
  ensureClientRegistration: async () => {
    await playerSession.clientToken();
  },
  invalidateClientToken: async () => playerSession.forgetViewer(),
  authorizePlayback: async (asset: PlatformAsset, headers?: Record<string, string>) => {
    const { contentAuthEndpointURL = '', platformClient } = playerSession.client ?? {};
    // `platformClient` comes after the asset's fields and so wins over one of the same name there.
    const granted = await playerSession.post(contentAuthEndpointURL, { ...asset, platformClient }, true, headers);
    return granted as unknown as PlaybackAuthorization;
  },
});

export const bookmarkService = () => ({
  initializeBookmarkService: async ({ bookmarkServiceEndpoint }: { bookmarkServiceEndpoint?: string }) => {
    playerSession.bookmarkURL = bookmarkServiceEndpoint;
  },
});
