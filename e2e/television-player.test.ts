import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { holdClock, pass, passUntil } from './clock';
import { SIZES } from './harness';
import { focuses, holdBanners, remote } from './remote';
import { provideStage } from './stage';
import { goTo, moving, reaches, rests, routeOf, shown } from './steps';
import { signIn } from './storage';

/** "8:40am - 9:10am" */
const PROGRAMME_TIMES = /\d[ap]m - \d/;

const FILM_SECONDS = 60;

const stage = provideStage();
let client: ReturnType<typeof createClient>;
let page: Page;
beforeAll(async () => {
  client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
});
beforeEach(async () => {
  await stage.control('settings', { filmSeconds: FILM_SECONDS });
  await holdBanners(stage);
});

/** Opens an address as a viewer who has left some titles before their end. */
async function open(system: string, path: string, places: Record<string, number> = {}) {
  const { tokens, reply } = await client.signIn('ana@example.com');
  const viewer = await client.profileHeaders(tokens.accessToken, reply.contactID);
  for (const [itemId, place] of Object.entries(places)) {
    await client.send('PUT', '/cp/user/bookmark/create', { itemId, offset: place * 1000 }, viewer);
  }
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context);
  await holdClock(context);
  page = await context.newPage();
  const address = new URL(path, stage.application);
  address.searchParams.set('device', 'tv');
  address.searchParams.set('system', system);
  await page.goto(address.href);
}
async function watch(system: string, id: string, type: string, place = 0) {
  await open(system, `/Player?resourceId=${id}&resourceType=${type}`, { [id]: place });
  expect(await moving(page)).toBeGreaterThanOrEqual(place);
}
/** Only a jump gets a film that far in this time. */
const SOONER_THAN_BY_PLAYING = { timeout: 10_000 };
const seconds = () => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
const isPast = (time: number) =>
  page.waitForFunction((from) => (document.querySelector('video')?.currentTime ?? 0) > from, time);
const begins = () =>
  page.waitForFunction(() => {
    const { currentTime = 0, paused } = document.querySelector('video') ?? {};
    return !paused && currentTime > 0 && currentTime < 40;
  });
const ends = async () => {
  await goTo(page, FILM_SECONDS - 1);
  await page.waitForFunction(() => document.querySelector('video')?.ended);
};
const titleOf = () => new URL(page.url()).searchParams.get('resourceId');
const isFocused = (text: string) =>
  page.waitForFunction((wanted) => {
    const { activeElement, body } = document; // the whole page while nothing has the focus
    return activeElement !== body && activeElement?.textContent?.includes(wanted);
  }, text);
const press = (...keys: string[]) => remote(page, keys.join(' '));
const bar = () => page.getByLabel('Transport bar');
/** Ten seconds with each press, as soon as the player knows where it is. */
async function wind(times: number) {
  await press('Up');
  await bar().waitFor();
  await press(...Array<string>(times).fill('Right'));
}
/** How long the focus stays on something until a film begins, by the clock of the page. */
const measureRest = () =>
  page.evaluateHandle(() => {
    let since = 0;
    addEventListener('focusin', () => {
      since = performance.now();
    });
    const untilFilm = new Promise<number>((tell) => {
      new MutationObserver((_, observer) => {
        if (!document.querySelector('video')) return;
        observer.disconnect();
        tell(performance.now() - since);
      }).observe(document.body, { childList: true, subtree: true });
    });
    return { untilFilm };
  });
const isGone = (text: string) => shown(page, text).waitFor({ state: 'detached' });

