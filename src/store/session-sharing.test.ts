import { beforeEach, expect, it, vi } from 'vitest';
import { beginSession, forgetSession, keepSession, resetRefreshState, shareSession, store } from '.';
import { doLogout } from './slices/user';
import { startAppListening } from './store';

const tokens = (name: string) => ({ accessToken: `access ${name}`, refreshToken: name, expiresIn: 60 });
const held = () => [store.getState().refresh.refreshToken, store.getState().tokens.accessToken];
const renewal = (former: string, name: string) => ({ former, ...tokens(name) });

const tell = vi.fn();
let hear: (message: object) => void;
vi.stubGlobal(
  'BroadcastChannel',
  class {
    postMessage = tell;
    addEventListener(_: string, listener: (event: { data: object }) => void) {
      hear = (data) => listener({ data });
    }
  },
);
shareSession();
vi.unstubAllGlobals();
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
  hear(renewal('first', 'theirs'));
  expect(held()).toEqual(['theirs', 'access theirs']);
  hear({ former: 'ours' });
  expect(held()).toEqual([undefined, undefined]);
  expect(tell).not.toHaveBeenCalled();
});

it("leaves another viewer's session alone", () => {
  hear(renewal('somebody', 'else'));
  hear({ former: 'somebody' });
  expect(held()).toEqual(['first', 'access first']);
});
