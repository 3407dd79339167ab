/*
 * Checks how the application starts: which page an address opens, what lies behind it in the
 * history, what is loaded when, and whether viewers get in when their browser refuses storage.
 * Sessions and changes to the browser are put in place before the application loads, since they
 * have to be there for its first lines. Where order matters, a test catches a request as a Route,
 * looks at what has happened so far, and then lets it continue.
 */
import type { Page, Route } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { holdClock, passUntil } from './clock';
import { provideStage } from './stage';
import { isUncovered, signInWithCode } from './steps';
import { signIn } from './storage';

const stage = provideStage();

/**
 * A page of a viewer who has been here before, at the given address. That's there at once; the application follows it
 * from its first screen on.
 */
async function visit(path: string) {
  // The blank page is opened for its context. The session goes in there first, and the application
  // then starts in the same context and finds it.
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path });
  await isUncovered(page);
  return page;
}

/**
 * Stricter than the shared helper of this name: the query counts too, including the order of its
 * parameters.
 */
const reaches = (page: Page, route: string) => page.waitForURL((url) => url.pathname + url.search === route);
const device = 'device=phone';
const details = (id: string) => `/DetailsScreen?resourceId=${id}&resourceType=movie&${device}`;

describe('the address of a page', () => {
  it('opens that page, with the home page behind it', async () => {
    const page = await visit(details('wx-night-ferry'));
    await reaches(page, details('wx-night-ferry'));
    await page.goBack();
    await reaches(page, `/Home?${device}`);
    await page.goForward();
    await reaches(page, details('wx-night-ferry'));
    await page.reload();
    await isUncovered(page);
    await reaches(page, details('wx-night-ferry'));
    // Escape does what the browser's back button did above, and must still do so after a reload.
    await page.keyboard.press('Escape');
    await reaches(page, `/Home?${device}`);
  });

  it('leads to the home page when nothing is there', async () => {
    // The screen for codes can't be opened by its address alone. The viewer ends up at home, and
    // the e-mail address is gone from the page's address.
    const page = await visit('/SignInOtpCode?email=ana@example.com');
    await reaches(page, `/Home?${device}`);
    expect(page.url()).not.toContain('ana');
  });
});

describe('a session that ends while the application runs', () => {
  it('closes the pages of its viewer for good', async () => {
    const page = await visit(details('wx-night-ferry'));
    await reaches(page, details('wx-night-ferry'));
    await stage.control('reset', {}); // all sessions are forgotten
    await page.reload();
    await isUncovered(page);
    await reaches(page, `/LoginEmail?${device}`);
    // Tries to return to the closed page. The route must stay the same, whether the history has
    // nothing ahead or the application turns the viewer away.
    await page.goForward();
    await reaches(page, `/LoginEmail?${device}`);
    // Back leads out of the application: nothing is left behind this page.
    await page.goBack();
    await page.waitForURL('about:blank');
  });
});

it('asks for its configuration while its code is still on the way, and only once', async () => {
  const page = await stage.blank();
  // Resolving with the route and not answering it keeps the script waiting, so the application's
  // code can't have run yet.
  const code = new Promise<Route>((resolve) => void page.route('**/assets/index-*.js', resolve, { times: 1 }));
  // The load event can't come while the script is held, so waiting for it, as goto does by
  // default, would never end.
  await page.goto(stage.application, { waitUntil: 'commit' });
  const held = await code;
  const asked = () => stage.control<object[]>('requests?path=/config/launch');
  await expect.poll(asked).toHaveLength(1);
  await held.continue();
  await page.getByRole('textbox').first().waitFor();
  // Asked again once the first field is there: the running application must use the early answer
  // and not fetch its own.
  expect(await asked()).toHaveLength(1);
});

it('fetches the playback engine once there are films to choose from', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const asked = new Promise<Route>((resolve) => {
    void context.route('**/catalog/storefront/**', resolve, { times: 1 });
  });
  const page = await stage.open({ context });
  // Fetches every script the page has loaded so far and searches its text, so the check doesn't
  // depend on file names.
  const hasEngine = () =>
    page.evaluate(async () => {
      const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
      const texts = await Promise.all(scripts.map(async ({ name }) => (await fetch(name)).text()));
      return texts.some((text) => text.includes('ATTEMPTS_EXHAUSTED')); // one of the engine's own error names
    });
  const storefront = await asked;
  // The storefront's answer is still held here, so there are no films yet. Continuing it is what
  // must bring the engine in.
  expect(await hasEngine()).toBe(false);
  await storefront.continue();
  await expect.poll(hasEngine).toBe(true);
});

it.each([
  [
    'blocks cookies, and all storages with them',
    () => {
      // Used as a getter, it throws as soon as a storage is touched, before any method is called
      // on it. Like the other cases, it's sent to the browser as text and must not use anything
      // from outside its function.
      const refuse = () => {
        throw new DOMException('The operation is insecure', 'SecurityError');
      };
      for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get: refuse });
      IDBFactory.prototype.open = refuse;
      window.BroadcastChannel = refuse as never;
    },
  ],
  [
    'has no room left in its storages',
    () => {
      // Writing fails but reading still works. Both storages share this prototype, so one change
      // covers them.
      Storage.prototype.setItem = () => {
        throw new DOMException('The quota has been exceeded', 'QuotaExceededError');
      };
    },
  ],
  [
    'has a database that never answers',
    () => {
      // Nothing ever fires an event on this object, so the request neither succeeds nor fails.
      // Code that waits for either would wait forever.
      IDBFactory.prototype.open = () => new EventTarget() as IDBOpenDBRequest;
    },
  ],
])('lets viewers in whose browser %s', async (_what, spoil) => {
  const page = await stage.blank();
  // Held before the application loads, so that time in the page moves on through passUntil and the
  // test needn't sit through real waiting.
  await holdClock(page.context());
  await page.addInitScript(spoil);
  await page.goto(stage.application);
  await passUntil(page, () => page.getByPlaceholder('Email Address').isVisible());
  await signInWithCode(stage, page, 'ana@example.com');
});
