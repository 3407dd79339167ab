import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { SIZES } from '../harness';

const outDir = mkdtempSync(join(tmpdir(), 'platform-'));
let server: PreviewServer;
let browser: Browser;
let address: string;

beforeAll(async () => {
  const common = { configFile: resolve('vite.config.mts'), logLevel: 'error' as const };
  const input = resolve('e2e/platform/index.html');
  await build({ ...common, build: { outDir, emptyOutDir: true, rolldownOptions: { input } } });
  server = await preview({ ...common, build: { outDir }, preview: { port: 0, host: 'localhost' } });
  address = `${server.resolvedUrls?.local[0]}e2e/platform/index.html`;
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
});
afterAll(async () => {
  await browser?.close();
  await server?.close();
  rmSync(outDir, { recursive: true, force: true });
});

const open = async (device: keyof typeof SIZES, context?: BrowserContext) => {
  const page = await (context ?? (await browser.newContext({ viewport: SIZES[device] }))).newPage();
  await page.goto(`${address}?device=${device}`);
  await page.getByTestId('card0-0').waitFor();
  return page;
};
const logged = (page: Page) => page.evaluate(() => window.platform.log);
const expectFocus = (page: Page, id: string) => page.locator(`[data-testid="${id}"]:focus`).waitFor();
const press = async (page: Page, keys: string, target: string) => {
  for (const key of keys.split(' ')) await page.keyboard.press(key === 'Enter' ? key : `Arrow${key}`);
  await expectFocus(page, target);
};

it('moves focus by remote control through rails, menu and dialog', async () => {
  const page = await open('tv');
  await expectFocus(page, 'card0-0');
  await press(page, 'Right Right', 'card0-2');
  await press(page, 'Down', 'card1-0');
  await press(page, 'Right Right Right Right', 'card1-2');
  await press(page, 'Up', 'card0-2');
  await press(page, 'Left Left Left', 'menu0');
  await press(page, 'Up Down Down', 'menu1');
  await press(page, 'Enter Right', 'card0-0');
  await expect.poll(() => logged(page)).toEqual(expect.arrayContaining(['menu opens', 'press menu1', 'menu closes']));

  await press(page, 'Enter', 'no');
  await press(page, 'Right Down Left', 'yes');
  await page.keyboard.press('Escape');
  await expectFocus(page, 'card0-0');

  await page.keyboard.down('Enter');
  await expect.poll(() => logged(page)).toContain('long press 0-0');
  await page.keyboard.up('Enter');
  await press(page, 'Right', 'card0-1'); // no press on top: it would have opened the dialog
});

it('reports the lines of a text as the browser breaks them', async () => {
  const page = await open('phone');
  await expect.poll(() => logged(page)).toContain('one two |three |four');

  // Below another page it has none.
  await page.evaluate(async () => {
    const { style } = document.body;
    const nextFrame = () => new Promise(requestAnimationFrame);
    style.display = 'none';
    await nextFrame().then(nextFrame);
    style.display = '';
    await nextFrame().then(nextFrame);
  });
  expect(await logged(page)).not.toContain('');
});

it('turns the stage with the orientation, and the pointer with it', async () => {
  const page = await open('phone');
  const size = () => page.getByTestId('size').textContent();
  expect(await size()).toBe('412 x 917');
  await page.evaluate(() => window.platform.orientation.lockToLandscape());
  await expect.poll(size).toBe('917 x 412');
  await page.getByTestId('menu1').click();
  await expect.poll(() => logged(page)).toContain('press menu1');
  await page.setViewportSize({ width: 917, height: 412 });
  await expect.poll(size).toBe('917 x 412');
  await page.evaluate(() => window.platform.orientation.lockToPortrait());
  await expect.poll(size).toBe('360 x 412');
  // What the browser's bars leave of a phone that's held sideways.
  await page.setViewportSize({ width: 917, height: 332 });
  await expect.poll(size).toMatch(/ 332$/);
  expect(await page.evaluate(() => window.platform.orientation.getOrientation())).toBe('PORTRAIT');
});

it('keeps secrets over a reload and for other tabs, where nobody can read them', async () => {
  const page = await open('phone');
  await page.evaluate(() => window.platform.secureStorage('app').setItem('token', 'plain-secret'));
  await page.reload();
  const read = () => window.platform.secureStorage('app').getItem('token');
  expect(await page.evaluate(read)).toBe('plain-secret');
  expect(await (await open('phone', page.context())).evaluate(read)).toBe('plain-secret');
  const state = await page.context().storageState({ indexedDB: true });
  expect(JSON.stringify(state)).not.toContain('plain-secret');
  const canLeave = await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((done) => {
      const request = indexedDB.open('secure-storage');
      request.onsuccess = () => done(request.result);
    });
    return new Promise((done) => {
      const request = database.transaction('keys').objectStore('keys').get('main');
      request.onsuccess = () => done((request.result as CryptoKey).extractable);
    });
  });
  expect(canLeave).toBe(false);
});

it('gives the open pages of a browser their turns one after the other', async () => {
  const first = await open('phone');
  const second = await open('phone', first.context());
  const take = (page: Page) => page.evaluateHandle(() => window.platform.takeTurn('job'));
  const turn = await take(first);
  let hasBegun = false;
  const secondTurn = take(second).then(() => {
    hasBegun = true;
  });
  await logged(second);
  expect(hasBegun).toBe(false);
  await turn.evaluate((end) => end?.());
  await secondTurn;
  const thirdTurn = take(first);
  await second.close(); // and with it the turn that it had
  await thirdTurn;
});

it('starts with a fresh key where something else lies in its place', async () => {
  const page = await open('phone');
  const keep = () => window.platform.secureStorage('app').setItem('token', 'one');
  await page.evaluate(keep);
  await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((done) => {
      const request = indexedDB.open('secure-storage');
      request.onsuccess = () => done(request.result);
    });
    const transaction = database.transaction('keys', 'readwrite');
    transaction.objectStore('keys').put('no key', 'main');
    await new Promise((done) => {
      transaction.oncomplete = done;
    });
  });
  await page.reload();
  const read = () => window.platform.secureStorage('app').getItem('token');
  expect(await page.evaluate(read)).toBeNull();
  await page.evaluate(keep);
  await page.reload();
  expect(await page.evaluate(read)).toBe('one');
});
