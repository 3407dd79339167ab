// What the storefront costs once it stands: the frames that it keeps while forty rails scroll past; the cards that stay
// mounted; the memory that visits leave behind.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { raise, type Stage } from '../e2e/harness';
import { press, shown } from '../e2e/steps';
import { buildInto, visit } from './shared/measured-build';
import { newViewer, row, scaleFor } from './shared/viewer';

const FIRST_RAIL = 'Shelf 1';
/** An empty page of a headless browser keeps all of its frames within this time, but not within 16.7. */
const FRAME_MS = 17;
/** A brisk, steady swipe. */
const PIXELS_A_FRAME = 20;
/** The first visits load and compile what the later ones use again. */
const WARM_UP_VISITS = 10;
const VISITS = 20;

/** Scrolls on, some pixels with each frame, until a rail has come up from below. Says how long each frame took. */
const scrollTo = (page: Page, rail: string): Promise<number[]> =>
  page.evaluate(
    ([title, pixels]) => {
      const list = [...document.querySelectorAll('#root *')].findLast(
        ({ scrollHeight, clientHeight }) => clientHeight > innerHeight / 2 && scrollHeight > clientHeight,
      ) as Element;
      const hasCome = () => {
        const found = document.evaluate(`.//*[text()="${title}"]`, list, null, XPathResult.FIRST_ORDERED_NODE_TYPE);
        const element = found.singleNodeValue as Element | null;
        return !!element && element.getBoundingClientRect().bottom < innerHeight;
      };
      return new Promise<number[]>((done) => {
        const frames: number[] = [];
        let last = performance.now();
        requestAnimationFrame(function next(now) {
          frames.push(now - last);
          last = now;
          list.scrollTop += pixels;
          if (frames.length % 20 === 0 && hasCome()) done(frames.slice(1));
          else requestAnimationFrame(next);
        });
      });
    },
    [rail, PIXELS_A_FRAME] as const,
  );

/** The frames of a page that does nothing. */
const rest = (page: Page): Promise<number[]> =>
  page.evaluate(
    () =>
      new Promise<number[]>((done) => {
        const frames: number[] = [];
        let last = performance.now();
        requestAnimationFrame(function next(now) {
          frames.push(now - last);
          last = now;
          if (frames.length > 400) done(frames.slice(1));
          else requestAnimationFrame(next);
        });
      }),
  );

const percentInTime = (frames: number[]) => (100 * frames.filter((time) => time <= FRAME_MS).length) / frames.length;

const countCards = (page: Page) =>
  page.evaluate(() => {
    const cards = [...document.querySelectorAll('[data-testid="ResourceImage"]')];
    const inView = cards.filter((card) => {
      const { top, bottom, left, right } = card.getBoundingClientRect();
      return bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
    });
    return { value: cards.length, floor: inView.length };
  });

async function measureScrolling(stage: Stage) {
  const context = await newViewer(stage);
  const page = await context.newPage();
  await visit(stage, page, '/', FIRST_RAIL);
  await page.waitForLoadState('networkidle');
  const floor = percentInTime(await rest(page));
  const frames = await scrollTo(page, 'Shelf 30');
  const cards = await countCards(page);
  frames.push(...(await scrollTo(page, 'Shelf 40')));
  await context.close();
  return { frames: { value: percentInTime(frames), floor }, cards };
}

/** Leaves the storefront for another profile's, again and again, and compares what the page holds. */
async function measureMemory(stage: Stage) {
  const context = await newViewer(stage);
  const page = await context.newPage();
  await visit(stage, page, '/', FIRST_RAIL);
  const weigh = await scaleFor(page);
  const visitAgain = async (times: number) => {
    for (let turn = 0; turn < times; turn++) {
      await press(page, 'More');
      await press(page, turn % 2 ? 'Ana' : 'Ben');
      await shown(page, FIRST_RAIL).waitFor();
      await page.waitForLoadState('networkidle');
    }
  };
  await visitAgain(WARM_UP_VISITS);
  const floor = await weigh();
  await visitAgain(VISITS);
  const value = await weigh();
  await context.close();
  return { value, floor };
}

export async function run(): Promise<{ name: string; value: number; floor: number; ratio: number; unit: string }[]> {
  const directory = mkdtempSync(join(tmpdir(), 'storefront-'));
  try {
    buildInto(directory);
    const stage = await raise({ directory });
    await stage.control('settings', { storefront: 'archive' });
    const { frames, cards } = await measureScrolling(stage);
    const memory = await measureMemory(stage);
    await stage.close();
    return [
      row(`frames within ${FRAME_MS} ms while 40 rails scroll past, against a page at rest`, '%', frames),
      row('cards mounted after 30 rails, against those in view', 'cards', cards),
      row(`memory after ${VISITS} more visits, against before`, 'MB', memory),
    ];
  } finally {
    rmSync(directory, { recursive: true, force: true });
  }
}
