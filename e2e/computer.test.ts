import type { Locator, Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { SIZES } from './harness';
import { provideStage } from './stage';
import { card, isUncovered, moving, reaches, routeOf, scrolledBy, shown } from './steps';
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

  // Names and what is chosen there stay together.
  await page.goto(`${stage.application}/Settings`);
  const placeOfSwitch = async () => (await page.getByRole('switch').boundingBox())?.x;
  await within(placeOfSwitch).toBeLessThan((1440 + SIZES.tablet.width) / 2);
});

it('takes an ordinary mouse to the end of a rail, and moves the page for keys and for the wheel over its bars', async () => {
  const page = await open();
  await reaches(page, 'Home');
  const [first, last] = [card(page, 'The Chandler'), card(page, 'The Thursday Ferry')];
  const isWhole = async () => {
    const { x = 1440, width = 0 } = (await last.count()) ? ((await last.boundingBox()) ?? {}) : {};
    return x + width <= 1440;
  };
  await first.hover();
  expect(await isWhole()).toBe(false);
  // The other one leads back.
  const forward = page.locator('.row-button + .row-button.has-more');
  await within(async () => {
    await forward.dblclick({ timeout: 1000 }).catch(() => undefined); // it goes at the end
    return isWhole();
  }).toBe(true);
  expect(routeOf(page)).toBe('Home');

  const top = async () => Math.round((await last.boundingBox())?.y ?? 0);
  const start = await top();
  await page.keyboard.press('ArrowDown');
  await within(top).toBeLessThan(start);
  await within(async () => {
    await page.keyboard.press('Home'); // a page that has only begun to move takes none
    return top();
  }).toBe(start);
  await page.getByRole('tab', { name: 'My List' }).hover();
  await page.mouse.wheel(0, 100);
  await within(top).toBe(start - 100);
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

it('obeys keys and a mouse in a film, and gives it the whole screen until it is left', async () => {
  const page = await open('/DetailsScreen?resourceId=paper-comets&resourceType=movie');
  await page.getByRole('button', { name: 'PLAY MOVIE' }).click();
  await reaches(page, 'Player');
  await moving(page);
  const film = () =>
    page.evaluate(() => {
      const { currentTime = 0, paused } = document.querySelector('video') ?? {};
      return { place: currentTime, paused };
    });
  await page.keyboard.press(' ');
  await within(async () => (await film()).paused).toBe(true);
  const { place } = await film();
  await page.getByRole('button', { name: 'Forward 15 seconds' }).click();
  await within(async () => (await film()).place).toBeGreaterThan(place + 14);
  await page.keyboard.press('ArrowRight');
  await within(async () => (await film()).place).toBeGreaterThan(place + 29);
  await page
    .getByText(/^\d+:\d\d$/)
    .filter({ visible: true })
    .first()
    .dblclick();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');

  const hasScreen = () => page.evaluate(() => !!document.fullscreenElement);
  const button = page.getByRole('button', { name: 'Full screen', exact: true });
  await button.click();
  await within(hasScreen).toBe(true);
  await page.keyboard.press('Escape');
  await within(hasScreen).toBe(false);
  await button.click();
  await within(hasScreen).toBe(true);
  expect(routeOf(page)).toBe('Player');
  await page.goBack();
  await reaches(page, 'DetailsScreen');
  await within(hasScreen).toBe(false);
});

/** From a computer's window to a phone's, or back. */
async function changeWindow(page: Page, width: number) {
  const loader = page.getByTestId('full-screen-loader');
  await page.setViewportSize({ width, height: 900 });
  await loader.waitFor();
  await loader.waitFor({ state: 'detached' });
}

it("keeps the place on a page whose window becomes a phone's for a while", async () => {
  const page = await open();
  const rail = page.getByText('Pick a mood', { exact: true });
  await card(page, 'The Chandler').hover();
  await within(async () => {
    await page.mouse.wheel(0, 100);
    return (await rail.count()) > 0 && seenPart(rail);
  }).toBe(1);
  for (const width of [500, 1440]) {
    await changeWindow(page, width);
    await within(() => seenPart(rail)).toBe(1);
  }
});

it("keeps the place among the results of a search, too, whose window becomes a phone's for a while", async () => {
  const page = await open('/Search');
  await page.getByRole('textbox').fill('the');
  await shown(page, 'Movies').waitFor();
  const PLACE = 700;
  await page.mouse.move(700, 600);
  // The results follow all other buttons.
  const place = () => scrolledBy(page.getByRole('button').filter({ visible: true }).last());
  // More results come on the way.
  await within(async () => {
    await page.mouse.wheel(0, PLACE - (await place()));
    return place();
  }).toBe(PLACE);
  await changeWindow(page, 500);
  await changeWindow(page, 1440);
  await within(place).toBe(PLACE);
});

it('keeps the place among cards that a narrower window lays out anew', async () => {
  const page = await open('/Categories');
  await page.setViewportSize({ width: 1440, height: 500 });
  const top = async (title: string) => Math.round((await card(page, title).boundingBox())?.y ?? 0);
  const start = await top('Drama');
  await card(page, 'Drama').hover();
  await page.mouse.wheel(0, 300);
  await within(() => top('Drama')).toBe(start - 300);
  await page.setViewportSize({ width: 960, height: 500 });
  await within(async () => (await top('Family')) > (await top('Drama'))).toBe(true);
  await within(() => top('Drama')).toBe(start - 300);
});
