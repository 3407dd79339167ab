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

async function open(path: string, email?: string) {
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context, email);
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

it('offers the pass that an episode needs, and plays it for whoever has one', async () => {
  const series = '/DetailsScreen?resourceId=corridor-c&resourceType=tvseries';
  const page = await open(series, 'tom@example.com');
  await expect.poll(() => focused(page)).toMatch(/PLAY/);
  await remote(page, 'ArrowDown Enter', /^Handover$/);
  await remote(page, 'ArrowDown', /^Code Amber$/);
  await remote(page, 'Enter', 'Subscribe');
  await remote(page, 'ArrowDown ArrowRight ArrowRight', 'Cancel');
  await remote(page, 'Escape', /^Code Amber$/);
  await remote(page, 'Enter', 'Subscribe');
  await page.keyboard.press('Enter');
  await reaches(page, 'EventAccess');
  await remote(page, 'Escape', 'EPISODES & TRAILERS');

  const other = await open(series);
  await expect.poll(() => focused(other)).toMatch(/PLAY/);
  await remote(other, 'ArrowDown Enter', /^Handover$/);
  await other.keyboard.press('Enter');
  await reaches(other, 'Player');
});

it('comes back from each way to sign in to the button that led there', async () => {
  const page = await stage.open({ device: 'tv' });
  await expect.poll(() => focused(page)).toBe('SIGN IN WITH QR CODE');
  await remote(page, 'ArrowDown', 'SIGN IN WITH EMAIL');
  await page.keyboard.press('Enter');
  await page.getByPlaceholder('Email').first().waitFor();
  await remote(page, 'Escape', 'SIGN IN WITH EMAIL');
  await remote(page, 'ArrowUp', 'SIGN IN WITH QR CODE');
  await page.keyboard.press('Enter');
  await page.getByTestId('activation-code').waitFor();
  await remote(page, 'Escape', 'SIGN IN WITH QR CODE');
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

it('leads from an empty list to a title, back to its card, and to the list that holds it', async () => {
  const page = await open('/', 'tom@example.com');
  const hasWidth = (from: number, to: number) =>
    page.waitForFunction(
      ([least, most]) => {
        const { clientWidth = 0 } = document.activeElement ?? {};
        return clientWidth >= least && clientWidth < most;
      },
      [from, to],
    );
  const openPage = async (keys: string, entry: string) => {
    await remote(page, keys, entry);
    await page.keyboard.press('Enter');
  };
  await hasWidth(1000, 1900);
  const down = (count: number) => ' ArrowDown'.repeat(count);
  await remote(page, 'ArrowLeft', 'Home');
  await openPage(down(6).trim(), 'My List');
  await expect.poll(() => focused(page)).toBe('Explore');
  await page.keyboard.press('Enter');
  await reaches(page, 'Home');

  await hasWidth(1000, 1900);
  await remote(page, 'ArrowLeft', 'My List');
  await openPage(' ArrowUp'.repeat(5).trim(), 'Series');
  await hasWidth(1000, 1900);
  await page.keyboard.press('ArrowDown');
  await hasWidth(100, 500);
  await page.keyboard.press('Enter');
  await expect.poll(() => focused(page)).toMatch(/PLAY/);
  await remote(page, 'ArrowDown ArrowDown ArrowDown Enter', 'MY LIST');
  await page.keyboard.press('Escape');
  await reaches(page, 'Home');
  await page.waitForTimeout(1000); // the banner above the rails mustn't take the focus
  await hasWidth(100, 500);

  await remote(page, 'ArrowLeft', 'Series');
  await openPage(down(5).trim(), 'My List');
  await page.getByRole('link', { name: 'Seven Harbour Lights' }).filter({ visible: true }).first().waitFor();
  await hasWidth(100, 300);
  await remote(page, 'ArrowLeft', 'My List');
});
