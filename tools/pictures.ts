// Takes the README's pictures anew: the application with its local services, as a signed-in viewer finds it.
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { newViewer } from '../bench/shared/viewer';
import { raise, type SIZES, type Stage } from '../e2e/harness';
import { provideBrowser } from './browser';
import { run } from './run';

const FOLDER = 'docs';
const SETTLE_MS = 1500;

/** Home, once its pictures are there and what fades in has come. */
async function takeHome(stage: Stage, device: keyof typeof SIZES): Promise<Buffer> {
  const context = await newViewer(stage, device);
  const page = await stage.open({ context, device });
  await page.getByText('Continue Watching', { exact: true }).first().waitFor();
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(SETTLE_MS);
  return page.screenshot();
}

const keep = (picture: Buffer, name: string) =>
  sharp(picture).resize({ width: 1200 }).webp({ quality: 80 }).toFile(`${FOLDER}/${name}.webp`);

const asSource = (picture: Buffer) => `data:image/png;base64,${picture.toString('base64')}`;

async function main() {
  process.env.CHROMIUM_PATH = provideBrowser('measurements');
  run('vite', ['build', '--logLevel', 'warn']);
  mkdirSync(FOLDER, { recursive: true });
  const stage = await raise();

  await keep(await takeHome(stage, 'computer'), 'computer');

  // One after the other: each signs in anew.
  const television = await takeHome(stage, 'tv');
  const phone = await takeHome(stage, 'phone');
  const beside = await stage.blank('tv');
  await beside.setContent(`<style>
      main { display: flex; align-items: flex-end; gap: 40px; width: max-content }
      img { border: 10px solid #2b2b33; border-radius: 14px; height: 760px }
      img + img { border-radius: 44px; height: 700px }
    </style>
    <main><img src="${asSource(television)}"><img src="${asSource(phone)}"></main>`);
  await keep(await beside.locator('main').screenshot({ omitBackground: true }), 'television-and-phone');
  await stage.close();
  process.exit(0);
}

main().catch((error: Error) => {
  console.error(error);
  process.exit(1);
});
