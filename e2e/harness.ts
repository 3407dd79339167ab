import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { startServices } from '../services/server';
import { localSettings, withSettings } from '../tools/settings.mts';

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

/** What the README advises, with the local services in place of a broadcaster's. */
export const CONTENT_POLICY = [
  "default-src 'self'",
  "script-src 'self' 'wasm-unsafe-eval'",
  "style-src 'self' 'unsafe-inline'",
  'connect-src http:',
  'img-src http: data: blob:',
  'media-src http: data: blob:',
  'worker-src blob:',
  'frame-src http:',
  "frame-ancestors 'self'",
].join('; ');

/** Calls one of the control addresses of local services. */
export const controlOf =
  (services: string) =>
  async <T = unknown>(path: string, body?: unknown): Promise<T> => {
    const reply = await fetch(`${services}/_control/${path}`, {
      method: body === undefined ? 'GET' : 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await reply.text();
    return text ? JSON.parse(text) : (undefined as T);
  };

/** Serves the built application; every path that names no file answers its page. */
function serveApplication(settings: Record<string, string>, directory: string, contentPolicy: string) {
  const page = withSettings(readFileSync(join(directory, 'index.html'), 'utf8'), settings);
  let assets = 'assets/';
  const server = createServer((request, response) => {
    const address = normalize(decodeURIComponent(new URL(`http://local${request.url}`).pathname));
    const path = join(directory, address.replace(assets, 'assets/'));
    const type = TYPES[extname(path)] ?? 'application/octet-stream';
    if (address.startsWith('/assets/') && assets !== 'assets/') {
      response.statusCode = 404;
      response.end();
    } else if (path !== join(directory, '/') && existsSync(path) && statSync(path).isFile()) {
      response.setHeader('Content-Type', type);
      if (assets === 'assets/' || !type.startsWith('text/')) createReadStream(path).pipe(response);
      else response.end(readFileSync(path, 'utf8').replaceAll('assets/', assets));
    } else {
      response.setHeader('Content-Type', 'text/html');
      response.setHeader('Content-Security-Policy', contentPolicy);
      response.end(page.replaceAll('assets/', assets));
    }
  });
  return new Promise<{ url: string; release(): void; close(): void }>((done) =>
    server.listen(0, '127.0.0.1', () =>
      done({
        url: `http://localhost:${(server.address() as AddressInfo).port}`,
        release: () => {
          assets = 'new-assets/';
        },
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
  /** An ordinary window: the address names no device. */
  computer: { width: 1440, height: 900 },
};

export interface Stage {
  /** The address of the local services. */
  services: string;
  /** The address of the application. */
  application: string;
  /** A page with empty storage that shows nothing yet. */
  blank(device?: keyof typeof SIZES, pixelRatio?: number): Promise<Page>;
  /** A page with empty storage; `context` keeps the storage of an earlier page. */
  open(options?: { device?: keyof typeof SIZES; path?: string; context?: BrowserContext }): Promise<Page>;
  /** Puts a new release in the place of the files that are served: theirs have other names. */
  release(): void;
  /** Calls one of the services' control addresses. */
  control<T = unknown>(path: string, body?: unknown): Promise<T>;
  /** Closes all pages with what they stored. */
  clear(): Promise<void>;
  close(): Promise<void>;
}

type StageOptions = Parameters<typeof startServices>[0] & {
  /** Where the build lies. */
  directory?: string;
  /** What pages may load and run. */
  contentPolicy?: string;
};

/** The built application with local services of its own. */
export async function raise({
  directory = process.env.DIST ?? 'dist',
  contentPolicy = CONTENT_POLICY,
  ...options
}: StageOptions = {}): Promise<Stage> {
  const services = await startServices({ port: 0, quiet: true, ...options });
  const application = await serveApplication(localSettings(services.url), directory, contentPolicy);
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    // Whatever a test does in a page counts as a press; without this, a film plays only where that came in time.
    args: ['--autoplay-policy=no-user-gesture-required'],
  });
  const newContext = (device: keyof typeof SIZES, pixelRatio = 1) =>
    browser.newContext({
      viewport: SIZES[device],
      deviceScaleFactor: pixelRatio,
      hasTouch: device === 'phone' || device === 'tablet',
      permissions: ['notifications'],
    });
  return {
    services: services.url,
    application: application.url,
    release: application.release,
    blank: async (device = 'phone', pixelRatio) => (await newContext(device, pixelRatio)).newPage(),
    async open({ device = 'phone', path = '/', context } = {}) {
      const page = await (context ?? (await newContext(device))).newPage();
      const address = new URL(path, application.url);
      if (device !== 'computer') address.searchParams.set('device', device);
      if (device === 'tv') address.searchParams.set('system', 'ios');
      await page.goto(address.href);
      return page;
    },
    control: controlOf(services.url),
    clear: async () => {
      await Promise.all(browser.contexts().map((context) => context.close()));
    },
    async close() {
      await browser.close();
      application.close();
      await services.close();
    },
  };
}
