import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import { raise, type Stage } from './harness';
import { reaches, shown } from './steps';
import { signIn } from './storage';

let stage: Stage;
beforeAll(async () => {
  stage = await raise();
});
beforeEach(() => stage.control('reset', {}));
afterEach(() => stage.clear());
afterAll(() => stage.close());

const focused = (page: Page) =>
  page.evaluate(
    () => document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent?.trim() ?? '',
  );
/** Presses keys of the remote, and waits until the last one has led to a stop with this text. */
async function remote(page: Page, keys: string, stop: string | RegExp) {
  for (const key of keys.split(' ')) await page.keyboard.press(key);
  await expect.poll(() => focused(page)).toMatch(stop);
}

async function open(path: string) {
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context);
  return stage.open({ context, device: 'tv', path });
}

it("opens a season from a series' page and comes back to the button, and keeps the viewer's list", async () => {
  const page = await open('/DetailsScreen?resourceId=tern-island&resourceType=tvseries');
  await expect.poll(() => focused(page)).toBe('PLAY S3 E2');
  await remote(page, 'ArrowDown Enter', /Cousins/);
  await remote(page, 'ArrowLeft', 'SEASON 1');
  await page.keyboard.press('Enter');
  await shown(page, 'The Locum').waitFor();
  await remote(page, 'Escape', 'EPISODES & TRAILERS');

  await remote(page, 'ArrowDown ArrowDown Enter', 'MY LIST');
  await expect
    .poll(async () => (await stage.control<{ path: string }[]>('requests?path=/cp/user/favorite/create')).length)
    .toBe(1);
});

it('finds a title letter by letter and opens it', async () => {
  const page = await open('/Search');
  await expect.poll(() => focused(page)).toBe('a');
  const type = async (letter: string, keys: string) => {
    await remote(page, keys, letter);
    await page.keyboard.press('Enter');
  };
  await type('f', 'ArrowRight ArrowRight ArrowRight ArrowRight ArrowRight');
  await type('e', 'ArrowLeft');
  await type('r', 'ArrowDown');
  await shown(page, 'Popular Searches').waitFor({ state: 'hidden' });
  await page.getByRole('link', { name: /Ferry/ }).waitFor();
  await remote(page, 'ArrowDown ArrowDown', /Ferry/);
  await page.keyboard.press('Enter');
  await reaches(page, 'DetailsScreen');
  await expect.poll(() => focused(page)).toMatch(/MOVIE|PLAY/);
});
