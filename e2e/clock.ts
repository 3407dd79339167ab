// Time that passes in pages as fast as a test wants it to.
import type { BrowserContext, Page, Request } from 'playwright-core';
import { expect } from 'vitest';

const openRequests = new WeakMap<BrowserContext, Set<Request>>();

/** From now on the pages' clocks go on by themselves, and by leaps with `pass`. To be called before the first page. */
export async function holdClock(context: BrowserContext): Promise<void> {
  const open = new Set<Request>();
  openRequests.set(context, open);
  context.on('request', (request) => open.add(request));
  context.on('requestfinished', (request) => open.delete(request));
  context.on('requestfailed', (request) => open.delete(request));
  await context.clock.install();
}

/** Lets time pass in steps that wait for open requests, because their limits count by the same clock. */
export async function pass(page: Page, milliseconds: number, stepMs = 5000): Promise<void> {
  for (let left = milliseconds; left > 0; left -= stepMs) {
    await page.clock.runFor(Math.min(stepMs, left));
    await expect.poll(() => openRequests.get(page.context())?.size, { interval: 5 }).toBe(0);
  }
}

/** Lets time pass until something is so. */
export const passUntil = (page: Page, isSo: () => Promise<unknown>, stepMs = 1000) =>
  expect
    .poll(async () => {
      if (await isSo()) return true;
      await pass(page, stepMs);
      return false;
    })
    .toBe(true);
