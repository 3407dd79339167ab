// What a start costs on a phone's line: 1.6 Mbit/s, 150 ms there and back, a processor four times slower. The floor is a
// bare page over the same line: it loads the same libraries and makes the same requests, none of which waits for another,
// and then shows the same pictures.
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium } from 'playwright-core';
import { controlOf, raise, type Stage } from '../e2e/harness';
import { signIn } from '../e2e/storage';
import { layLine, type Passed, TRUST } from './shared/line';
import { buildInto, type Chunk, librariesOf, median } from './shared/measured-build';
import { row } from './shared/viewer';

const ROUNDS = 5;
const SLOWDOWN = 4;
const PHONE = { viewport: { width: 412, height: 823 }, deviceScaleFactor: 1.75, isMobile: true, hasTouch: true };

/**
 * Milliseconds on the page's own clock, which starts with the navigation. Pictures is 0 when the
 * page was told to expect none and none were noted by the time the text stood.
 */
interface Times {
  text: number;
  pictures: number;
}

/** Notes when the first text stands in the page, and when all pictures in sight do. The loader has no text. */
const NOTE_TIMES = `
  const times = {};
  const isInSight = (image) => {
    const { width, left, right, top, bottom } = image.getBoundingClientRect();
    return width > 60 && left < innerWidth - 20 && right > 20 && top < innerHeight - 90 && bottom > 0;
  };
  const isThere = ({ complete, naturalWidth }) => complete && naturalWidth > 0;
  (function look() {
    if (document.getElementById('root')?.textContent) times.text ??= performance.now();
    const pictures = [...document.images].filter(isInSight);
    if (pictures.length > 3 && pictures.every(isThere)) times.pictures = performance.now();
    if (times.text && (times.pictures || !window.hasPictures)) window.times = { pictures: 0, ...times };
    else requestAnimationFrame(look);
  })();`;

/**
 * Writes a value as a literal for an inline script. A `</script>` inside a recorded body would end
 * the script early, so each `<` becomes an escape that reads back as the same character.
 */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Libraries and requests all start at once, and the text appears when the last of them is there.
 * An empty body turns into undefined because fetch refuses a GET with any body, even an empty one.
 * The pictures are fetched by script, since an img element can't send the recorded headers, and
 * their 100 pixels pass the width test of the notes above.
 */
const barePage = (libraries: string[], requests: Passed[], pictures: Passed[]) => `<!doctype html>
<meta name="viewport" content="width=device-width" />
<div id="root"></div>
<script type="module">
const ask = ({ url, method, headers, body }) => fetch(url, { method, headers, body: body || undefined });
const libraries = ${inScript(libraries.map((file) => `/floor/${file}`))}.map((file) => import(file));
const answers = ${inScript(requests)}.map(async (request) => (await ask(request)).text());
await Promise.all([...libraries, ...answers]);
const root = document.getElementById('root');
root.append('Welcome');
for (const request of ${inScript(pictures)}) {
  const image = document.createElement('img');
  image.width = image.height = 100;
  root.append(image);
  ask(request).then(async (reply) => { image.src = URL.createObjectURL(await reply.blob()); });
}
</script>`;

