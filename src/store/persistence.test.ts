/*
 * Runs the persistence of the store from one application start to the next, with storages that the
 * tests fill, break or hold up. Each start loads the modules anew, so that store, known tokens and
 * registered parts begin empty, while the browser's storages carry over within a test. A test then
 * dispatches actions or changes the storages as another page would, and waits for the asynchronous
 * reading and writing to show. Several starts in one test stand for restarts or for other pages.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import '.'; // every start below loads the room anew, which is slow only the first time

/** A new start of the application over what the last one has stored. */
const start = async (storages?: { secure?: Record<string, string>; plain?: Record<string, string> }) => {
  vi.resetModules();
  const { secureStorage } = await import('../platform/secure-storage');
  const { storage } = await import('../platform/storage');
  for (const [name, text] of Object.entries(storages?.secure ?? {})) {
    // The names have the form service/key, so 'userKeychain/user' becomes the item `user` of the
    // service `userKeychain`.
    const [service, key] = name.split('/');
    await secureStorage(service).setItem(key, text);
  }
  for (const [key, text] of Object.entries(storages?.plain ?? {})) await storage.setItem(key, text);
  // The storages have to be filled by now, since `startPersistence` begins to read as soon as it's
  // called.
  const room = await import('.');
  const initial = room.store.getState();
  const persistence = room.startPersistence();
  return { ...room, initial, persistence, secureStorage, storage };
};
type App = Awaited<ReturnType<typeof start>>;
/**
 * The flag turns true only after the writers have subscribed, so whatever is dispatched after this
 * wait gets stored.
 */
const restored = (app: App) => vi.waitFor(() => expect(app.persistence.isRestored()).toBe(true));
/**
 * Has the same field order as the text that the writer makes, which lets a test compare whole
 * texts.
 */
const wrap = (state: unknown, version = 1) => JSON.stringify({ version, state });

beforeEach(() => {
  // A session place such as "-2" left by one test would send the next one to `refresh-2` instead
  // of `refresh`.
  localStorage.clear();
  sessionStorage.clear();
});

