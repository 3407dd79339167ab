// What the first screen costs: the script that it loads, and the time until it stands against a bare page that loads
// the same libraries, makes the same requests in the same order and draws one text.
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { raise, type Stage } from '../e2e/harness';
import { buildInto, librariesOf, median, type RecordedRequest, record, visit } from './shared/measured-build';

const ROUNDS = 9;

const barePage = (libraries: string[], requests: RecordedRequest[]) => `<!doctype html>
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

async function load(stage: Stage, path: string) {
  const page = await stage.blank();
  const seen = await visit(stage, page, path);
  await page.context().close();
  return seen;
}

export async function run(): Promise<{ name: string; value: number; floor?: number; ratio?: number; unit: string }[]> {
  const directory = mkdtempSync(join(tmpdir(), 'start-up-'));
  try {
    const chunks = buildInto(directory);
    const first = await raise({ directory });
    const { scripts } = await load(first, '/');
    await first.close();

    const parted = buildInto(directory, { apart: librariesOf(chunks, scripts) });
    const apart = parted.filter(({ name }) => name === 'libraries').map(({ fileName }) => fileName);
    const stage = await raise({ directory });
    const { scripts: loaded, requests } = await load(stage, '/');
    const bytes = loaded.reduce((sum, file) => sum + gzipSync(readFileSync(join(directory, file))).length, 0);
    writeFileSync(join(directory, 'bare.html'), barePage(apart, requests.map(record)));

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
