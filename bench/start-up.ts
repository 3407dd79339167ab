// What the first screen costs: the script that it loads, and the time until it stands against a bare page that loads
// the same libraries, makes the same requests in the same order and draws one text.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Request } from 'playwright-core';
import { raise, type Stage } from '../e2e/harness';

const ROUNDS = 9;

interface Recorded {
  url: string;
  method: string;
  headers: Record<string, string>;
  body: string | null;
}

interface Chunk {
  name: string;
  fileName: string;
  moduleIds: string[];
}

/** A production build; libraries named in `apart` come in a file of their own. */
function buildInto(directory: string, apart: string[] = []): Chunk[] {
  const program = join(import.meta.dirname, 'build-application.mjs');
  const output = execFileSync('node', [program, directory], {
    input: JSON.stringify(apart),
    encoding: 'utf8',
    maxBuffer: 100_000_000,
    stdio: ['pipe', 'pipe', 'ignore'],
  });
  return JSON.parse(output.slice(output.lastIndexOf('\n')));
}

/** Notes in the page when its first text stands, counted from the start of the navigation. The loader has no text. */
const NOTE_FIRST_TEXT = `
(function look() {
  if (document.getElementById('root')?.textContent) window.firstTextMs = performance.now();
  else requestAnimationFrame(look);
})();`;

async function load(stage: Stage, path: string) {
  const page = await stage.blank();
  const scripts: string[] = [];
  const requests: Request[] = [];
  page.on('request', (request) => {
    if (request.url().startsWith(stage.services)) requests.push(request);
    else if (request.resourceType() === 'script') scripts.push(new URL(request.url()).pathname.slice(1));
  });
  await page.addInitScript({ content: NOTE_FIRST_TEXT });
  await page.goto(`${stage.application}${path}`);
  const noted = await page.waitForFunction(() => (window as { firstTextMs?: number }).firstTextMs);
  const time = (await noted.jsonValue()) as number;
  const seen = [...requests];
  await page.context().close();
  return { time, scripts: [...new Set(scripts)], requests: seen };
}

const record = async (request: Request): Promise<Recorded> => ({
  url: request.url(),
  method: request.method(),
  headers: Object.fromEntries(
    Object.entries(request.headers()).filter(([name]) => /^(x-|authorization|content-type|accept$)/.test(name)),
  ),
  body: request.postData(),
});

const barePage = (libraries: string[], requests: Recorded[]) => `<!doctype html>
<div id="root"></div>
<script type="module">
${libraries.map((file) => `import '/${file}';`).join('\n')}
for (const { url, method, headers, body } of ${JSON.stringify(requests).replaceAll('<', '\\u003c')}) {
  await (await fetch(url, { method, headers, body })).text();
}
const text = document.createElement('p');
text.textContent = 'Welcome';
document.getElementById('root').append(text);
</script>`;

const median = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

export async function run(): Promise<{ name: string; value: number; floor?: number; ratio?: number; unit: string }[]> {
  const directory = mkdtempSync(join(tmpdir(), 'start-up-'));
  try {
    const chunks = buildInto(directory);
    const first = await raise({ directory });
    const { scripts } = await load(first, '/');
    await first.close();
    const libraries = chunks
      .filter(({ fileName }) => scripts.includes(fileName))
      .flatMap(({ moduleIds }) => moduleIds)
      .filter((id) => id.includes('node_modules'));

    const parted = buildInto(directory, libraries);
    const apart = parted.filter(({ name }) => name === 'libraries').map(({ fileName }) => fileName);
    const stage = await raise({ directory });
    const { scripts: loaded, requests } = await load(stage, '/');
    const bytes = loaded.reduce((sum, file) => sum + gzipSync(readFileSync(join(directory, file))).length, 0);
    writeFileSync(join(directory, 'bare.html'), barePage(apart, await Promise.all(requests.map(record))));

    const times: number[] = [];
    const floors: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      floors.push((await load(stage, '/bare.html')).time);
      times.push((await load(stage, '/')).time);
    }
    await stage.close();
    const value = median(times);
    const floor = median(floors);
    return [
      { name: 'script of the first screen, compressed', value: bytes / 1000, unit: 'kB' },
      { name: 'navigation to first screen', value, floor, ratio: value / floor, unit: 'ms' },
    ];
  } finally {
    rmSync(directory, { recursive: true, force: true });
  }
}
