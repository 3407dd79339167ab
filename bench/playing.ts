// What playing costs: the time from the press on a card to the film's first picture, against a bare page with the same
// engine, film and requests; the memory that opened and closed films leave behind.
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page, Request } from 'playwright-core';
import { raise, type Stage } from '../e2e/harness';
import { reaches } from '../e2e/steps';
import { buildInto, median, record } from './shared/measured-build';
import { newViewer, row, scaleFor } from './shared/viewer';

const ROUNDS = 9;
const FLOOR_PAGE = 'bench/pages/playing.ts';
/** An episode that the viewer has begun to watch, and how far they have come. */
const TITLE = 'The Chandler';
const START_SECONDS = 21 * 60;
/** The first films load and compile what the later ones use again. */
const WARM_UP_FILMS = 15;
const FILMS = 10;

const noteFirstPicture = `
  addEventListener('click', () => {
    const pressed = performance.now();
    (function look() {
      const film = document.querySelector('video');
      if (film) film.requestVideoFrameCallback(() => { window.firstPictureMs = performance.now() - pressed; });
      else requestAnimationFrame(look);
    })();
  }, { capture: true, once: true });`;

/** Answers with the requests that follow from the press. */
const pressCard = async (page: Page): Promise<Request[]> => {
  const requests: Request[] = [];
  const card = page.getByRole('link', { name: TITLE, exact: true }).first();
  await card.waitFor();
  await page.waitForLoadState('networkidle');
  page.on('request', (request) => requests.push(request));
  await card.click();
  return requests;
};
const firstPicture = async (page: Page) => {
  const noted = await page.waitForFunction(() => (window as { firstPictureMs?: number }).firstPictureMs);
  return (await noted.jsonValue()) as number;
};

async function measurePress(stage: Stage) {
  const context = await newViewer(stage);
  const page = await context.newPage();
  await page.addInitScript({ content: noteFirstPicture });
  await page.goto(stage.application);
  const requests = await pressCard(page);
  const time = await firstPicture(page);
  await context.close();
  return { time, requests };
}

async function measureFloor(stage: Stage) {
  const page = await stage.blank();
  await page.addInitScript({ content: noteFirstPicture });
  await page.goto(`${stage.application}/bare.html`);
  await page.waitForLoadState('networkidle');
  await page.mouse.click(200, 200);
  const time = await firstPicture(page);
  await page.context().close();
  return time;
}

/** The application, and beside it the floor with the requests that lead to a film. */
async function raiseWithFloor(directory: string): Promise<Stage> {
  buildInto(directory);
  const chunks = buildInto(join(directory, 'floor'), { pages: [FLOOR_PAGE], base: '/floor/' });
  const floor = chunks.find(({ moduleIds }) => moduleIds.some((id) => id.endsWith(FLOOR_PAGE)));
  const stage = await raise({ directory });
  // Every round brings devices of its own, which leave without a word.
  await stage.control('settings', { maxStreams: 1000 });
  const { requests } = await measurePress(stage);
  const leading = requests.filter(
    (request) => request.url().startsWith(stage.services) && !/\/(media|img|_control)\//.test(request.url()),
  );
  const authorized = leading.findIndex((request) => request.url().endsWith('/player/authorize'));
  const data = { requests: leading.slice(0, authorized + 1).map(record), start: START_SECONDS };
  const page = `<!doctype html>
<div id="root"></div>
<script>window.playing = ${JSON.stringify(data).replaceAll('<', '\\u003c')};</script>
<script type="module" src="/floor/${floor?.fileName}"></script>`;
  writeFileSync(join(directory, 'bare.html'), page);
  return stage;
}

async function measureOpening(stage: Stage) {
  const times: number[] = [];
  const floors: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    floors.push(await measureFloor(stage));
    times.push((await measurePress(stage)).time);
  }
  return { value: median(times), floor: median(floors) };
}

/** Opens and closes films, and compares what the page holds. */
async function measureMemory(stage: Stage) {
  const context = await newViewer(stage);
  const page = await context.newPage();
  await page.goto(stage.application);
  const weigh = await scaleFor(page);
  const watch = async (films: number) => {
    for (let film = 0; film < films; film++) {
      await pressCard(page);
      await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);
      await page.waitForTimeout(500);
      await page.goBack();
      await reaches(page, 'Home');
      await page.waitForFunction(() => !document.querySelector('video'));
    }
    await page.waitForLoadState('networkidle');
  };
  await watch(WARM_UP_FILMS);
  const floor = await weigh();
  await watch(FILMS);
  const value = await weigh();
  await context.close();
  return { value, floor };
}

export async function run(): Promise<{ name: string; value: number; floor: number; ratio: number; unit: string }[]> {
  const directory = mkdtempSync(join(tmpdir(), 'playing-'));
  try {
    const stage = await raiseWithFloor(directory);
    const opening = await measureOpening(stage);
    const memory = await measureMemory(stage);
    await stage.close();
    return [
      row('press to first picture', 'ms', opening),
      row(`memory after ${FILMS} more films, against before`, 'MB', memory),
    ];
  } finally {
    rmSync(directory, { recursive: true, force: true });
  }
}
