// What a start costs: the first download, and the time until the first screen and a signed-in viewer's first rail are
// drawn. The floor of each is a bare page that loads the same libraries and makes the same requests, one after the other.
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { raise, type Stage } from '../e2e/harness';
import { beginSession, leaveTraces, signInPage } from '../e2e/storage';
import {
  buildInto,
  type Chunk,
  librariesOf,
  median,
  type RecordedRequest,
  record,
  visit,
} from './shared/measured-build';
import { listen, reportOf, unwatchedBrowser } from './shared/unwatched';
import { newViewer, row } from './shared/viewer';

const ROUNDS = 9;
const RAILS_PAGE = 'bench/pages/storefront.tsx';

interface Start {
  /** What stands there at its end; any text where it's empty. */
  text: string;
  isSignedIn: boolean;
  /** The floor's page in `bench/pages`, if it draws more than a text. */
  page?: string;
}
const FIRST_SCREEN: Start = { text: '', isSignedIn: false };
const FIRST_RAIL: Start = { text: 'Shelf 1', isSignedIn: true, page: RAILS_PAGE };

const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const textPage = (libraries: string[], requests: RecordedRequest[]) => `<script type="module">
${libraries.map((file) => `import '/floor/${file}';`).join('\n')}
for (const { url, method, headers, body } of ${inScript(requests)}) {
  await (await fetch(url, { method, headers, body })).text();
}
const text = document.createElement('p');
text.textContent = 'Welcome';
document.getElementById('root').append(text);
</script>`;

const railsPage = (script: string, requests: RecordedRequest[], services: string) => {
  const storefront = requests.findIndex(({ url }) => url.includes('/catalog/storefront/'));
  const data = {
    requests: requests.slice(0, storefront + 1),
    pictures: `${services}/img/image/{id}/0-16x9?width=183`,
  };
  return `<script>window.storefront = ${inScript(data)};</script>
<script type="module" src="/floor/${script}"></script>`;
};

/** Builds the floor beside the application, from what the application loads and asks for until the text stands there. */
async function layFloor(stage: Stage, directory: string, chunks: Chunk[], { text, isSignedIn, page }: Start) {
  const context = isSignedIn ? await newViewer(stage) : (await stage.blank()).context();
  const { scripts, requests } = await visit(stage, await context.newPage(), '/', text);
  await context.close();
  const floor = buildInto(join(directory, 'floor'), {
    base: '/floor/',
    apart: librariesOf(chunks, scripts),
    pages: page ? [page] : [],
  });
  const recorded = requests.map(record);
  if (!page) {
    const libraries = floor.filter(({ name }) => name === 'apart').map(({ fileName }) => fileName);
    return textPage(libraries, recorded);
  }
  const script = floor.find(({ moduleIds }) => moduleIds.some((id) => id.endsWith(page)));
  return railsPage(script?.fileName ?? '', recorded, stage.services);
}

async function measure(directory: string, chunks: Chunk[], start: Start) {
  const listener = await listen();
  const report = reportOf(start.text, listener);
  const built = readFileSync(join(directory, 'index.html'), 'utf8');
  writeFileSync(join(directory, 'index.html'), built.replace('<head>', `<head>${report}`));
  const stage = await raise({ directory, contentPolicy: '' }); // its pages report by scripts of their own
  await stage.control('settings', { storefront: 'archive' });
  const floor = await layFloor(stage, directory, chunks, start);
  writeFileSync(join(directory, 'bare.html'), `<!doctype html>${report}<div id="root"></div>${floor}`);
  writeFileSync(join(directory, 'sign-in.html'), await signInPage(listener.url, await leaveTraces(stage)));

  const open = await unwatchedBrowser(stage);
  const time = async (path: string) => {
    const page = `${stage.application}${path}`;
    if (!start.isSignedIn) return Number(await open(listener, page));
    const session = encodeURIComponent(JSON.stringify(await beginSession(stage)));
    return Number(await open(listener, page, `${stage.application}/sign-in.html#${session}`));
  };
  const times: Record<string, number[]> = { '/': [], '/bare.html': [] };
  for (let round = -1; round < ROUNDS; round++) {
    const paths = round % 2 ? ['/', '/bare.html'] : ['/bare.html', '/'];
    for (const path of paths) {
      const taken = await time(path);
      if (round >= 0) times[path].push(taken);
    }
  }
  await stage.close();
  listener.close();
  writeFileSync(join(directory, 'index.html'), built);
  return { value: median(times['/']), floor: median(times['/bare.html']) };
}

/** The scripts that the page names, with all that they load before they run. */
function firstDownload(chunks: Chunk[]): string[] {
  const files = new Set(chunks.filter(({ isEntry }) => isEntry).map(({ fileName }) => fileName));
  for (const file of files) {
    for (const needed of chunks.find(({ fileName }) => fileName === file)?.imports ?? []) files.add(needed);
  }
  return [...files];
}

export async function run(): Promise<{ name: string; value: number; floor?: number; ratio?: number; unit: string }[]> {
  const directory = mkdtempSync(join(tmpdir(), 'start-up-'));
  try {
    const chunks = buildInto(directory);
    const bytes = firstDownload(chunks).map((file) => gzipSync(readFileSync(join(directory, file))).length);
    return [
      { name: 'first download, compressed', value: bytes.reduce((sum, size) => sum + size) / 1000, unit: 'kB' },
      row('navigation to first screen', 'ms', await measure(directory, chunks, FIRST_SCREEN)),
      row('navigation to first rail', 'ms', await measure(directory, chunks, FIRST_RAIL)),
    ];
  } finally {
    rmSync(directory, { recursive: true, force: true });
  }
}
