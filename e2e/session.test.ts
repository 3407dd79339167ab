import type { BrowserContext } from 'playwright-core';
import { expect, it } from 'vitest';
import { provideStage } from './stage';
import { enterCode, isUncovered, press, reaches, routeOf, shown, signInWithCode } from './steps';
import { readStored, signIn } from './storage';

const ANA = 'ana@example.com';
/** For what the application does by itself, after a pause or in the background. */
const PATIENCE = { timeout: 20_000 };

const stage = provideStage();

const asked = (path: string) => stage.control<{ query: Record<string, string> }[]>(`requests?path=${path}`);
const fail = (operation: string, failure: object) => stage.control('fail', { path: `/ums/*/${operation}`, ...failure });
const heal = () => fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
/** What the service says once it has ended a session. */
const ended = (reply: string) => ({
  body: { [reply]: { responseCode: '0', failureMessage: [{ errorCode: 'eV2124', errorMessage: 'It has ended' }] } },
});
const storedToken = async (context: BrowserContext) =>
  (await readStored(stage, context, 'appKeychain', 'refresh'))?.refreshToken;

it('knows a viewer who closed the page as soon as the code was accepted', async () => {
  const page = await stage.open();
  await fail('getAccountProfile', { delayMs: 20_000 });
  await enterCode(stage, page, ANA);
  await expect.poll(async () => (await asked('/ums/wexa/getAccountProfile')).length, PATIENCE).toBe(1);
  await expect.poll(() => storedToken(page.context()), PATIENCE).toBeTruthy();
  await page.close();
  await heal();
  await reaches(await stage.open({ context: page.context() }), 'Home');
});

it('keeps nothing of a session that the service ends during the start', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await fail('getAccountProfile', ended('GetAccountProfileResponseMessage'));
  await reaches(await stage.open({ context }), 'LoginEmail');
  await expect.poll(() => storedToken(context), PATIENCE).toBeUndefined();
});

it('repeats what failed at the sign-in, before anything personal is asked for', async () => {
  const page = await stage.open();
  await fail('getAccountProfile', { status: 500 });
  await signInWithCode(stage, page, ANA);
  await press(page, 'Ana');
  await reaches(page, 'Home');
  await heal();
  await expect.poll(async () => (await asked('/cp/catalog/user/content')).length, PATIENCE).toBeGreaterThan(0);
  for (const { query } of await asked('/cp/catalog/user/content')) expect(query.userId).toBe('account-ana');
});

it('keeps a viewer signed in when the answer to the renewal of the session gets lost', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  let renewals = 0;
  await context.route('**/refreshToken', async (route) => {
    renewals += 1;
    if (renewals > 1) return route.continue();
    await route.fetch(); // the service has renewed the session
    return route.abort();
  });
  await reaches(await stage.open({ context }), 'Home');
  expect(renewals).toBe(2);
  // The player has been told as well.
  await expect.poll(async () => (await asked('/player/register')).length, PATIENCE).toBe(1);
});

it.each([
  ['turns down', { status: 403, body: { message: 'Forbidden' } }],
  ['swallows', { drop: true }],
])('survives a renewal that something on the way %s, and leaves a way to the sign-in page', async (_, failure) => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await fail('refreshToken', failure);
  const page = await stage.open({ context });
  await shown(page, 'Sign Out').waitFor();
  await heal();
  await reaches(page, 'Home');

  await fail('refreshToken', failure);
  await page.reload();
  await press(page, 'Sign Out');
  await reaches(page, 'LoginEmail');
});

it('keeps a viewer signed in on several pages that start together, where a refresh token serves but once', async () => {
  await stage.control('settings', { refreshTokenReuseSeconds: 0 });
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  // All have read the same token by the time that the first one renews it.
  let waiting = 0;
  let goOn = () => {};
  const areReady = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  await context.route('**/launch/config*', async (route) => {
    waiting += 1;
    if (waiting === 3) goOn();
    await areReady;
    await route.continue();
  });
  const pages = await Promise.all([1, 2, 3].map(() => stage.open({ context })));
  for (const page of pages) await reaches(page, 'Home');
});

it('has one session for all open pages of a browser', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const first = await stage.open({ context });
  await reaches(first, 'Home');
  const second = await stage.open({ context });
  await reaches(second, 'Home'); // and has renewed the session
  await stage.control('settings', { clockOffsetMs: 3_700_000 });
  await first.bringToFront();
  await press(first, 'More');
  await expect.poll(async () => (await asked('/ums/wexa/refreshToken')).length, PATIENCE).toBeGreaterThan(2);
  await second.reload();
  await isUncovered(second); // the address has been there all the time
  expect(routeOf(first)).toBe('More');

  await press(first, 'Sign Out');
  await press(first, 'YES, SIGN out');
  await reaches(first, 'LoginEmail');
  await reaches(second, 'LoginEmail');
});

it('keeps two accounts apart that are signed in on two pages of a browser', async () => {
  const first = await stage.open();
  await reaches(first, 'LoginEmail');
  const second = await stage.open({ context: first.context() });
  await signInWithCode(stage, first, ANA);
  await stage.control('settings', { maxDevices: 6 });
  await second.bringToFront();
  await signInWithCode(stage, second, 'full@example.com');

  await press(second, 'Fay');
  await reaches(second, 'Home');
  await second.reload();
  await press(second, 'More');
  await shown(second, 'Fay').waitFor();
  await first.bringToFront();
  await first.reload();
  await press(first, 'More');
  await shown(first, 'Ana').waitFor();
});

it('leads to the sign-in page when the session ends during a change of profile', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path: '/More' });
  await shown(page, 'Ben').waitFor();
  await fail('getEntitlements', ended('GetEntitlementsResponseMessage'));
  await press(page, 'Ben');
  await reaches(page, 'LoginEmail');
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
  expect(routeOf(page)).toBe('LoginEmail');
});

it("opens the home page where a child's address asks for a tab that children don't have", async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path: '/More' });
  await press(page, 'Mia');
  await reaches(page, 'Home');
  const again = await stage.open({ context, path: '/Channels' });
  await reaches(again, 'Home');
  await shown(again, 'More').waitFor();
});
