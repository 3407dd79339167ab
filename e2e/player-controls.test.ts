import type { CDPSession, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import { SIZES } from './harness';
import { provideStage } from './stage';
import { card, goTo, moving, press, pressControl, reaches, turn } from './steps';
import { signIn } from './storage';

const stage = provideStage();
let page: Page;
let touches: CDPSession;

/** How long the controls stay where nobody touches them. */
const CONTROLS_MS = 5000;

// The phone lies on its side.
const { width: height, height: width } = SIZES.phone;
const controls = () => page.getByRole('button', { name: 'Subtitles' }).filter({ visible: true });
const film = () =>
  page.evaluate(() => {
    const { currentTime = 0, paused, textTracks } = document.querySelector('video') ?? {};
    const subtitles = Array.from(textTracks ?? []).filter(({ mode }) => mode === 'showing');
    return { place: currentTime, paused, subtitles: subtitles.map(({ language }) => language) };
  });
const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
  touches.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });

const tap = (x: number, y = 0.3) => Promise.all([touch('touchStart', x * width, height * y), touch('touchEnd')]);
/** Sent at once: a busy machine would make two taps of it. */
const doubleTap = (x: number) => Promise.all([tap(x), tap(x)]);

/** Answers how much larger that has made the page. */
async function spreadFingers() {
  for (let apart = 20; apart < 300; apart += 20) {
    const touchPoints = [-1, 1].map((side, id) => ({ id, x: (width + side * apart) / 2, y: height * 0.3 }));
    await touches.send('Input.dispatchTouchEvent', { type: apart === 20 ? 'touchStart' : 'touchMove', touchPoints });
  }
  await touch('touchEnd');
  return page.evaluate(() => visualViewport?.scale);
}

async function open(path = '/', prepare = () => {}) {
  const context = (await stage.blank()).context();
  await context.addInitScript(prepare);
  await signIn(stage, context);
  await holdClock(context);
  page = await stage.open({ context, path });
  touches = await context.newCDPSession(page);
}

it('lets a viewer find a place, jump, choose subtitles and get the controls out of the way', async () => {
  await open();
  await reaches(page, 'Home');
  await card(page, 'The Chandler').click();
  await turn(page);
  await moving(page);
  expect(await controls().count()).toBe(0);

  await tap(0.5);
  await controls().waitFor();
  await page.getByRole('button', { name: 'Pause' }).waitFor();
  const slider = page.getByRole('slider', { name: 'Place' });
  expect(await slider.getAttribute('aria-valuetext')).toMatch(/^\d+:\d\d/);
  const bar = await slider.boundingBox();
  if (!bar) throw new Error('There is no seek bar');
  const y = bar.y + bar.height / 2;
  await touch('touchStart', bar.x + 10, y);
  await pass(page, 250); // a short touch would be a jump
  await touch('touchMove', bar.x + bar.width / 2, y);
  await page.locator('img[src^="data:image/png"]').first().waitFor();
  expect((await film()).paused).toBe(true);
  // The finger rests on the bar.
  await pass(page, 2 * CONTROLS_MS);
  expect(await slider.isVisible()).toBe(true);
  await touch('touchEnd');
  const middle = await page.evaluate(() => (document.querySelector('video')?.duration ?? 0) / 2);
  expect(Math.abs((await moving(page)) - middle)).toBeLessThan(middle / 10);
  // A key goes as far as the buttons beside "Pause".
  const before = (await film()).place;
  await slider.press('ArrowRight');
  await expect.poll(async () => (await film()).place).toBeGreaterThan(before + 14);
  expect((await film()).place).toBeLessThan(before + 60);

  await pressControl(page, [width / 2, height * 0.3], controls());
  await press(page, 'English');
  await expect.poll(async () => (await film()).subtitles).toEqual(['en']);
  await page.getByRole('radio').first().waitFor({ state: 'detached' });
  await pass(page, CONTROLS_MS);
  await controls().waitFor({ state: 'hidden' });

  // One click after the other, too slow for a double tap.
  await page.mouse.move(width / 2, height * 0.3);
  for (const clickCount of [1, 2, 3, 4]) {
    await page.mouse.down({ clickCount });
    await page.mouse.up({ clickCount });
    await pass(page, 300);
    await controls().waitFor({ state: clickCount % 2 ? 'visible' : 'hidden' });
  }

  const { place } = await film();
  await doubleTap(0.8);
  // Only a jump gets that far in this time.
  await expect.poll(async () => (await film()).place, { timeout: 10_000 }).toBeGreaterThan(place + 14);
  expect(await controls().count()).toBe(0);
});

it('skips an intro for a tap on the button, and not for one beside it, also where films have no small window', async () => {
  await open('/Player?resourceId=paper-comets&resourceType=movie', () => {
    Reflect.deleteProperty(Document.prototype, 'pictureInPictureElement');
  });
  await turn(page);
  await moving(page);
  await goTo(page, 16);
  const skip = page.getByRole('button', { name: 'SKIP INTRO' }).filter({ visible: true });
  const { y = 0, height: buttonHeight = 0 } = (await skip.boundingBox()) ?? {};
  await tap(0.1, (y + buttonHeight / 2) / height);
  await controls().waitFor();
  expect((await film()).place).toBeLessThan(29);
  await skip.click();
  await expect.poll(async () => (await film()).place).toBeGreaterThanOrEqual(30);

  expect(await spreadFingers()).toBe(1);
});
