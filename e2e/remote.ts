// The remote control of a television: arrow keys, Enter and Escape.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Stage } from './harness';

/** The name of the card or the text of the button that the viewer sees the focus on; nothing while it's out of sight. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const { activeElement, body } = document;
    if (activeElement === body) return undefined; // nothing has it yet; the first card's name would pass for its own
    const { top = 0, bottom = 0, left = 0, right = 0 } = activeElement?.getBoundingClientRect() ?? {};
    if (bottom <= top || top >= innerHeight || bottom <= 0 || left >= innerWidth || right <= 0) return '';
    const named = document.getElementById(activeElement?.getAttribute('aria-labelledby') ?? '') ?? activeElement;
    const label = named?.getAttribute('aria-label') ?? named?.querySelector('[aria-label]')?.getAttribute('aria-label');
    return label || named?.textContent?.trim() || '';
  });

/** Waits until the viewer sees the focus there. */
export async function focuses(page: Page, stop: string | RegExp): Promise<void> {
  const reached = expect.poll(() => focused(page));
  await (typeof stop === 'string' ? reached.toBe(stop) : reached.toMatch(stop));
}

/**
 * Presses keys as fast as they go: "Down Right Enter". What they lead to shows that each was heard once; only a later
 * press waits for it.
 */
export async function remote(page: Page, keys: string, stop?: string | RegExp): Promise<void> {
  for (const key of keys.split(' ')) {
    const isArrow = ['Left', 'Right', 'Up', 'Down'].includes(key);
    await page.keyboard.press(isArrow ? `Arrow${key}` : key);
  }
  if (stop !== undefined) await focuses(page, stop);
}

/** Banners that move by themselves would take a press for the next one. */
export const holdBanners = (stage: Stage) =>
  stage.control('settings', { config: { heroAutoScrollDelay: 24 * 3_600_000 } });