describe.each(['ios', 'android'])('on %s', (system) => {
  it('resumes a film, skips its intro, tells about it, and ends with suggestions', async () => {
    await watch(system, 'the-last-night-ferry', 'movie', 12);
    await isFocused('SKIP INTRO');
    await press('Enter');
    await expect.poll(seconds, SOONER_THAN_BY_PLAYING).toBeGreaterThanOrEqual(30);

    await press('Down');
    await isFocused('Info');
    await shown(page, 'The Last Night Ferry').waitFor();
    await press('Escape');
    await isGone('Info');
    expect(routeOf(page)).toBe('Player');

    await wind(3);
    await shown(page, 'Start Over').waitFor();
    await press('Escape');
    await reaches(page, 'Home');
    await expect.poll(() => page.locator('video').count()).toBe(0);
  });

  it('counts down to the next episode, and offers to repeat one when the viewer has said no', async () => {
    await watch(system, 'harbour-lights-s1e2', 'tvepisode', 1);
    await wind(6);
    await isFocused('NEXT EPISODE IN');
    await passUntil(page, async () => titleOf() === 'harbour-lights-s1e3');
    await begins();

    await goTo(page, FILM_SECONDS - 3);
    await isFocused('NEXT EPISODE IN');
    await press('Escape');
    await ends();
    await page.waitForFunction(() => document.activeElement?.matches('[role=button]:not([aria-label=Film])'));
    await press('Enter');
    await begins();
    expect(titleOf()).toBe('harbour-lights-s1e3');
  });

  it('changes the channel from the panel, and closes panel, bar and player in turn', async () => {
    await watch(system, 'wexa-one', 'livechannel');
    await press('Down');
    await shown(page, 'WEXA Two').waitFor();
    await press('Right', 'Right');
    await isFocused('WEXA Two');
    await page.getByText(PROGRAMME_TIMES).first().waitFor();
    await press('Down');
    await isFocused('m - ');
    await press('Enter');
    await page.waitForURL(() => !!titleOf()?.startsWith('wexa-two'));
    await moving(page);

    await press('Down');
    await isFocused('Info');
    await press('Escape');
    await focuses(page, 'Film');
    await press('Up', 'Escape');
    await bar().waitFor({ state: 'detached' });
    expect(routeOf(page)).toBe('Player');
    await press('Escape');
    await reaches(page, 'Home');
  });

  it('shows a film behind the title that has the focus, goes on when its page opens, and gives way to the player', async () => {
    await open(system, '/Home');
    await focuses(page, 'The Last Night Ferry');
    await remote(page, 'Left', 'Home');
    await remote(page, 'Down Down', 'Films');
    await remote(page, 'Enter', 'Signals from Nobody');
    const rest = await measureRest();
    await remote(page, 'Down Down', 'Nine Minutes to Amber');
    await isPast(1);
    expect(await rest.evaluate(({ untilFilm }) => untilFilm)).toBeGreaterThan(1500);

    const film = await page.locator('video').elementHandle();
    const place = await seconds();
    await press('Enter');
    await reaches(page, 'DetailsScreen');
    await isFocused('PLAY MOVIE');
    await isPast(place + 1);
    expect(await film?.evaluate((video: HTMLVideoElement) => video.isConnected && !video.paused)).toBe(true);
    await expect.poll(() => film?.boundingBox()).toEqual({ x: 0, y: 0, ...SIZES.tv }); // as its shade

    await press('Enter');
    await reaches(page, 'Player');
    await bar().waitFor();
    await isPast(1);
    // Only the film behind a page begins again at its end.
    expect(await page.evaluate(() => Array.from(document.querySelectorAll('video'), ({ loop }) => loop))).toEqual([
      false,
    ]);
    // Back would close the bar first.
    await passUntil(page, async () => !(await bar().isVisible()));
    await press('Escape');
    await reaches(page, 'DetailsScreen');
    await isFocused('PLAY MOVIE');
  });
});

it('keeps the next episode back while the viewer is choosing in the panel', async () => {
  await watch('ios', 'harbour-lights-s1e2', 'tvepisode', 45);
  await press('Down');
  await isFocused('Info');
  await shown(page, 'Season 1 Episode 2: The Chandler').waitFor();
  await shown(page, 'Episodes').waitFor();
  await press('Right');
  await shown(page, 'Low Water').waitFor();
  await press('Down');
  await focuses(page, 'Low Water');
  await ends();
  await pass(page, 60_000);
  await focuses(page, 'Low Water');
  await press('Escape');
  await isFocused('NEXT EPISODE IN');
});

it('goes on with the next clip of the rail that a news clip was opened from', async () => {
  await open('android', '/Home');
  await focuses(page, 'The Last Night Ferry');
  await remote(page, 'Left', 'Home');
  await remote(page, 'Down Down Down Down', 'News');
  await remote(page, 'Enter', 'Island votes on its first bridge');
  await shown(page, 'Latest').waitFor();
  await remote(page, 'Down Right', 'Storm reaches the north coast');
  await press('Enter');
  await moving(page);
  await press('Down');
  await shown(page, 'More Videos').waitFor();
  await press('Escape');
  await goTo(page, FILM_SECONDS - 2);
  await isFocused('PLAY NOW');
  await passUntil(page, async () => titleOf() === 'news-night-trains-return');
  await begins();
});

it('says when a live event begins, and lets viewers join one from its start', async () => {
  const event = '/Player?resourceId=midnight-mile&resourceType=liveevent';
  await stage.control('event', { id: 'midnight-mile', startsInSeconds: 3000, seconds: 600 });
  await open('android', event);
  await page.getByText('Live stream will be starting').waitFor();
  await focuses(page, 'CLOSE');
  await press('Enter');
  await reaches(page, 'Home');

  await stage.control('event', { id: 'midnight-mile', startsInSeconds: -100, seconds: 600 });
  await open('android', event);
  await focuses(page, 'Watch From Start');
  await press('Enter');
  await begins();
});

