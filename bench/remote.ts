// What a remote control feels like on a page of forty rails with twenty titles each: the time from a key press until the
// next card has the focus on the screen, and the frames kept, while a key is held down.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { raise } from '../e2e/harness';
import { shown } from '../e2e/steps';
import { buildInto } from './shared/measured-build';
import { newViewer, row } from './shared/viewer';

/** How often a held key repeats. */
const REPEAT_MS = 33;
const FRAME_MS = 17;
/** Down through the rails, which load meanwhile, and along some of them. */
export const ROAD = [
  ...Array<string>(38).fill('ArrowDown'),
  ...Array<string>(18).fill('ArrowRight'),
  ...Array<string>(30).fill('ArrowUp'),
  ...Array<string>(18).fill('ArrowRight'),
];

/** Holds the keys down one after the other. Says how long each took to show, and how long the frames were. */
export async function hold(page: Page, keys: readonly string[]) {
  await page.evaluate(() => {
    const seen = { times: [] as number[], frames: [] as number[], isOver: false };
    Object.assign(window, { seen });
    window.addEventListener(
      'keydown',
      ({ timeStamp }) => {
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => seen.times.push(performance.now() - timeStamp); // the frame is on its way
          port2.postMessage(0);
        });
      },
      true,
    );
    let last = performance.now();
    requestAnimationFrame(function next(now) {
      seen.frames.push(now - last);
      last = now;
      if (!seen.isOver) requestAnimationFrame(next);
    });
  });
  for (const key of keys) {
    await page.keyboard.down(key);
    await page.waitForTimeout(REPEAT_MS);
  }
  return page.evaluate(() => {
    const { seen } = window as unknown as { seen: { times: number[]; frames: number[]; isOver: boolean } };
    seen.isOver = true;
    return { times: seen.times, frames: seen.frames.slice(2) };
  });
}

export const slowest = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length * 0.95)];
export const percentInTime = (frames: number[]) =>
  (100 * frames.filter((time) => time <= FRAME_MS).length) / frames.length;

export async function run() {
  const directory = mkdtempSync(join(tmpdir(), 'remote-'));
  try {
    buildInto(directory);
    const stage = await raise({ directory });
    await stage.control('settings', { storefront: 'archive' });
    const context = await newViewer(stage, 'tv');
    const open = async () => {
      const page = await stage.open({ device: 'tv', context });
      await shown(page, 'Shelf 2').waitFor();
      await page.waitForFunction(() => document.activeElement?.getAttribute('aria-labelledby'));
      return page;
    };
    const resting = await open();
    await resting.waitForLoadState('networkidle');
    // keys that mean nothing to the page
    const floor = await hold(resting, Array<string>(ROAD.length).fill('F9'));
    await resting.close();
    const page = await open();
    const walked = await hold(page, ROAD);
    const end = await page.evaluate(() => document.activeElement?.getAttribute('aria-labelledby'));
    await stage.close();
    if (!end?.endsWith('-18')) throw new Error(`A key was lost on the way: the focus ended at ${end}`);
    return [
      row('key press to the focus on the next card, 95th percentile, while rails load', 'ms', {
        value: slowest(walked.times),
        floor: slowest(floor.times),
      }),
      row(`frames within ${FRAME_MS} ms while a key is held down, against a page at rest`, '%', {
        value: percentInTime(walked.frames),
        floor: percentInTime(floor.frames),
      }),
    ];
  } finally {
    rmSync(directory, { recursive: true, force: true });
  }
}
