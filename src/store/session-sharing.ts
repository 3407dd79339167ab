import { openPageChannel, takeTurn } from '../platform/open-pages';
import { LogoutActionSource, type TokensState } from '../types';
import { findRenewedToken, whenStored } from './persistence';
import { followSession, keepSession } from './session';
import { setRefreshToken } from './slices/refresh';
import { doLogout } from './slices/user';
import { store } from './store';

interface SessionChange {
  /** The refresh token that serves no longer. It also names the session: other pages may be in another one. */
  former: string;
  /** Nothing once the session is over. */
  refreshToken?: string;
  accessToken?: string;
  expiresIn?: TokensState['accessTokenExpiresIn'];
}

const heldToken = () => store.getState().refresh.refreshToken;

let known: string | undefined;
/** All refresh tokens that the session has had here: two pages may renew it at the same time. */
const ownTokens = new Set<string>();
const remember = (refreshToken: string | undefined) => {
  known = refreshToken;
  if (refreshToken) ownTokens.add(refreshToken);
  else ownTokens.clear();
};

let isFollowing = false;
const follow = (change: () => void) => {
  isFollowing = true;
  change();
  isFollowing = false;
  remember(heldToken());
};

/**
 * Keeps the open pages of a browser in the same session. A page that doesn't hear of a renewal would come with a token
 * that has had its day, and the service would sign the viewer out.
 */
export const shareSession = (): void => {
  remember(heldToken());
  const pages = openPageChannel<SessionChange>('session', ({ former, refreshToken, accessToken, expiresIn }) => {
    if (!ownTokens.has(former)) return;
    follow(() => {
      if (refreshToken && accessToken && expiresIn) keepSession({ accessToken, refreshToken, expiresIn });
      else store.dispatch(doLogout({ source: LogoutActionSource.UserInitiated }));
    });
  });

  store.subscribe(() => {
    const refreshToken = heldToken();
    if (isFollowing || refreshToken === known) return; // what another page has told, all of them know
    const former = known;
    remember(refreshToken);
    if (!former) return;
    const { accessToken, accessTokenExpiresIn: expiresIn } = store.getState().tokens;
    pages.tell(refreshToken ? { former, refreshToken, accessToken, expiresIn } : { former });
  });
};

/**
 * Goes on with the token that another page has stored, and answers whether there's one. Its word may still be on its way,
 * and whoever was just starting has missed it.
 */
export const catchUpWithPages = async (): Promise<boolean> => {
  const isSameSession = followSession();
  const refreshToken = await findRenewedToken();
  if (!refreshToken || !heldToken() || !isSameSession()) return false;
  follow(() => store.dispatch(setRefreshToken(refreshToken)));
  return true;
};

/**
 * Waits until no other page renews the session, and catches up with them. The answer ends the turn, as soon as the next
 * page can find what this one holds by then.
 */
export const takeRenewalTurn = async (): Promise<() => void> => {
  const endTurn = await takeTurn('session');
  if (!endTurn) return () => undefined;
  await catchUpWithPages();
  return () => void whenStored().then(endTurn);
};
