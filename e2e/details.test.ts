import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { holdClock, pass, passUntil } from './clock';
import { SIZES } from './harness';
import { provideStage } from './stage';
import { hold, press, reaches, rests, shown } from './steps';
import { signIn } from './storage';

/** How often a page that sells a pass looks whether the viewer has one. */
const CHECK_INTERVAL_MS = 10_000;

const stage = provideStage();

const within = <Value>(read: () => Promise<Value>) => expect.poll(read, { timeout: 20_000 });
const requests = (path: string) => stage.control<{ method: string }[]>(`requests?path=${path}`);

/** The page of a title as a link opens it. */
async function open(type: string, id: string, { device = 'phone', email = 'ana@example.com' } = {}) {
  const context = (await stage.blank(device as keyof typeof SIZES)).context();
  await signIn(stage, context, email);
  await holdClock(context);
  const path = `/DetailsScreen?resourceId=${id}&resourceType=${type}`;
  return stage.open({ context, device: device as keyof typeof SIZES, path });
}
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const card = (page: Page, name: string) => page.getByRole('link', { name, exact: true }).filter({ visible: true });

it('offers every season of a long series', async () => {
  const context = (await stage.blank()).context();
  await context.route('**/harbour-lights/seasons?*', async (route) => {
    const { header, data } = await (await route.fetch()).json();
    const seasons = Array.from({ length: 24 }, (_, index) => ({ ...data[0], id: `s${index + 1}`, snum: index + 1 }));
    await route.fulfill({ json: { header, data: seasons } });
  });
  await signIn(stage, context, 'ana@example.com');
  const path = '/DetailsScreen?resourceId=harbour-lights&resourceType=tvseries';
  const page = await stage.open({ context, path });
  await press(page, 'Season 1');
  const last = shown(page, 'Season 24');
  await rests(last);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 2000);
  await within(async () => (await last.boundingBox())?.y).toBeLessThan(SIZES.phone.height);
  await last.click();
  // Somebody prefers another one while the sheet still slides out.
  await button(page, 'Season 24').click();
  await press(page, 'Season 23');
  await button(page, 'Season 23').waitFor();
});

describe.each(['phone', 'tablet'])('on a %s', (device) => {
  it('goes on with a series where the viewer left it, and tells how far they have come', async () => {
    const page = await open('tvseries', 'tern-island', { device });
    await shown(page, 'Season 3, Episode 2').waitFor();
    await button(page, 'PLAY S3 E2').click();
    await reaches(page, 'Player');
    await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 60);
    await page.goBack();

    await button(page, 'Season 3').click();
    await press(page, 'Season 1');
    await shown(page, 'Season 1, Episode 1').waitFor();
    expect(await shown(page, 'Season 3, Episode 2').count()).toBe(0);
  });

  it('opens a similar title, and leads back to the first as it was left', async () => {
    const page = await open('movie', 'the-last-night-ferry', { device });
    await press(page, 'More Like This');
    const similar = card(page, 'Corridor C');
    await similar.waitFor({ state: 'attached' });
    const next = card(page, 'Ember Season');
    await next.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    await rests(similar);
    const before = await similar.boundingBox();
    await next.click();
    await page.waitForURL(/ember-season/);
    await shown(page, 'PLAY MOVIE').waitFor();
    await page.goBack();
    await page.waitForURL(/the-last-night-ferry/);
    await within(() => similar.boundingBox()).toEqual(before);
  });
});

it('stays where it was scrolled to while the first episodes come, and while another season or list takes their place', async () => {
  const page = await open('tvseries', 'tern-island');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true });
  const place = async () => (await tab('Extras').boundingBox())?.y;
  const scroll = async () => {
    await tab('Extras').evaluate((element) => element.scrollIntoView());
    await rests(tab('Extras'));
    return place();
  };
  const release = await hold(page, '**/content/series/*/episodes?*');
  await page.reload();
  const early = await scroll();
  release();
  await shown(page, 'Season 3, Episode 2').waitFor();
  expect(await place()).toBe(early);

  const before = await scroll();
  await stage.control('fail', { path: '/cp/content/series/*', delayMs: 1000 });
  await button(page, 'Season 3').click();
  await press(page, 'Season 1');
  await shown(page, 'Season 3, Episode 2').waitFor({ state: 'hidden' });
  expect(await place()).toBe(before);
  await shown(page, 'Season 1, Episode 1').waitFor();
  await tab('Extras').click();
  await shown(page, 'The Map Room').waitFor();
  expect(await place()).toBe(before);
});

