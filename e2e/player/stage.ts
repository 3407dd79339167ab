// Opens the page with the player against local services of its own.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { build, type PreviewServer, preview } from 'vite';
import { expect } from 'vitest';
import { type RunningServices, startServices } from '../../services/server';
import { createClient } from '../../services/testClient';
import type { NativePlayerConfig } from '../../src/platform/player';

export interface PlayerStage {
  services: RunningServices;
  client: ReturnType<typeof createClient>;
  /** A page whose player acts for somebody who is signed in. */
  open(email?: string, query?: string, prepare?: (page: Page) => Promise<unknown>): Promise<Page>;
  close(): Promise<void>;
}

export async function raisePlayer(): Promise<PlayerStage> {
  const outDir = mkdtempSync(join(tmpdir(), 'player-'));
  const common = { configFile: resolve('vite.config.mts'), logLevel: 'error' as const };
  const input = resolve('e2e/player/index.html');
  await build({ ...common, build: { outDir, emptyOutDir: true, rolldownOptions: { input } } });
  const server: PreviewServer = await preview({
    ...common,
    build: { outDir },
    preview: { port: 0, host: 'localhost' },
  });
  const browser: Browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const services = await startServices({ port: 0, quiet: true });
  const client = createClient(services);

  return {
    services,
    client,
    async open(email = 'ana@example.com', query = '', prepare) {
      const { tokens, reply } = await client.signIn(email);
      const { 'X-Authorization': token } = await client.profileHeaders(tokens.accessToken, reply.contactID);
      const page = await (await browser.newContext({ viewport: { width: 412, height: 917 } })).newPage();
      await prepare?.(page);
      await page.goto(`${server.resolvedUrls?.local[0]}e2e/player/index.html?${query}`);
      await page.waitForFunction(() => window.stage);
      await page.evaluate(([url, viewer]) => window.stage.signIn(url, viewer), [services.url, token]);
      return page;
    },
    async close() {
      await browser.close();
      await server.close();
      await services.close();
      rmSync(outDir, { recursive: true, force: true });
    },
  };
}

/** Starts a title as the application does, with more of a configuration than it comes with. */
export const start = (page: Page, asset: string | object, more: Partial<NativePlayerConfig> = {}) =>
  page.evaluate(
    async ([asked, extra]) => {
      const player = await window.stage.open({ ...(await window.stage.authorize(asked)), ...extra });
      await player.play();
    },
    [typeof asset === 'string' ? { mediaID: asset } : asset, more] as const,
  );

/** Expects something of what comes in time. */
export const within = <Value>(read: () => Promise<Value>, timeout = 10_000) => expect.poll(read, { timeout });

type Report = [string, ...unknown[]];
export const reportsOf = (page: Page) => page.evaluate(() => window.stage.reports) as Promise<Report[]>;
/** The error that has ended the film. The other reports go on after it. */
export const failureOf = async (page: Page) => (await reportsOf(page)).find(([name]) => name === 'onError')?.[1];
/** The playback states in their order, one for each change. */
export const statesOf = async (page: Page) =>
  (await reportsOf(page))
    .filter(([name]) => name === 'onStateChanged')
    .map(([, state]) => state)
    .filter((state, index, all) => state !== all[index - 1]);
export const position = (page: Page) => page.evaluate(() => window.stage.player.getCurrentTimeInWindowMs());
