import type { BrowserContext, Page } from 'playwright-core';
import { beforeEach, expect, it } from 'vitest';
import { holdClock, passUntil } from './clock';
import { SIZES } from './harness';
import { holdBanners } from './remote';
import { provideStage } from './stage';
import { goTo, moving, press, reaches, routeOf, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();
let context: BrowserContext;
beforeEach(async () => {
  await holdBanners(stage);
  context = (await stage.blank()).context();
  await signIn(stage, context, 'pia@example.com');
});

const play = (id: string) => `/Player?resourceId=${id}&resourceType=movie`;
async function enterPin(page: Page) {
  await reaches(page, 'ParentalPin');
  await page.getByRole('textbox').last().fill('1234');
  await press(page, 'Submit & Watch');
}

it('asks for the PIN wherever a title for adults is started, and plays it then', async () => {
  const page = await stage.open({ context });
  // a card: its neighbours in the row lie outside the screen
  const onScreen = page.getByRole('button', { name: 'Watch Now' });
  await expect
    .poll(async () => {
      for (const button of await onScreen.all()) {
        const { x = -1 } = (await button.boundingBox()) ?? {};
        if (x > 0 && x < SIZES.phone.width) return button.click({ timeout: 2000 }).then(() => true);
      }
      return false;
    })
    .toBe(true);
  await reaches(page, 'ParentalPin');

  // the page of a title
  await page.goto(`${stage.application}/movie/ember-season`);
  await press(page, 'PLAY MOVIE');
  await stage.control('fail', { path: '/ums/wexa/validateParentalControlPIN', drop: true });
  await enterPin(page);
  await shown(page, 'Something went wrong. Please try again.').waitFor();
  await fetch(`${stage.services}/_control/fail`, { method: 'DELETE' });
  await enterPin(page);
  await reaches(page, 'Player');

  // the browser's own ways
  await page.locator('video').waitFor({ state: 'attached' });
  await page.goBack();
  await page.locator('video').waitFor({ state: 'detached' });
  await reaches(page, 'DetailsScreen');
  await page.goForward();
  await reaches(page, 'ParentalPin');
  await press(page, 'Cancel');
  await reaches(page, 'DetailsScreen');
  // an address, and a link that was sent
  for (const address of [play('ember-season'), '/tvepisode/harbour-lights-s1e2']) {
    await page.goto(stage.application + address);
    await reaches(page, 'ParentalPin');
  }
  await enterPin(page);
  await reaches(page, 'Player');
});

it('asks for the PIN when a title for adults follows in the player, and only once', async () => {
  await stage.control('settings', { filmSeconds: 400 });
  await context.route('**/content/upnext*', async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    for (const title of reply.data) title.rat = [{ v: 'R18' }];
    await route.fulfill({ response, json: reply });
  });
  await holdClock(context);
  const page = await stage.open({ context, path: '/Player?resourceId=bear-in-the-bakery-s1e1&resourceType=tvepisode' });
  const finish = async () => {
    await moving(page);
    await goTo(page, 390);
    await page.getByText(/^NEXT EPISODE IN \d/).waitFor();
  };
  await finish();
  await passUntil(page, async () => routeOf(page) === 'ParentalPin');
  await enterPin(page);
  await finish();
  await passUntil(page, async () => page.url().includes('s1e3'));
  await moving(page);
});

it('asks for none before a title for all', async () => {
  const page = await stage.open({ context, path: play('paper-comets') });
  await page.locator('video').waitFor({ state: 'attached' });
  await reaches(page, 'Player');
});