describe('the list of a viewer', () => {
  const myList = (page: Page) => button(page, 'MY LIST').last();
  const isChosen = (page: Page) => myList(page).getAttribute('aria-pressed');
  /** Signs the viewer in on another device, which can then look up the list. */
  async function signInElsewhere() {
    const client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
    const { tokens, reply } = await client.signIn('ana@example.com');
    const viewer = await client.profileHeaders(tokens.accessToken, reply.contactID);
    return async () => {
      const { body } = await client.send('GET', '/cp/user/favorite/list', undefined, viewer);
      return (body.data as { itemId: string }[]).map(({ itemId }) => itemId);
    };
  }

  it('is the same on the page of a title, in the hub and in the service, however quickly it changes', async () => {
    const listOfService = await signInElsewhere();
    const page = await open('movie', 'paper-comets');
    await within(() => isChosen(page)).toBe('true');
    await stage.control('fail', { path: '/cp/user/favorite/*', delayMs: 1500 });
    for (let presses = 0; presses < 3; presses++) await myList(page).click();
    expect(await isChosen(page)).toBe('false');
    await within(listOfService).not.toContain('paper-comets');
    expect(await isChosen(page)).toBe('false');

    await page.goBack();
    await myList(page).waitFor({ state: 'hidden' });
    await shown(page, 'Continue Watching').first().waitFor();
    await page.getByRole('tab', { name: 'My List', exact: true }).click();
    await card(page, 'House of Neem').first().waitFor();
    expect(await card(page, 'Paper Comets').count()).toBe(0);
  });

  it('can be changed when the tokens are refused before their time', async () => {
    const page = await open('movie', 'ember-season');
    await button(page, 'PLAY MOVIE').waitFor();
    // a day has passed for the services alone
    await stage.control('settings', { clockOffsetMs: 86_400_000 });
    const listOfService = await signInElsewhere();
    await myList(page).click();
    await within(listOfService).toContain('ember-season');
    expect(await isChosen(page)).toBe('true');
  });

  it('stays as it was when the service refuses', async () => {
    const listOfService = await signInElsewhere();
    const page = await open('movie', 'ember-season');
    await button(page, 'PLAY MOVIE').waitFor();
    const refusal = { header: { code: 5, message: 'The list is full' } };
    await stage.control('fail', { path: '/cp/user/favorite/create', status: 200, body: refusal });
    await myList(page).click();
    await within(async () => (await requests('/cp/user/favorite/create')).length).toBe(1);
    await within(() => isChosen(page)).toBe('false');
    expect(await listOfService()).not.toContain('ember-season');
  });
});

it('notices a pass that is bought elsewhere, leads home, and looks no more once it was left', async () => {
  const page = await open('movie', 'nine-minutes-to-amber', { email: 'tom@example.com' });
  await button(page, 'GET YOUR PASS').click();
  const offer = 'Unlock the full Nine Minutes to Amber experience with a WEXA+ Event Pass';
  await page.getByRole('heading', { name: offer }).waitFor();
  expect(await page.title()).toBe(`${offer} – WEXA+`);
  await button(page, 'CHECK FOR PASS').click();
  const notice = page.getByRole('alert').filter({ hasText: 'couldn’t find a pass' });
  await notice.waitFor();
  const answer = await hold(page, '**/getEntitlements');
  await press(page, 'RETRY');
  await notice.waitFor({ state: 'detached' });
  answer();
  await notice.waitFor();
  await press(page, 'GO BACK');
  await stage.control('account/tom@example.com', { passes: ['premium'] });
  await passUntil(page, () => shown(page, 'EXPLORE').isVisible());
  await press(page, 'EXPLORE');
  await reaches(page, 'Home');
  const checks = (await requests('/ums/wexa/getEntitlements')).length;
  await pass(page, 3 * CHECK_INTERVAL_MS);
  expect(await requests('/ums/wexa/getEntitlements')).toHaveLength(checks);
});

it('says that a title isn’t there, and waits for one that can’t be had now', async () => {
  const page = await open('movie', 'no-such-film');
  await press(page, 'Go Back');
  await reaches(page, 'Home');
  await page.close();

  await stage.control('fail', { path: '/cp/content/urn/*', status: 503 });
  const waiting = await open('movie', 'ember-season');
  await passUntil(waiting, async () => (await requests('/cp/content/urn')).length > 1);
  expect(await waiting.getByTestId('shimmer').filter({ visible: true }).count()).toBeGreaterThan(0);
  await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
  await passUntil(waiting, () => button(waiting, 'PLAY MOVIE').isVisible());
});

it('keeps the hub’s places while the service fails, and says only then that there’s nothing', async () => {
  await stage.control('fail', { path: '/cp/catalog/user/content', status: 503 });
  const context = (await stage.blank()).context();
  await signIn(stage, context, 'tom@example.com');
  await holdClock(context);
  const page = await stage.open({ context, path: '/MyHub' });
  const nothing = shown(page, 'Nothing in your My List yet');
  await passUntil(page, async () => (await requests('/cp/catalog/user/content')).length > 2);
  expect(await nothing.count()).toBe(0);
  expect(await page.getByTestId('shimmer').filter({ visible: true }).count()).toBeGreaterThan(0);
  await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
  await passUntil(page, () => nothing.isVisible());

  expect(await shown(page, 'My Passes').count()).toBe(0);
  await stage.control('account/tom@example.com', { passes: ['premium'] });
  await page.getByRole('tab', { name: 'Home', exact: true }).last().click();
  await page.getByRole('tab', { name: 'My List', exact: true }).last().click();
  await press(page, 'My Passes');
  await card(page, 'By the Sea').last().waitFor();
});
