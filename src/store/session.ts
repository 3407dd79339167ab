import { UserType } from '../types';
import { resetOnLogout } from './resets';
import { resetLoginSessionPersists } from './slices/persist-utils';
import { resetRefreshState, setRefreshToken } from './slices/refresh';
import { setAccessToken } from './slices/tokens';
import { resetUser, setUserType } from './slices/user';
import { store } from './store';

// Who is signed in is decided here and nowhere else: whoever holds the tokens of a session is.

interface HeldTokens {
  accessToken: string;
  refreshToken: string;
  /** Seconds. */
  expiresIn: number | string;
}

/** Counts beginnings and ends. */
let changes = 0;

/** Takes the new tokens of a session that goes on. */
export const keepSession = ({ accessToken, refreshToken, expiresIn }: HeldTokens): void => {
  store.dispatch(setAccessToken({ accessToken, accessTokenExpiresIn: expiresIn }));
  store.dispatch(setRefreshToken(refreshToken));
  store.dispatch(setUserType(UserType.Authenticated));
};

/** Signs a viewer in on this device, with nothing left of whoever was here before. */
export const beginSession = (tokens: HeldTokens): void => {
  changes += 1;
  store.dispatch(resetUser());
  store.dispatch(resetRefreshState());
  keepSession(tokens);
};

/**
 * Finds the session of an earlier start: answers its refresh token, if there's one. It may stand alone, where a page
 * was closed before it could store the rest.
 */
export const resumeSession = (): string | undefined => {
  const { refresh, user } = store.getState();
  if (refresh.refreshToken && user.userType === UserType.NotAuthenticated) {
    store.dispatch(setUserType(UserType.Authenticated));
  }
  return refresh.refreshToken;
};

/** Forgets the viewer and all that was theirs. */
export const forgetSession = (): void => {
  changes += 1;
  store.dispatch(resetLoginSessionPersists());
  resetOnLogout();
};

/** A sign-in that is still being checked signs nobody in any more. */
export const giveUpSignIn = (): void => {
  if (!isSignedIn()) changes += 1;
};

const isSignedIn = () => store.getState().user.userType === UserType.Authenticated;
const holdsToken = () => Boolean(store.getState().refresh.refreshToken);

/**
 * Remembers the session of this moment. The answer tells whether it still stands: a late reply may speak of a viewer
 * who has gone, and must not reach the next one.
 */
export const followSession = (): (() => boolean) => {
  const before = { changes, wasSignedIn: isSignedIn(), heldToken: holdsToken() };
  return () =>
    changes === before.changes && (!before.wasSignedIn || isSignedIn()) && (!before.heldToken || holdsToken());
};

/** Work that's done once for all who ask for it while it's under way in the same session. */
export const sharedInSession = <Args extends unknown[], Result>(work: (...args: Args) => Promise<Result>) => {
  let running: { result: Promise<Result>; isSameSession: () => boolean } | undefined;
  return (...args: Args): Promise<Result> => {
    if (running?.isSameSession()) return running.result;
    const isSameSession = followSession();
    const result = work(...args).finally(() => {
      if (running === started) running = undefined;
    });
    const started = { result, isSameSession };
    running = started;
    return result;
  };
};