it('says that an event is over, and plays it from its start', async () => {
  await stage.control('settings', { beatSeconds: 1 });
  await stage.control('event', { id: 'midnight-mile', startsInSeconds: -60, seconds: 600 });
  await open('ios', '/Player?resourceId=midnight-mile&resourceType=liveevent');
  await isFocused('Watch From Start');
  await press('Right');
  await isFocused('WATCH LIVE');
  await press('Enter');
  await isPast(60);
  await stage.control('settings', { clockOffsetMs: 600_000 });
  await shown(page, 'This event has ended').waitFor();
  await isFocused('Watch From Start');
  await press('Enter');
  await begins();
});

it('goes on where a film was stopped, not where its page had begun it', async () => {
  await stage.control('settings', { beatSeconds: 1 });
  const film = 'the-last-night-ferry';
  await open('ios', `/DetailsScreen?resourceId=${film}&resourceType=movie`, { [film]: 5 });
  await isFocused('RESUME MOVIE');
  await press('Enter');
  await reaches(page, 'Player');
  await isPast(5);
  await wind(2);
  await isPast(25);
  await stage.control('fail', { path: '/player/concurrency', status: 403, body: { code: 403 }, count: 1 });
  await isFocused('Try Again');
  await press('Enter');
  expect(await moving(page)).toBeGreaterThan(23);
});

it('goes on where the viewer stopped, though the page of the film could not tell', async () => {
  await stage.control('fail', { path: '/cp/user/smartwatch/*', status: 503 });
  const film = 'the-last-night-ferry';
  await open('ios', `/DetailsScreen?resourceId=${film}&resourceType=movie`, { [film]: 12 });
  await isFocused('PLAY MOVIE');
  await press('Enter');
  expect(await moving(page)).toBeGreaterThanOrEqual(12);
});

it('goes on with an episode that was left a moment ago, from the list that it was opened from', async () => {
  await open('ios', '/DetailsScreen?resourceId=harbour-lights&resourceType=tvseries');
  await isFocused('PLAY');
  await remote(page, 'Down', 'EPISODES & TRAILERS');
  await remote(page, 'Enter', 'Low Water');
  await press('Enter');
  await begins();
  await wind(2);
  await isPast(20);
  await passUntil(page, async () => !(await bar().isVisible()));
  await press('Escape');
  await reaches(page, 'DetailsScreen');
  await focuses(page, 'Low Water');
  await press('Enter');
  expect(await moving(page)).toBeGreaterThan(20);
});

it('goes on after an outage that met the viewer where nothing had been loaded', async () => {
  await stage.control('settings', { filmSeconds: 600 });
  await watch('ios', 'the-last-night-ferry', 'movie', 40);
  await stage.control('fail', { path: '/media/*', drop: true });
  await wind(20);
  await pass(page, 8000); // long enough to ask for each quality
  await page.context().setOffline(true);
  await pass(page, 3000);
  await client.send('DELETE', '/_control/fail');
  await page.context().setOffline(false);
  await isPast(243);
});

it('starts a channel again by itself when its connection is back', async () => {
  await watch('ios', 'wexa-one', 'channel');
  await stage.control('fail', { path: '/media/*', drop: true });
  await passUntil(page, () => shown(page, 'Try Again').isVisible());
  await client.send('DELETE', '/_control/fail');
  await passUntil(page, () => page.evaluate(() => (document.querySelector('video')?.currentTime ?? 0) > 0));
  await moving(page);
});

it('leads a mouse from the menu over the rails into a film, and along its time line', async () => {
  await open('ios', '/Home');
  await focuses(page, 'The Last Night Ferry');
  await page.mouse.move(960, 540);
  await page.getByTestId('Films').hover();
  await focuses(page, 'Films');
  await shown(page, 'Films').click();
  await focuses(page, 'Signals from Nobody');

  // The first notch brings the rails. From then on the mouse frames cards where they are.
  await page.mouse.wheel(0, 120);
  await focuses(page, 'The Last Night Ferry');
  const title = shown(page, 'New films');
  await rests(title);
  const place = await title.boundingBox();
  const below = page.getByLabel('What the River Kept').first();
  await below.hover();
  await focuses(page, 'What the River Kept');
  await page.mouse.wheel(120, 0);
  await focuses(page, 'Eleven Doors Down');
  await rests(title);
  expect(await title.boundingBox()).toEqual(place);
  await below.click();
  await reaches(page, 'DetailsScreen');
  await shown(page, 'PLAY MOVIE').click();
  await reaches(page, 'Player');
  await moving(page);
  await page.mouse.move(960, 540);
  const line = page.getByTestId('time-line');
  const { width = 0, height = 0 } = (await line.boundingBox()) ?? {};
  await line.click({ position: { x: width * 0.75, y: height / 2 } });
  await expect.poll(seconds, SOONER_THAN_BY_PLAYING).toBeGreaterThanOrEqual(FILM_SECONDS * 0.7);
});
