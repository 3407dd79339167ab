// Starts as a viewer gets them. Attached developer tools cost a starting page tens of milliseconds, so each page opens in
// a new profile that nothing watches, and reports by itself.
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Stage } from '../../e2e/harness';

const PHONE = { width: 412, height: 917 };
const PATIENCE_MS = 30_000;
/** A new window keeps the processor busy with its own bars and menus for a while. */
const WINDOW_MS = 1000;

/** A place for the reports of pages, which come one at a time. */
export async function listen() {
  let onReport = (_text: string) => {};
  const server = createServer((request, response) => {
    let text = '';
    request.on('data', (part) => {
      text += part;
    });
    request.on('end', () => {
      response.end();
      onReport(text);
    });
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    next: () =>
      new Promise<string>((done, fail) => {
        const timer = setTimeout(() => fail(new Error('A page has reported nothing')), PATIENCE_MS);
        onReport = (text) => {
          clearTimeout(timer);
          done(text);
        };
      }),
    close: () => server.close(),
  };
}
type Listener = Awaited<ReturnType<typeof listen>>;

/** Reports how many milliseconds after the navigation the frame with the text was drawn. The loader has no text. */
export const reportOf = (text: string, { url }: Listener) => `<script>
  const observer = new MutationObserver(() => {
    const shown = document.getElementById('root')?.textContent;
    if (!shown || !shown.includes(${JSON.stringify(text)})) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => navigator.sendBeacon('${url}', performance.now());
      port2.postMessage(0);
    });
  });
  observer.observe(document, { childList: true, subtree: true, characterData: true });
</script>`;

/** Opens pages in new profiles. */
export async function unwatchedBrowser(stage: Stage) {
  const browser = (await stage.blank()).context().browser();
  if (!browser) throw new Error('The stage has no browser');
  const devtools = await browser.newBrowserCDPSession();
  /** Opens `before` in a new profile's window, and the page in a tab beside it. Answers with the report of the page. */
  return async (listener: Listener, page: string, before?: string): Promise<string> => {
    const { browserContextId } = await devtools.send('Target.createBrowserContext');
    await devtools.send('Browser.grantPermissions', { permissions: ['notifications'], browserContextId });
    const open = (url: string, options = {}) =>
      devtools.send('Target.createTarget', { url, browserContextId, ...options });
    const isReady = before && listener.next();
    await open(before ?? 'about:blank', { newWindow: true, ...PHONE });
    await isReady;
    await new Promise((done) => setTimeout(done, WINDOW_MS));
    const report = listener.next();
    await open(page);
    const text = await report;
    await devtools.send('Target.disposeBrowserContext', { browserContextId });
    return text;
  };
}
