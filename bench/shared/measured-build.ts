// What the benchmarks of the whole application share: a build whose libraries stand apart, so that a bare page can load
// the same ones, and visits that note when something stands in the page.
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import type { Page, Request } from 'playwright-core';
import type { Stage } from '../../e2e/harness';

export interface Chunk {
  name: string;
  fileName: string;
  moduleIds: string[];
  isEntry: boolean;
  /** The files that it loads before it runs. */
  imports: string[];
}

/** A production build. Libraries named in `apart` come in a file of their own, `pages` beside the application. */
export function buildInto(
  directory: string,
  { apart = [] as string[], pages = [] as string[], base = '/' } = {},
): Chunk[] {
  const program = join(import.meta.dirname, '../build-application.mjs');
  const output = execFileSync('node', [program, directory], {
    input: JSON.stringify({ apart, pages, base }),
    encoding: 'utf8',
    maxBuffer: 100_000_000,
    stdio: ['pipe', 'pipe', 'ignore'],
  });
  return JSON.parse(output.slice(output.lastIndexOf('\n')));
}

/** The libraries in those of the built files that a page has loaded. */
export const librariesOf = (chunks: Chunk[], scripts: string[]): string[] =>
  chunks
    .filter(({ fileName }) => scripts.includes(fileName))
    .flatMap(({ moduleIds }) => moduleIds)
    .filter((id) => id.includes('node_modules'));

/** Opens an address, and says what it loaded until the text stood there, and after how many milliseconds that was. */
export async function visit(stage: Stage, page: Page, path: string, text = '') {
  const scripts: string[] = [];
  const requests: Request[] = [];
  page.on('request', (request) => {
    if (request.url().startsWith(stage.services)) requests.push(request);
    else if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname.slice(1));
  });
  // The loader has no text.
  const look = `
    (function look() {
      const shown = document.getElementById('root')?.textContent;
      if (shown && shown.includes(${JSON.stringify(text)})) window.drawnMs = performance.now();
      else requestAnimationFrame(look);
    })();`;
  await page.addInitScript({ content: look });
  await page.goto(`${stage.application}${path}`);
  const noted = await page.waitForFunction(() => (window as { drawnMs?: number }).drawnMs);
  const time = (await noted.jsonValue()) as number;
  return { time, scripts: [...new Set(scripts)], requests: [...requests] };
}

export interface RecordedRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: string | null;
}

/** A request as a bare page can make it again. */
export const record = (request: Request): RecordedRequest => ({
  url: request.url(),
  method: request.method(),
  headers: Object.fromEntries(
    Object.entries(request.headers()).filter(([name]) => /^(x-|authorization|content-type|accept$)/.test(name)),
  ),
  body: request.postData(),
});

export const median = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
