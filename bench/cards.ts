// What it costs to draw a rail of content cards, against as many bare views with a picture and a text.
import { resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { build, type Rollup } from 'vite';
import { provideBrowser } from '../tools/browser';
import type { CardTimes } from './pages/cards';

const PHONE = { width: 412, height: 917 };
const PICTURE = '<svg xmlns="http://www.w3.org/2000/svg" width="320" height="180"/>';

/** The page's script as a production build has it, in one piece. */
async function buildPage(): Promise<string> {
  // A single output format makes Vite answer with one object, which the cast below relies on. The
  // iife form in one piece lets the runner add it as a plain script, with no further files to
  // load.
  const result = await build({
    logLevel: 'error',
    build: {
      write: false,
      rolldownOptions: {
        input: resolve(import.meta.dirname, 'pages/cards.tsx'),
        output: { format: 'iife', codeSplitting: false },
      },
    },
  });
  return (result as Rollup.RollupOutput).output[0].code;
}

export async function run(): Promise<{ name: string; value: number; floor: number; ratio: number; unit: string }[]> {
  const code = await buildPage();
  const browser = await chromium.launch({ executablePath: provideBrowser('measurements') });
  try {
    const page = await browser.newPage({ viewport: PHONE });
    // Both routes stand before the page opens, so no request of these two hosts leaves the
    // process. The pictures' host differs from the page's, hence the header that permits reading
    // across origins.
    await page.route('https://pictures.example/**', (route) =>
      route.fulfill({ contentType: 'image/svg+xml', body: PICTURE, headers: { 'Access-Control-Allow-Origin': '*' } }),
    );
    await page.route('https://page.example/', (route) =>
      route.fulfill({ contentType: 'text/html', body: '<!doctype html><div id="root"></div>' }),
    );
    // The script comes after the page, because it looks up the root element as soon as it runs.
    await page.goto('https://page.example/');
    await page.addScriptTag({ content: code });
    const times = await page.evaluate(() => (window as unknown as { measure(): Promise<CardTimes> }).measure());
    // The ratio says how many floors fit into the value: 12 ms against 4 ms gives 3.
    const row = (name: string, value: number, floor: number) => ({
      name,
      value,
      floor,
      ratio: value / floor,
      unit: 'ms',
    });
    return [
      row('a rail of 20 cards', times.first, times.firstFloor),
      row('the rail again, with new but equal records', times.again, times.againFloor),
    ];
  } finally {
    await browser.close();
  }
}