describe('persistence', () => {
  it('brings back what was stored, and nothing that is not meant to last', async () => {
    const first = await start();
    await restored(first);
    const { store } = first;
    store.dispatch(first.setRefreshToken('r1'));
    store.dispatch(first.setUserType('AUTHENTICATED'));
    store.dispatch(first.setUserAccount({ email: 'a@b.c' }));
    store.dispatch(first.setSelectedProfile({ contactID: 'p1', firstName: 'Ann' }));
    store.dispatch(first.setEnvironment({ name: 'Test', appConfigEndpoint: 'http://config' }));
    store.dispatch(first.setCustomerKey('wexa'));
    store.dispatch(first.markFirstLaunchAsComplete());
    const secure: Record<string, string> = {};
    // Writing goes on after a dispatch has returned, so the items are read again until the last
    // change of each awaited part is there.
    await vi.waitFor(async () => {
      for (const name of ['appKeychain/refresh', 'userKeychain/user', 'environmentKeychain/environment']) {
        const [service, key] = name.split('/');
        secure[name] = (await first.secureStorage(service).getItem(key)) ?? '';
      }
      expect(secure['environmentKeychain/environment']).toContain('wexa');
      expect(secure['userKeychain/user']).toContain('p1');
    });
    // The account and the profiles are in the same slice, but only the fields named in the part's
    // shape are picked for storing.
    expect(secure['userKeychain/user']).not.toMatch(/Ann|a@b/);
    expect(JSON.stringify(localStorage)).not.toMatch(/r1|p1/);
    first.persistence.stop();

    expect(secure['environmentKeychain/environment']).not.toContain('http://config');
    // Earlier versions kept the whole record, and its address went out of date.
    secure['environmentKeychain/environment'] = wrap({ ...store.getState().environment });
    const second = await start({ secure });
    await restored(second);
    const state = second.store.getState();
    expect(state.refresh).toEqual({ refreshToken: 'r1' });
    expect(state.user).toEqual({ userType: 'AUTHENTICATED', profiles: [], selectedProfileId: 'p1' });
    // The address was in the stored record this time. The schema drops fields that it doesn't
    // name, so it's gone after reading too.
    expect(state.environment).toEqual({ name: 'Test', customerKey: 'wexa' });
    // This wasn't handed over in `secure`: it lies in the plain storage, which is still filled
    // from the first start.
    expect(state.persistUtils.isFirstLaunch).toBe(false);
  });

  // Each text fails at another step: the cut one in `JSON.parse`, "hello" and version 2 at the
  // comparison of versions, KING at the enum, and null when its fields are taken out. All of them
  // end as a part without fields, which is removed.
  it.each([
    ['a cut text', '{"version":1,"state":{"userTy'],
    ['another program’s record', '"hello"'],
    ['another version', wrap({ userType: 'AUTHENTICATED', selectedProfileId: 'p1' }, 2)],
    ['one wrong field among good ones', wrap({ userType: 'KING', selectedProfileId: 'p1' })],
    ['null', 'null'],
  ])('starts afresh over %s, and removes it', async (_what, text) => {
    const app = await start({
      secure: { 'userKeychain/user': text, 'appKeychain/refresh': wrap({ refreshToken: 'r' }) },
    });
    await restored(app);
    expect(app.store.getState().user).toEqual(app.initial.user);
    expect(app.store.getState().refresh.refreshToken).toBe('r');
    // Needs no further wait, because the removal is awaited before the restoring ends. The writer
    // sees no change in the slice and doesn't store it again.
    expect(await app.secureStorage('userKeychain').getItem('user')).toBeNull();
  });

  it('keeps the settings of a version that had one field less', async () => {
    const app = await start({
      secure: { 'userKeychain/user': wrap({ selectedProfileId: 'p1' }) },
      plain: {
        persistUtils: wrap({ allowedCellularDataUsageForPlayback: false }),
        systemMessages: wrap({ title: 't' }),
      },
    });
    await restored(app);
    const { persistUtils, systemMessages, user } = app.store.getState();
    // The missing `isFirstLaunch` doesn't spoil the record, as every field may be absent when
    // read; it keeps its start value.
    expect(persistUtils).toEqual({ ...app.initial.persistUtils, allowedCellularDataUsageForPlayback: false });
    expect(systemMessages).toEqual({ ...app.initial.systemMessages, title: 't' });
    expect(user).toEqual({ ...app.initial.user, selectedProfileId: 'p1' });
  });

  it('starts without storages that fail or stay silent', async () => {
    vi.useFakeTimers();
    try {
      const app = await start();
      app.persistence.stop();
      // The first reading fails at once and is caught. Later ones never settle, so only the time
      // limit can end them.
      vi.spyOn(app.storage, 'getItem')
        .mockRejectedValueOnce(new Error('blocked'))
        .mockReturnValue(new Promise(() => {}));
      const persistence = app.startPersistence();
      // The limit is five steps of 1000 ms: at 4900 ms the last step still runs, at 5100 ms it's
      // over. The parts are read side by side, so their limits don't add up.
      await vi.advanceTimersByTimeAsync(4900);
      expect(persistence.isRestored()).toBe(false);
      await vi.advanceTimersByTimeAsync(200);
      expect(persistence.isRestored()).toBe(true);
      expect(app.store.getState()).toEqual(app.initial);
    } finally {
      vi.useRealTimers();
    }
  });

  it('waits for a storage whose answer was held up while the page slept', async () => {
    vi.useFakeTimers();
    try {
      const app = await start();
      app.persistence.stop();
      let answer: (text: string) => void = () => {};
      // Both plain parts get this one answer. `systemMessages` takes nothing from it, since its
      // shape has no `isFirstLaunch`.
      vi.spyOn(app.storage, 'getItem').mockReturnValue(
        new Promise((resolve) => {
          answer = resolve;
        }),
      );
      const persistence = app.startPersistence();
      // Fires only the first of the five steps, which sets the next. A single timer for the whole
      // limit would run out here, and the answer would come too late.
      vi.runOnlyPendingTimers(); // what was due meanwhile comes first
      answer(wrap({ isFirstLaunch: false }));
      await vi.waitFor(() => expect(persistence.isRestored()).toBe(true));
      expect(app.store.getState().persistUtils.isFirstLaunch).toBe(false);
    } finally {
      vi.useRealTimers();
    }
  });

  it('prefers what was set since the start, and stores it', async () => {
    const app = await start({ secure: { 'appKeychain/refresh': wrap({ refreshToken: 'old' }) } });
    // The slice now differs from the one at the start, so the stored "old" is left out when the
    // fields are restored.
    app.store.dispatch(app.setRefreshToken('new'));
    await restored(app);
    expect(app.store.getState().refresh.refreshToken).toBe('new');
    // The writer compares with the state at the start here, and so stores "new" without another
    // dispatch.
    await vi.waitFor(async () =>
      expect(await app.secureStorage('appKeychain').getItem('refresh')).toBe(wrap({ refreshToken: 'new' })),
    );
  });

  it("keeps this page's session apart from another's", async () => {
    const app = await start({
      secure: {
        'appKeychain/refresh': wrap({ refreshToken: 'mine' }),
        'userKeychain/user': wrap({ userType: 'AUTHENTICATED', selectedProfileId: 'p1' }),
      },
    });
    await restored(app);
    const stored = async (service: string, key: string) => (await app.secureStorage(service).getItem(key)) ?? '';
    const session = () => Promise.all([stored('appKeychain', 'refresh'), stored('userKeychain', 'user')]);

    const theirs = [wrap({ refreshToken: 'theirs' }), wrap({ userType: 'AUTHENTICATED', selectedProfileId: 'p2' })];
    await app.secureStorage('appKeychain').setItem('refresh', theirs[0]);
    await app.secureStorage('userKeychain').setItem('user', theirs[1]);
    // Without a token of its own, the page finds "theirs", which it never had, in its place and
    // leaves both session items alone.
    app.forgetSession();
    // A write that must not happen can't be waited for, so a later change to another part marks
    // the time.
    app.store.dispatch(app.setCustomerKey('written later'));
    await vi.waitFor(async () => expect(await stored('environmentKeychain', 'environment')).toContain('written later'));
    expect(await session()).toEqual(theirs);

    // A session that begins now lies beside the other one, and this page finds it again.
    app.beginSession({ accessToken: 'a', refreshToken: 'mine again', expiresIn: 60 });
    // The search for a place waits for these profiles. The viewer stored in the first place is p2,
    // not p3, so that place is another account's and the free "-2" is taken.
    app.store.dispatch(app.setProfiles([{ contactID: 'p3' }]));
    app.store.dispatch(app.setSelectedProfile({ contactID: 'p3' }));
    await vi.waitFor(async () => expect(await stored('userKeychain', 'user-2')).toContain('p3'));
    expect(await session()).toEqual(theirs);
    const names = ['appKeychain/refresh', 'appKeychain/refresh-2', 'userKeychain/user', 'userKeychain/user-2'];
    const secure: Record<string, string> = {};
    for (const name of names) secure[name] = await stored(...(name.split('/') as [string, string]));
    const viewerAfterStart = async () => {
      const next = await start({ secure });
      await restored(next);
      const { refresh, user } = next.store.getState();
      return [refresh.refreshToken, user.selectedProfileId];
    };
    expect(await viewerAfterStart()).toEqual(['mine again', 'p3']);
    // The token in "-2" is one that this page has had, so this time its item is overwritten.
    app.forgetSession();
    await vi.waitFor(async () => expect(await stored('appKeychain', 'refresh-2')).not.toContain('mine'));
    // The page's memory of "-2" goes with this, and the next start looks in the first place, as a
    // new page does.
    sessionStorage.clear();
    expect(await viewerAfterStart()).toEqual(['theirs', 'p2']);

    // Another session of the same account takes the place of the first.
    app.beginSession({ accessToken: 'a', refreshToken: 'theirs again', expiresIn: 60 });
    // The stored viewer p2 is among these profiles, so the first place counts as the same
    // account's and is written over.
    app.store.dispatch(app.setProfiles([{ contactID: 'p1' }, { contactID: 'p2' }]));
    await vi.waitFor(async () => expect((await session())[0]).toContain('theirs again'));
  });

  it('keeps the whole slices that an initialiser names', async () => {
    const run = async () => {
      const app = await start();
      // The parts are collected when persistence starts, so it has to start again after `init` has
      // added the root part.
      app.persistence.stop();
      const counter = (count = { n: 0 }, action: { type: string }) =>
        action.type === 'add' ? { n: count.n + 1 } : count;
      app.StoreInitializer({ counter, other: counter }, app.storage, ['counter']).init();
      const persistence = app.startPersistence();
      await vi.waitFor(() => expect(persistence.isRestored()).toBe(true));
      app.store.dispatch({ type: 'add' });
      await vi.waitFor(async () => expect(await app.storage.getItem('root')).toContain('counter'));
      return app.store.getState();
    };
    expect(await run()).toMatchObject({ counter: { n: 1 }, other: { n: 1 } });
    // The second run takes up `counter` at 1 and adds one. `other` isn't named for storing and
    // counts from 0 again.
    expect(await run()).toMatchObject({ counter: { n: 2 }, other: { n: 1 } });
  });
});
