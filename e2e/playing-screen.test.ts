import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { SIZES } from './harness';
import { provideStage } from './stage';
import { card, moving, press, reaches, rests, showControl, shown, turn } from './steps';
import { signIn } from './storage';

const stage = provideStage();
let page: Page;

async function open(path = '/', device: 'phone' | 'tablet' = 'phone') {
  const context = (await stage.blank(device)).context();
  await signIn(stage, context);
  page = await stage.open({ context, path, device });
}
const watch = (id: string, type: string) => open(`/Player?resourceId=${id}&resourceType=${type}`);

it.each(['phone', 'tablet'] as const)(
  'fills a %s on its side, and leads back to where the viewer was',
  async (device) => {
    await open('/', device);
    await reaches(page, 'Home');
    await card(page, 'The Chandler').click();
    await moving(page);
    const { width, height } = SIZES[device];
    const picture = async () => (await page.locator('video').boundingBox()) ?? { width: 0, height: 0 };
    // Held upright, the screen shows a film that lies on its side.
    await expect.poll(async () => (await picture()).height).toBeGreaterThan(height * 0.75);
    await turn(page);
    await expect.poll(async () => (await picture()).width).toBeGreaterThan(height * 0.75);
    await expect.poll(async () => (await picture()).width / (await picture()).height).toBeCloseTo(16 / 9, 1);
    expect((await picture()).height).toBeLessThanOrEqual(width);

    await page.keyboard.press('Escape');
    await reaches(page, 'Home');
    await card(page, 'The Chandler').waitFor();
    await expect.poll(() => page.locator('video').count()).toBe(0);
  },
);

it('counts the second half of a double press on the page of the first alone', async () => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
  const placeOf = async (target: Locator) => {
    await rests(target);
    const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
    return { x: x + width / 2, y: y + height / 2 };
  };
  await open();
  await button('Info').click();
  const { x, y } = await placeOf(shown(page, 'WATCH FROM START'));
  await page.mouse.move(x, y);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await page.goBack();
  await reaches(page, 'Home');

  await card(page, 'The Chandler').click();
  await moving(page);
  await showControl(page, [200, 700], button('Back'));
  // As on phones, which don't count what a finger does.
  await page.evaluate(() => Object.defineProperty(UIEvent.prototype, 'detail', { value: 1 }));
  const touches = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  const tap = async (target: Locator, seconds: number) => {
    const timestamp = start + seconds;
    const touchPoints = [await placeOf(target)];
    await touches.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await touches.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
  await tap(button('Back'), 0);
  await reaches(page, 'Home');
  await tap(button('Search'), 0.2);
  // A press by itself counts at once.
  await tap(button('Search'), 1);
  await reaches(page, 'Search');
  await page.goBack();
  await reaches(page, 'Home');
});

it('shows the controls over a film that the browser holds back, and goes from there to where the viewer points', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await context.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = async () => {
      HTMLMediaElement.prototype.play = play;
      throw new DOMException('Press first', 'NotAllowedError');
    };
  });
  page = await stage.open({ context, path: '/Player?resourceId=the-last-night-ferry&resourceType=movie' });
  await turn(page);
  await page.getByRole('button', { name: 'Subtitles' }).waitFor();
  const bar = page.getByRole('slider').last();
  const { width = 0, height = 0 } = (await bar.boundingBox()) ?? {};
  await bar.click({ position: { x: width * 0.75, y: height / 2 } });
  const goal = await page.evaluate(() => (document.querySelector('video')?.duration ?? 0) * 0.75);
  expect(Math.abs((await moving(page)) - goal)).toBeLessThan(goal / 10);
});

it('tells when an event begins, and plays it from its start once it is on', async () => {
  await watch('midnight-mile', 'liveevent');
  await page.getByText(/^Live stream will be starting /).waitFor();
  await press(page, 'CLOSE');
  await reaches(page, 'Home');
  expect(await page.locator('video').count()).toBe(0);

  await stage.control('event', { id: 'midnight-mile', startsInSeconds: -121, seconds: 600 });
  await page.goto(`${stage.application}/Player?resourceId=midnight-mile&resourceType=liveevent`);
  await press(page, 'Watch From Start');
  expect(await moving(page)).toBeLessThan(60);
});

it('says that an event is over when its last picture was seen, and plays it once more', async () => {
  await stage.control('event', { id: 'midnight-mile', startsInSeconds: -50, seconds: 600 });
  await watch('midnight-mile', 'liveevent');
  await press(page, 'Watch From Start');
  await moving(page);
  await stage.control('settings', { clockOffsetMs: 600_000 });
  await page.waitForFunction(() => Number.isFinite(document.querySelector('video')?.duration));
  await page.evaluate(() => {
    const film = document.querySelector('video');
    if (film) film.currentTime = film.duration - 1;
  });
  await shown(page, 'This event has ended').waitFor();
  await press(page, 'Watch From Start');
  expect(await moving(page)).toBeLessThan(60);
});

it('joins a series whose next episode is on the air', async () => {
  await watch('house-of-neem', 'tvseries');
  await press(page, 'WATCH LIVE');
  expect(await moving(page)).toBeGreaterThan(600);
});

it('says that a title is missing, and plays the next one clean', async () => {
  await watch('no-such-film', 'movie');
  await shown(page, "Could not find the content you're looking for. Please try again later.").waitFor();
  await press(page, 'CLOSE');
  await card(page, 'The Chandler').click();
  await moving(page);
  expect(await shown(page, 'CLOSE').count()).toBe(0);
});

it('finds what an address names that was cut before its kind', async () => {
  await open('/DetailsScreen?resourceId=paper-comets');
  await press(page, 'PLAY MOVIE');
  await moving(page);
  for (const route of ['DetailsScreen', 'Player']) {
    await page.goto(`${stage.application}/${route}?resourceId=no-such-film`);
    await shown(page, 'Content not available').waitFor();
  }
  await press(page, 'Go Back');
  await reaches(page, 'Home');
  await page.goto(`${stage.application}/Player?resourceId=paper-comets`);
  await moving(page);
});
