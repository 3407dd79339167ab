/*
 * Checks how the application starts: what it asks the services for and in which order, what it
 * shows when an answer is missing or wrong, what it keeps in the browser, and which notices come
 * first. A test arranges settings or failures through the services' control addresses, then opens
 * a page with `start` and looks at the page, the list of requests or the storage. The arranging
 * has to come first, because opening a page begins the start at once.
 */
import type { BrowserContext, Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { focuses, remote } from './remote';
import { provideStage } from './stage';
import { isUncovered } from './steps';
import { readStored, signIn } from './storage';

/**
 * One request as the services noted it; `notes` holds what they recorded beyond the plain
 * exchange.
 */
interface Asked {
  path: string;
  status: number;
  headers: Record<string, string>;
  notes: { sessionKeyHash?: string };
}

const stage = provideStage();

/**
 * Gives the requests in the order in which they came. With `/` it covers the whole start, which
 * the test of the order relies on.
 */
const asked = (path: string) => stage.control<Asked[]>(`requests?path=${path}`);
const set = (settings: object) => stage.control('settings', settings);
/**
 * An order names a path, in which `*` stands for a part that may vary, and either a status, with
 * or without a body, or `drop` for no answer at all.
 */
const fail = (order: object) => stage.control('fail', order);

/** Starts the application in a browser that knows the viewer already, or doesn't know anybody. */
async function start({
  context = undefined as BrowserContext | undefined,
  viewer = undefined as string | undefined,
} = {}) {
  // A context that is handed in keeps its storage, which is how a second start of the same browser
  // is made; without one the storage is empty.
  const browser = context ?? (await stage.blank()).context();
  if (viewer) await signIn(stage, browser, viewer);
  return stage.open({ context: browser });
}

/**
 * Compares the path alone, since the address also carries a query that names the device.
 */
const reaches = (page: Page, route: string) => page.waitForURL((url) => url.pathname === `/${route}`);
const shows = (page: Page, text: string) => page.getByText(text).waitFor();
/** The notice of a failed start may have gone by itself. */
const tryAgain = (page: Page) =>
  page
    .getByText(/^try again$/i)
    .click({ timeout: 1000 })
    .catch(() => undefined);

describe('a first start', () => {
  it('reads its configuration under a key of its own, and keeps no more than the choice of the environment', async () => {
    const page = await start();
    await reaches(page, 'LoginEmail');
    await isUncovered(page);
    const [configuration] = await asked('/config/launch');
    expect(configuration).toMatchObject({ status: 200, notes: { sessionKeyHash: expect.any(String) } });

    // Reads the stored entry afresh at each call, so the same check serves before and after the
    // reload.
    const environment = () => readStored(stage, page.context(), 'environmentKeychain', 'environment');
    const choice = { customerKey: 'wexa', name: 'WEXA - VANTEL Production' };
    // An equal object, not a similar one: any further field that was stored would fail here.
    expect(await environment()).toEqual(choice);
    await page.reload();
    await reaches(page, 'LoginEmail');
    expect(await environment()).toEqual(choice);
  });

  it('offers another try, under another key, when the answer was tampered with', async () => {
    await set({ brokenConfig: true });
    const page = await start();
    await shows(page, 'Oops!');
    // Must come before the next try, which would otherwise get the broken answer again.
    await set({ brokenConfig: false });
    await tryAgain(page);
    await reaches(page, 'LoginEmail');
    const [first, second] = await asked('/config/launch');
    // The hashes stand for the keys: equal ones would mean that the second try had used the first
    // key again.
    expect(first.notes.sessionKeyHash).not.toBe(second.notes.sessionKeyHash);
  });
});

describe('a start that fails', () => {
  // Also tells the cases apart below: the blocked place is the one with another text.
  const startError = 'Something went wrong';
  it.each([
    ['no configuration', () => fail({ path: '/config/launch/config', status: 200, body: { geo: {} } }), startError],
    ['no place', () => set({ geo: null }), startError],
    ['a refused platform token', () => fail({ path: '/oauth/token', status: 500 }), startError],
    ['a blocked place', () => set({ geoBlocked: true }), 'click here'],
  ])('ends at %s', async (_name, arrange, text) => {
    await arrange();
    const page = await start();
    await shows(page, text);
    await isUncovered(page);
    // A blocked place has to end the start before a platform token is asked for; in the other
    // cases that request may have been made.
    if (text !== startError) expect(await asked('/oauth')).toEqual([]);
    // in the edition's own letters, though a start may have failed before it came to them
    await page.waitForFunction(() => [...document.fonts].some(({ status }) => status === 'loaded'));
  });

  it.each(['getAccountProfile', 'getContact', 'getEntitlements'])(
    'ends when %s is not to be had',
    async (operation) => {
      // The `*` takes the place of the edition in the path, as in `/ums/wexa/refreshToken`.
      await fail({ path: `/ums/*/${operation}`, status: 500 });
      await shows(await start({ viewer: 'ana@example.com' }), startError);
    },
  );

  it.each([
    ['is down', { status: 503 }, startError],
    ["doesn't answer", { drop: true }, 'Please check your internet connection'],
  ])('keeps the session when subscriber management %s, and leaves it in peace', async (_name, failure, text) => {
    // The session is stored before the failure is set up and the page opened, so the start meets
    // the failure with a session to lose.
    const context = (await stage.blank()).context();
    await signIn(stage, context);
    await fail({ path: '/ums/*/refreshToken', ...failure });
    const page = await start({ context });
    await shows(page, text);
    // One request for the configuration means that the start had not begun again by itself when
    // the text appeared.
    expect(await asked('/config/launch')).toHaveLength(1);
    await isUncovered(page);
    // Lifts all ordered failures. It is a plain fetch because `control` sends GET or POST and this
    // takes DELETE.
    await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
    await tryAgain(page);
    // Home without a sign-in is the proof that the session was kept through the failure.
    await reaches(page, 'Home');
  });

  it.each([
    ['subscriber management', '/ums/*'],
    ['the configuration service', '/config/launch/*'],
  ])('is over by itself once %s is back, and opens what the address asks for', async (_name, path) => {
    const context = (await stage.blank()).context();
    await signIn(stage, context);
    await fail({ path, status: 503 });
    // Another page than Home, to show that the address is remembered across the failed start.
    const page = await stage.open({ context, path: '/MyHub' });
    await shows(page, startError);
    await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
    // Nothing is pressed here: the message has to go through the application's own new try.
    await page.getByText(startError).waitFor({ state: 'detached' });
    await isUncovered(page);
    await reaches(page, 'MyHub');
  });

  it('waits for the network and then goes on by itself', async () => {
    await fail({ path: '/config/*', drop: true });
    const page = await stage.blank();
    // Has to be added before the address is opened, hence a blank page. The script runs ahead of
    // the page's own, so its listener comes first, and `onLine` is already true when the
    // application hears of the event.
    await page.addInitScript(() => {
      const state = { onLine: false };
      Object.defineProperty(navigator, 'onLine', { get: () => state.onLine });
      addEventListener('online', () => {
        state.onLine = true;
      });
    });
    await page.goto(stage.application);
    await shows(page, 'Please check your internet connection');
    // The services answer again before the event is sent; the other way round, the new try could
    // still be dropped.
    await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
    await page.evaluate(() => dispatchEvent(new Event('online')));
    await reaches(page, 'LoginEmail');
  });
});

describe('a viewer who comes back', () => {
  it('finds the storefront, after everything that it needs', async () => {
    const page = await start({ viewer: 'ana@example.com' });
    await reaches(page, 'Home');
    // The catalog is the last step, so once it has been asked for the list holds all the others.
    await expect.poll(() => asked('/cp/catalog')).not.toEqual([]);
    const paths = (await asked('/')).map(({ path }) => path);
    // What doesn't need the other's answer is asked for beside it.
    for (const between of [['/oauth/token', '/cp/content/notification'], ['/ums/wexa/refreshToken']]) {
      const steps = ['/config/launch', ...between, '/cp/catalog'];
      const places = steps.map((step) => paths.findIndex((path) => path.startsWith(step)));
      // The places of the first requests must already be in rising order: [0, 2, 3, 6] passes, [0,
      // 3, 2, 6] doesn't. The sort needs its comparison, as without one 10 would come before 2.
      expect(places).toEqual([...places].sort((a, b) => a - b));
      // A step that was not asked for gives -1, which at the front of the list would still count
      // as sorted.
      expect(places).not.toContain(-1);
    }
  });

  it('signs in again when the service has ended the session', async () => {
    const context = (await stage.blank()).context();
    await signIn(stage, context);
    // The browser still holds its refresh token, which the services no longer know.
    await stage.control('reset', {}); // all sessions are forgotten
    const page = await start({ context });
    await reaches(page, 'LoginEmail');
    const stored = (service: string, key: string) => readStored(stage, context, service, key);
    // What is kept follows the page.
    await expect.poll(async () => (await stored('appKeychain', 'refresh')).refreshToken).toBeUndefined();
    await expect.poll(async () => (await stored('userKeychain', 'user')).selectedProfileId).toBeUndefined();
    // The choice of the environment belongs to the device and outlasts the viewer's session.
    expect((await stored('environmentKeychain', 'environment')).customerKey).toBe('wexa');
  });

  it("leaves nothing readable in the browser's storage", async () => {
    const page = await start({ viewer: 'ana@example.com' });
    await reaches(page, 'Home');
    const { refreshToken } = await readStored(stage, page.context(), 'appKeychain', 'refresh');
    // Collects local and session storage, cookies and all databases as one text, in which the
    // secrets are then searched for.
    const everything = await page.evaluate(async () => {
      // Turns a database request, which reports through events, into a promise.
      const read = <T>(request: IDBRequest<T>) =>
        new Promise<T>((resolve, reject) => {
          request.onsuccess = () => resolve(request.result);
          request.onerror = () => reject(request.error);
        });
      const texts = [JSON.stringify(localStorage), JSON.stringify(sessionStorage), document.cookie];
      // Bytes are read as text because JSON would show an `ArrayBuffer` as `{}` and hide what is
      // in it. Other objects are left out here, since the item itself is written beside them.
      const decode = (value: unknown) => {
        if (value instanceof ArrayBuffer || ArrayBuffer.isView(value))
          return new TextDecoder().decode(value as ArrayBuffer);
        return typeof value === 'object' ? undefined : value;
      };
      for (const { name = '' } of await indexedDB.databases()) {
        const database = await read(indexedDB.open(name));
        for (const store of database.objectStoreNames) {
          for (const item of await read(database.transaction(store).objectStore(store).getAll())) {
            texts.push(JSON.stringify([item, ...Object.values(item).map(decode)]));
          }
        }
      }
      return texts.join('\n');
    });
    expect(refreshToken).toMatch(/^refresh-/);
    // Shows that the text really holds what was stored; an empty one would pass the two checks
    // that follow.
    expect(everything).toContain('device.uniqueId');
    expect(everything).not.toContain(refreshToken);
    // The address of the configuration has to be unreadable too, not just the token.
    expect(everything).not.toContain(`${stage.services}/config`);
  });
});

describe('a notice at the start', () => {
  // Builds a notice with a title, a text and one button. Without a type the viewer may dismiss it
  // for good, with `blocking` it returns.
  const message = (id: string, type?: string) => ({
    id,
    lon: [{ lang: 'en', n: `Notice ${id}` }],
    lod: [{ lang: 'en', n: 'Read this first' }],
    ty: type,
    ntf_cta: [{ cta_act: 'ok', cta_txt: 'Go on' }],
  });

  it.each([
    ['once, when the viewer may dismiss it', undefined, false],
    ['every time, when it must be heeded', 'blocking', true],
  ])('shows %s', async (_name, type, again) => {
    await set({ systemMessages: [message('m1', type)] });
    const page = await start();
    await shows(page, 'Notice m1');
    // A second start with the same storage; the services still send the same notice.
    await page.reload();
    if (again) await shows(page, 'Notice m1');
    else await reaches(page, 'LoginEmail');
  });

  it('keeps the way on in view, however long the text', async () => {
    // 36 characters repeated 80 times make 2880, more than a screen holds.
    const text = [{ lang: 'en', n: 'Watching may stop for some minutes. '.repeat(80) }];
    // The long text has to follow the spread, or the short one of `message` would replace it.
    await set({ systemMessages: [{ ...message('m1'), lod: text }] });
    const page = await start();
    await shows(page, 'Notice m1');
    const { y, height } = (await page.getByText('Go on').boundingBox())!;
    // The lower edge of the button lies within the window, which is 917 high on the phone used
    // here.
    expect(y + height).toBeLessThan(page.viewportSize()!.height);

    const television = await stage.open({ device: 'tv' });
    await focuses(television, 'Go on');
    // The text is read when its lower edge is no longer below the button's upper edge. With the
    // button at 900, a text from 100 that is 1500 high ends at 1600 and isn't; moved up to -700 it
    // ends at 800 and is. An element without a box counts as not read.
    const isReadToItsEnd = async () => {
      const places = ['Watching may stop', 'Go on'].map((part) => television.getByText(part).boundingBox());
      const [read, button] = await Promise.all(places);
      return !!read && !!button && read.y + read.height <= button.y;
    };
    // Makes sure that the text is too long at first, without which the presses would prove
    // nothing.
    expect(await isReadToItsEnd()).toBe(false);
    // Each try presses Down once and then measures, so it goes on just as far as needed.
    await expect.poll(() => remote(television, 'Down').then(isReadToItsEnd)).toBe(true);
    // The presses moved the text and not the focus, so the button can still be pressed.
    await focuses(television, 'Go on');
  });

  it.each([
    ['lets a viewer past an update', false, 'Cancel', /\/LoginEmail/],
    ['leaves no way past an update that must be had', true, 'Exit App', 'about:blank'],
  ])('%s', async (_name, forceUpgrade, button, address) => {
    await set({ newestVersion: '9.0.0', config: { showUpgrade: true, forceUpgrade } });
    const page = await start();
    await shows(page, 'An app update is');
    // Matches the whole text, so a sentence that contains the word isn't pressed instead.
    await page.getByText(button, { exact: true }).click();
    await page.waitForURL(address);
  });

  it('comes after an update that the viewer declines', async () => {
    // Both are due at the same start, and even a blocking notice has to wait for the answer about
    // the update.
    await set({
      newestVersion: '9.0.0',
      config: { showUpgrade: true, forceUpgrade: false },
      systemMessages: [message('m1', 'blocking')],
    });
    const page = await start();
    await page.getByText('Cancel', { exact: true }).click();
    await shows(page, 'Notice m1');
  });

  it('offers an update at the first start and once a day', async () => {
    await set({ newestVersion: '9.0.0', config: { showUpgrade: true } });
    const context = (await stage.blank()).context();
    const firstStart = Date.now();
    // A new page in the same context shares the storage, and its clock is set before the
    // application loads.
    const startAfter = async (hours: number) => {
      const page = await context.newPage();
      await page.clock.setSystemTime(firstStart + hours * 3_600_000);
      await page.goto(stage.application);
      await isUncovered(page);
      // `isVisible` answers at once without waiting, so the page must be uncovered before it is
      // asked.
      return (await page.getByText('An app update is').isVisible()) ? 'update' : 'sign-in';
    };
    // The starts run one after another. At 23 hours less than a day has passed since the offer, so
    // the sign-in page comes; at 47 hours the day is over and the offer returns.
    expect([await startAfter(0), await startAfter(23), await startAfter(47)]).toEqual(['update', 'sign-in', 'update']);
  });
});