async function measure(directory: string, chunks: Chunk[], isSignedIn: boolean) {
  const line = layLine();
  // The port is chosen before anything runs, because the services have to be raised with the
  // public address that the line gives to it. The application's port is known only afterwards, so
  // it's published second.
  const port = await line.findPort();
  const stage = await raise({ directory, port, publicUrl: await line.publish(port), contentPolicy: '' });
  const application = await line.publish(Number(new URL(stage.application).port));
  const services = `http://127.0.0.1:${port}`;
  // For signing in: the services are addressed directly on this machine, the application by its
  // address on the line.
  const beside: Stage = { ...stage, services, application, control: controlOf(services) };
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH, args: [TRUST] });

  const open = async (context: BrowserContext, path: string): Promise<Times> => {
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await page.addInitScript({ content: `window.hasPictures = ${isSignedIn};${NOTE_TIMES}` });
    // Narrowed only now, so that signing in and preparing the page don't run over the slow line.
    // Waiting for no more than the commit is enough, as the page itself notes the times.
    line.setNarrow(true);
    await page.goto(application + path, { waitUntil: 'commit' });
    const times = await page.waitForFunction(() => (window as { times?: Times }).times, undefined, { timeout: 60_000 });
    return times.jsonValue() as Promise<Times>;
  };
  const start = async (path: string) => {
    // Each start gets a new context, so no cache or storage is left from the one before.
    const context = await browser.newContext({ ...PHONE, permissions: ['notifications'] });
    await context.addInitScript({ content: 'globalThis.__name ??= (one) => one;' });
    if (isSignedIn) await signIn(beside, context);
    const times = await open(context, path);
    // A copy taken before the context closes, so later changes to the line's list don't reach the
    // caller.
    const passed = [...line.passed];
    await context.close();
    line.setNarrow(false); // what was still on its way would be overtaken
    return { times, passed };
  };

  // This start isn't timed. Its record decides what the bare page loads and asks for.
  const { passed } = await start('/?device=phone');
  // Turns an address into a path relative to the build, such as `/assets/a.js` into `assets/a.js`.
  const scripts = passed.filter(({ url }) => url.endsWith('.js')).map(({ url }) => new URL(url).pathname.slice(1));
  // Built below the directory that is being served. The base has to match the `/floor/` that the
  // bare page puts before each library, and `apart` is the name that the build gives to the group
  // of listed modules.
  const floor = buildInto(join(directory, 'floor'), { base: '/floor/', apart: librariesOf(chunks, scripts) });
  const libraries = floor.filter(({ name }) => name === 'apart').map(({ fileName }) => fileName);
  // Leaves out the application's own files, and the OPTIONS requests, which the browser sends by
  // itself where the bare page's requests need them.
  const asked = passed.filter(({ url, method }) => !url.startsWith(application) && method !== 'OPTIONS');
  const isPicture = ({ url }: Passed) => url.includes('/img/');
  const questions = asked.filter((request) => !isPicture(request)).map(withOwnHeaders);
  // The titles come with the storefront; where there's none, the last answer brings the first screen.
  const last = questions.findIndex(({ url }) => url.includes('/catalog/storefront/'));
  // Keeps everything up to and including the last one needed: found at index 3, the first four
  // remain. With -1, where nothing was found, all remain.
  const requests = last < 0 ? questions : questions.slice(0, last + 1);
  const page = barePage(libraries, requests, asked.filter(isPicture).map(withOwnHeaders));
  writeFileSync(join(directory, 'bare.html'), page);

  // The order of the keys matters: below, the first list is read as the value and the second as
  // the floor.
  const times: Record<string, Times[]> = { '/?device=phone': [], '/bare.html': [] };
  for (let round = 0; round < ROUNDS; round++) {
    // The two pages take turns within a round, so a machine that slows down over time affects both
    // alike.
    for (const path of Object.keys(times)) times[path].push((await start(path)).times);
  }
  await browser.close();
  await stage.close();
  const of = (name: keyof Times) => {
    const [value, bare] = Object.values(times).map((all) => median(all.map((one) => one[name])));
    return { value, floor: bare };
  };
  return { text: of('text'), pictures: of('pictures') };
}

/** Those that a script may set. */
const withOwnHeaders = (request: Passed): Passed => ({
  ...request,
  headers: Object.fromEntries(
    Object.entries(request.headers).filter(([name]) => /^(x-|authorization|content-type|accept$)/.test(name)),
  ),
});

export async function run() {
  const directory = mkdtempSync(join(tmpdir(), 'line-'));
  try {
    const chunks = buildInto(directory);
    const back = await measure(directory, chunks, true);
    // Has to wait for the measurement before it, because both write their floor and `bare.html`
    // into the same directory.
    const first = await measure(directory, chunks, false);
    return [
      row('first titles of a signed-in viewer', 'ms', back.text),
      row('all pictures in sight', 'ms', back.pictures),
      row('first screen of a first visit', 'ms', first.text),
    ];
  } finally {
    rmSync(directory, { recursive: true, force: true });
  }
}
