// On a television Back leads to where one was, to the card itself.
import type { Page } from 'playwright-core';
import { beforeEach, describe, expect, it } from 'vitest';
import { holdClock, pass, passUntil } from './clock';
import { focuses, holdBanners, remote } from './remote';
import { provideStage } from './stage';
import { isUncovered, moving, routeOf } from './steps';
import { signIn } from './storage';

const stage = provideStage();
beforeEach(async () => {
  await holdBanners(stage);
});

/** Where the focus has come to rest: on a card by its title, on anything by its place. Buttons may change their texts. */
async function focusSpot(page: Page) {
  const read = () =>
    page.evaluate(async () => {
      // What moves has begun to after two frames. They are the browser's own: those of a held clock come also while it's
      // too busy to draw, and a row that still scrolls would seem to rest.
      for (const _ of [1, 2]) {
        await new Promise<void>((drawn) => {
          const frame = new IntersectionObserver(() => {
            frame.disconnect();
            drawn();
          });
          frame.observe(document.body);
        });
      }
      const moves = document.getAnimations().filter((one) => one instanceof CSSTransition);
      await Promise.allSettled(moves.map(({ finished }) => finished));
      const { activeElement: active, body } = document;
      if (!active || active === body) return 'nowhere';
      const { left, top } = active.getBoundingClientRect();
      const card = document.getElementById(active.getAttribute('aria-labelledby') ?? '') ?? active;
      const title = card.ariaLabel ?? card.querySelector('[aria-label]')?.ariaLabel;
      return `${active.role === 'link' ? title : active.role} at ${Math.round(left)}, ${Math.round(top)}`;
    });
  let spot = await read();
  for (let before = ''; spot !== before; spot = await read()) {
    before = spot;
    await page.waitForTimeout(60);
  }
  return spot;
}

async function enter(page: Page, from: string) {
  await remote(page, 'Enter');
  await expect.poll(() => focusSpot(page), { message: `into ${from}` }).not.toBe(from);
  await focuses(page, /./);
  if (routeOf(page) === 'Player') await moving(page);
  await pass(page, 1500, 500); // what the page asks for has come, too
}

async function leave(page: Page, to: string) {
  // Back closes the player's bar first.
  if (routeOf(page) === 'Player') await passUntil(page, () => page.getByLabel('Transport bar').isHidden());
  await remote(page, 'Escape');
  const isBack = () => expect.poll(() => focusSpot(page), { message: 'after Back' }).toBe(to);
  await isBack();
  await pass(page, 2000);
  await isBack();
}

// ">" goes into what has the focus, and "<" back to it.
const PLAYED = '> <';
const SIMILAR = 'Down Right > <';
const TITLE = `${PLAYED} Down > Down ${PLAYED} < Down > Down ${PLAYED} <`;
const TABBED_TITLE = `${PLAYED} Down > Down Down Right ${PLAYED} < Right Right > ${SIMILAR} <`;

describe.each([
  ['wexa', 'ios', TITLE],
  ['zirvo', 'android', TABBED_TITLE],
  ['vy', 'ios', TABBED_TITLE],
  ['brel', 'android', TABBED_TITLE],
])('leads back to where one was in %s', (edition, system, title) => {
  it.each([
    ['/', `Right > < Down Down Down Down Right Right > ${title} <`],
    ['/Categories', `Down > Right Down > ${PLAYED} < <`],
    ['/MyHub', 'Down Right > <'],
    ['/Search', 'Down Down Down Down Right > <'],
    ['/More', 'Down Down > < Down > <'],
  ])('from everything on %s', async (path, way) => {
    const page = await stage.blank('tv');
    await signIn(stage, page.context(), undefined, edition);
    await holdClock(page.context());
    await page.goto(`${stage.application}${path}?device=tv&system=${system}`);
    await isUncovered(page);
    await expect.poll(() => focusSpot(page)).not.toBe('nowhere');
    await pass(page, 1000); // the viewer's own rails come later
    const entered: string[] = [];
    for (const step of way.split(' ')) {
      if (step === '>') {
        entered.push(await focusSpot(page));
        await enter(page, entered.at(-1) as string);
      } else if (step === '<') await leave(page, entered.pop() as string);
      else await remote(page, step);
    }
  });
});
