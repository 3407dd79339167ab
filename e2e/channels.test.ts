import type { BrowserContext, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { holdClock } from './clock';
import { SIZES } from './harness';
import { provideStage } from './stage';
import { moving, press, pressControl, reaches, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();

interface SeenRequest {
  url: string;
  query?: Record<string, string>;
  body?: Record<string, unknown>;
}
const requests = (path: string) => stage.control<SeenRequest[]>(`requests?path=${path}`);
/** What the player has asked leave for, and how: in the order of the requests. */
const joined = async () =>
  (await requests('/player/authorize')).map(({ body }) => `${body?.mediaID} ${body?.playbackMode}`);

const channel = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const videos = (page: Page) =>
  page.evaluate(() => Array.from(document.querySelectorAll('video'), ({ muted }) => (muted ? 'muted' : 'heard')));
/** The programme that a channel shows, by the sign that it carries. */
const onAir = (page: Page, id: string) => page.locator(`[data-channel="${id}"] [data-program]:has(canvas)`);

/** Sets the clocks of the services and of a page, once it's held. */
const setClocks = async (context: BrowserContext, aheadMs: number) => {
  await stage.control('settings', { clockOffsetMs: aheadMs });
  await context.clock.setSystemTime(Date.now() + aheadMs);
};

it('joins every channel live, without sound until somebody wants to watch', async () => {
  const context = (await stage.blank()).context();
  await holdClock(context);
  const evening = new Date().setHours(23, 58, 0, 0) - Date.now();
  await setClocks(context, evening);
  await signIn(stage, context);
  const page = await stage.open({ context, path: '/Channels' });
  await moving(page);
  await channel(page, 'WEXA Two').click();
  await expect.poll(joined).toEqual(['wexa-one LIVE', 'wexa-two LIVE']);
  await moving(page);
  await expect.poll(() => videos(page)).toEqual(['muted']);

  // its programme ends while the phone sleeps, and so does the day
  await setClocks(context, evening + 180_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect
    .poll(async () => {
      await channel(page, 'WEXA News').click();
      return joined();
    })
    .toContain('wexa-news LIVE');
  await moving(page);
  await expect.poll(() => videos(page)).toEqual(['muted']);

  await onAir(page, 'wexa-news').click();
  await press(page, 'WATCH NOW');
  await reaches(page, 'Player');
  await expect.poll(() => videos(page)).toEqual(['heard']);
  await moving(page);
  await page.goBack();
  await reaches(page, 'Channels');
  await expect.poll(() => videos(page)).toEqual(['muted']);
  // a film takes the screen from a channel that fills it
  await pressControl(page, [200, 150], page.getByRole('button', { name: 'Full' }));
  await expect.poll(() => shown(page, 'More').count()).toBe(0);
  await page.goForward();
  await reaches(page, 'Player');
  await moving(page);
  await page.goBack();
  await reaches(page, 'Channels');
  await press(page, 'More');
  await expect.poll(() => videos(page)).toEqual([]);
});

it.each(['android', 'ios'])('is live again after the phone has slept, on %s', async (system) => {
  const context = (await stage.blank()).context();
  await holdClock(context);
  await signIn(stage, context);
  const page = await stage.open({ context, path: `/?system=${system}` });
  await page.getByRole('link', { name: 'Morning Table', exact: true }).first().click();
  const before = await moving(page);
  const show = (isHidden: boolean) =>
    page.evaluate((hidden) => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      Object.defineProperty(document, 'visibilityState', { value: hidden ? 'hidden' : 'visible', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, isHidden);
  await show(true);
  await page.waitForFunction(() => document.querySelector('video')?.paused);
  await setClocks(context, 3_600_000);
  await show(false);
  // the stream's window reaches back five minutes
  await page.waitForFunction((from) => (document.querySelector('video')?.currentTime ?? 0) > from + 3500, before);
  await moving(page);
});

it('shows what is on now to whoever comes back to the guide, and leaves alone who is looking round', async () => {
  const context = (await stage.blank()).context();
  await holdClock(context);
  await setClocks(context, new Date().setHours(12, 0, 0, 0) - Date.now());
  await signIn(stage, context);
  const page = await stage.open({ context, path: '/Channels' });
  const row = page.locator('[data-channel="wexa-one"]');
  const scroll = (left?: number) =>
    row.evaluate((element, to) => {
      let box = element.parentElement;
      while (box && getComputedStyle(box).overflowX !== 'auto') box = box.parentElement;
      if (box && to !== undefined) box.scrollLeft = to;
      return box?.scrollLeft ?? 0;
    }, left);
  const now = await scroll();
  expect(now).toBeGreaterThan(0);

  await scroll(0);
  await row.locator('[data-program]').first().click();
  await reaches(page, 'ProgramDetails');
  // In half of a phone's window the sheet ends at its edge.
  await page.setViewportSize({ width: SIZES.phone.width, height: 450 });
  const cross = page.getByRole('button', { name: 'Close' });
  await expect.poll(async () => (await cross.boundingBox())?.y).toBeGreaterThan(0);
  await page.setViewportSize(SIZES.phone);
  await page.goBack();
  await reaches(page, 'Channels');
  expect(await scroll()).toBe(0);

  const visitAnotherPage = async () => {
    await page.getByRole('tab', { name: 'More' }).click();
    await reaches(page, 'More');
    await page.getByRole('tab', { name: 'Channels' }).click();
  };
  await visitAnotherPage();
  await expect.poll(() => scroll()).toBeGreaterThanOrEqual(now);

  await page.getByRole('tab').filter({ visible: true }).nth(1).click();
  await visitAnotherPage();
  await expect.poll(() => onAir(page, 'wexa-one').count()).toBe(1);
  await expect.poll(() => scroll()).toBeGreaterThanOrEqual(now);

  await scroll(0);
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect.poll(() => scroll()).toBeGreaterThanOrEqual(now);
});

it('offers the days of the place where the viewer is', async () => {
  const browser = (await stage.blank()).context().browser();
  const context = await browser?.newContext({
    viewport: SIZES.tablet,
    permissions: ['notifications'],
    timezoneId: 'America/St_Johns',
  });
  if (!context) throw new Error('There is no browser');
  await signIn(stage, context);
  const page = await stage.open({ device: 'tablet', context, path: '/Channels' });
  const days = page.getByRole('tab').filter({ visible: true });
  await onAir(page, 'wexa-one').waitFor();
  expect(await days.first().textContent()).toBe('Today');
  await days.nth(2).click();
  await shown(page, '12:00am').first().waitFor();
  await page.locator('[data-channel="wexa-one"]').waitFor();
  const starts = async () => (await requests('/cp/content/epg')).map(({ query }) => query?.start ?? '');
  await expect.poll(starts).toHaveLength(2);
  const asked = await starts();
  for (const start of asked) expect(start).toMatch(/T0[23]:30:00Z$/);
  expect(Date.parse(asked[1]) - Date.parse(asked[0])).toBe(2 * 86_400_000);
});
