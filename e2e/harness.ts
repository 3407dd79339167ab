import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { startServices } from '../services/server';
import { localSettings, withSettings } from '../tools/settings';

const DIST = 'dist';
const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** Serves the built application; every path that names no file answers its page. */
function serveApplication(settings: Record<string, string>) {
  const page = withSettings(readFileSync(join(DIST, 'index.html'), 'utf8'), settings);
  const server = createServer((request, response) => {
    const path = join(DIST, normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://local').pathname)));
    if (path !== join(DIST, '/') && existsSync(path) && statSync(path).isFile()) {
      response.setHeader('Content-Type', TYPES[extname(path)] ?? 'application/octet-stream');
      createReadStream(path).pipe(response);
    } else {
      response.setHeader('Content-Type', 'text/html');
      response.end(page);
    }
  });
  return new Promise<{ url: string; close(): void }>((done) =>
    server.listen(0, '127.0.0.1', () =>
      done({
        url: `http://localhost:${(server.address() as AddressInfo).port}`,
        close: () => {
          server.close();
          server.closeAllConnections();
        },
      }),
    ),
  );
}

export const SIZES = {
  phone: { width: 412, height: 917 },
  tablet: { width: 834, height: 1194 },
  tv: { width: 1920, height: 1080 },
};

export interface Stage {
  /** The address of the local services. */
  services: string;
  /** A page with empty storage; `context` keeps the storage of an earlier page. */
  open(options?: { device?: keyof typeof SIZES; path?: string; context?: BrowserContext }): Promise<Page>;
  /** Calls one of the services' control addresses. */
  control<T = unknown>(path: string, body?: unknown): Promise<T>;
  close(): Promise<void>;
}

/** The built application with local services of its own. */
export async function raise(options: Parameters<typeof startServices>[0] = {}): Promise<Stage> {
  const services = await startServices({ port: 0, quiet: true, ...options });
  const application = await serveApplication(localSettings(services.url));
  const browser: Browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  return {
    services: services.url,
    async open({ device = 'phone', path = '/', context } = {}) {
      const tab = context ?? (await browser.newContext({ viewport: SIZES[device], hasTouch: device !== 'tv' }));
      const page = await tab.newPage();
      const address = new URL(path, application.url);
      address.searchParams.set('device', device);
      if (device === 'tv') address.searchParams.set('system', 'ios');
      await page.goto(address.href);
      return page;
    },
    async control(path, body) {
      const reply = await fetch(`${services.url}/_control/${path}`, {
        method: body === undefined ? 'GET' : 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      return reply.json();
    },
    async close() {
      await browser.close();
      application.close();
      await services.close();
    },
  };
}
