import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { provideStage } from './stage';
import { card, isUncovered, moving, reaches, routeOf } from './steps';
import { signIn } from './storage';

const stage = provideStage();

async function open(path = '/', device: 'computer' | 'phone' = 'computer'): Promise<Page> {
  const context = (await stage.blank('computer')).context();
  await signIn(stage, context);
  return stage.open({ device, context, path });
}

const within = <Value>(read: () => Promise<Value>) => expect.poll(read, { timeout: 20_000 });
/** The part of it that can be seen. */
const seenPart = (target: Locator) =>
  target.evaluate(
    (element) =>
      new Promise<number>((tell) => {
        new IntersectionObserver(([{ intersectionRatio }]) => tell(intersectionRatio)).observe(element);
      }),
  );

it('fills the window with a page, and begins with what that is there for', async () => {
  const page = await open();
  await within(() => seenPart(card(page, 'The Chandler'))).toBeGreaterThan(0.9);
  const tabs = page.getByRole('tablist').filter({ hasText: 'My List' });
  expect(await tabs.boundingBox()).toMatchObject({ x: 0, width: 1440 });

  await page.goto(`${stage.application}/DetailsScreen?resourceId=paper-comets&resourceType=movie`);
  await within(() => seenPart(page.getByRole('button', { name: 'PLAY MOVIE' }))).toBeGreaterThan(0.9);
});

it('takes an ordinary mouse to the end of a rail, without pressing a card on the way', async () => {
  const page = await open();
  await reaches(page, 'Home');
  const last = card(page, 'The Thursday Ferry');
  const isWhole = async () => {
    const { x = Number.POSITIVE_INFINITY, width = 0 } =
      (await last.boundingBox({ timeout: 500 }).catch(() => null)) ?? {};
    return x + width <= 1440;
  };
  await card(page, 'The Chandler').hover();
  expect(await isWhole()).toBe(false);
  // The other one leads back.
  const forward = page.locator('.row-button + .row-button.has-more');
  for (let presses = 0; presses < 9 && (await forward.count()); presses++) await forward.dblclick();
  expect(await isWhole()).toBe(true);
  expect(routeOf(page)).toBe('Home');
});

it.each(['phone', 'computer'] as const)(
  'opens, resizes and leaves the film of a %s without a loader',
  async (device) => {
    const page = await open('/', device);
    await reaches(page, 'Home');
    await isUncovered(page);
    await page.evaluate(() => {
      const covers = () => document.querySelector('[data-testid="full-screen-loader"]');
      new MutationObserver(() => covers() && document.body.classList.add('was-covered')).observe(document.body, {
        childList: true,
        subtree: true,
      });
    });
    await card(page, 'The Chandler').click();
    await reaches(page, 'Player');
    const place = await moving(page);
    await page.setViewportSize({ width: 500, height: 900 });
    expect(await moving(page)).toBeGreaterThan(place);
    await page.setViewportSize({ width: 1440, height: 900 });
    expect(await moving(page)).toBeGreaterThan(place);
    await page.goBack();
    await card(page, 'The Chandler').waitFor();
    expect(await page.locator('.was-covered').count()).toBe(0);
  },
);
