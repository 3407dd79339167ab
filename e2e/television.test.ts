import type { Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest';
import { raise, type Stage } from './harness';
import { reaches, routeOf } from './steps';

let stage: Stage;
beforeAll(async () => {
  stage = await raise();
});
afterEach(() => stage.clear());
afterAll(() => stage.close());

/** What the viewer has the focus on. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement;
    const named = document.getElementById(element?.getAttribute('aria-labelledby') ?? '') ?? element;
    const label = named?.getAttribute('aria-label') ?? named?.querySelector('[aria-label]')?.getAttribute('aria-label');
    return label || named?.textContent || '';
  });
const focuses = (page: Page, name: string) => expect.poll(() => focused(page)).toBe(name);

async function press(page: Page, ...keys: string[]) {
  for (const key of keys) await page.keyboard.press(key);
}

async function openHome(system: string): Promise<Page> {
  const page = await stage.blank('tv');
  await page.goto(`${stage.application}/?device=tv&system=${system}`);
  await focuses(page, 'SIGN IN WITH QR CODE');
  await press(page, 'Enter');
  const code = await page
    .getByTestId('activation-code')
    .filter({ hasText: /^\d{6}$/ })
    .textContent();
  await stage.control('activate', { code, email: 'ana@example.com' });
  await reaches(page, 'ProfileSelection');
  await focuses(page, 'Ana');
  await press(page, 'Enter');
  await reaches(page, 'Home');
  return page;
}

it.each(['ios', 'android'])('leads a remote control through the storefronts and back on %s', async (system) => {
  const page = await openHome(system);
  await focuses(page, 'The Last Night Ferry');

  // The menu opens at the page shown, and gives the focus back to the card that it came from.
  await press(page, 'ArrowLeft');
  await focuses(page, 'Home');
  await press(page, 'ArrowRight');
  await focuses(page, 'The Last Night Ferry');

  await press(page, 'ArrowLeft');
  await focuses(page, 'Home');
  await press(page, 'ArrowDown', 'ArrowDown');
  await focuses(page, 'Films');
  await press(page, 'Enter');
  await focuses(page, 'Signals from Nobody');

  // However fast the keys come, each moves the focus by one card.
  await press(page, 'ArrowDown');
  await focuses(page, 'The Last Night Ferry');
  await press(page, ...Array<string>(4).fill('ArrowRight'));
  await focuses(page, 'The Wednesday Arsonists');
  await press(page, 'ArrowDown', 'ArrowRight', 'ArrowUp');
  await focuses(page, 'The Wednesday Arsonists');
  await press(page, ...Array<string>(6).fill('ArrowRight'));
  await focuses(page, 'See all');

  // The full list, and back to the same card.
  await press(page, 'Enter');
  await reaches(page, 'Home'); // the list has no address of its own
  await focuses(page, 'The Last Night Ferry');
  await press(page, 'ArrowRight', 'ArrowDown');
  await expect.poll(() => focused(page)).not.toBe('The Last Night Ferry');
  await press(page, 'Escape');
  await focuses(page, 'See all');

  await press(page, 'ArrowLeft', 'Enter');
  await reaches(page, 'DetailsScreen');
  await expect.poll(() => focused(page)).not.toBe('A Map Without Rivers');
  await press(page, 'Escape');
  await focuses(page, 'A Map Without Rivers');

  // Back leads from any storefront to the first one.
  await press(page, 'Escape');
  await focuses(page, 'The Last Night Ferry');
  expect(routeOf(page)).toBe('Home');
});

it('moves from banner to banner by itself while the hero has the focus', async () => {
  const page = await openHome('ios');
  await focuses(page, 'The Last Night Ferry');
  await focuses(page, 'Border Weather');
});
