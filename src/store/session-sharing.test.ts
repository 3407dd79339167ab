import { beforeEach, expect, it, vi } from 'vitest';

const { pages, tell } = vi.hoisted(() => ({ pages: {} as { hear: (message: object) => void }, tell: vi.fn() }));
vi.mock('../platform/open-pages', () => ({
  openPageChannel: (_: string, onMessage: (message: object) => void) => {
    pages.hear = onMessage;
    return { tell };
  },
}));

import { beginSession, forgetSession, keepSession, resetRefreshState, shareSession, store } from '.';
import { doLogout } from './slices/user';
import { startAppListening } from './store';

const tokens = (name: string) => ({ accessToken: `access ${name}`, refreshToken: name, expiresIn: 60 });
const held = () => [store.getState().refresh.refreshToken, store.getState().tokens.accessToken];
const renewal = (former: string, name: string) => ({ former, ...tokens(name) });

shareSession();
startAppListening({ actionCreator: doLogout, effect: forgetSession });

beforeEach(() => {
  store.dispatch(resetRefreshState());
  beginSession(tokens('first'));
  tell.mockClear();
});

it('tells the other pages what this one does', () => {
  keepSession(tokens('second'));
  forgetSession();
  expect(tell.mock.calls).toEqual([[renewal('first', 'second')], [{ former: 'second' }]]);
});

it('follows the other pages without an echo, also after both have renewed at the same time', () => {
  keepSession(tokens('ours'));
  tell.mockClear();
  pages.hear(renewal('first', 'theirs'));
  expect(held()).toEqual(['theirs', 'access theirs']);
  pages.hear({ former: 'ours' });
  expect(held()).toEqual([undefined, undefined]);
  expect(tell).not.toHaveBeenCalled();
});

it("leaves another viewer's session alone", () => {
  pages.hear(renewal('somebody', 'else'));
  pages.hear({ former: 'somebody' });
  expect(held()).toEqual(['first', 'access first']);
});
