import type { BrowserContext, Page } from 'playwright-core';
import { build, type Rollup } from 'vite';
import { createClient } from '../services/testClient';
import type { Stage } from './harness';

type SecureStorage = (service: string) => {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
};

let script: Promise<string> | undefined;
/** The application's own secure storage, for pages that stand beside it. */
const buildStorage = async () => {
  const outputs = await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      lib: { entry: 'src/platform/secure-storage/index.web.ts', formats: ['iife'], name: 'secure' },
    },
  });
  return (outputs as Rollup.RollupOutput[])[0].output[0].code;
};

/** Works with a browser's secure storage while no application runs in it. */
export async function withStorage<Result>(
  stage: Stage,
  context: BrowserContext,
  work: (page: Page) => Promise<Result>,
): Promise<Result> {
  script ??= buildStorage();
  const page = await context.newPage();
  await page.route('**/beside', (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }));
  await page.goto(`${stage.application}/beside`);
  await page.addScriptTag({ content: await script });
  const result = await work(page);
  await page.close();
  return result;
}

declare const secure: { secureStorage: SecureStorage };

/** What a part of the application's state has left for the next start. */
export const readStored = (stage: Stage, context: BrowserContext, service: string, key: string) =>
  withStorage(stage, context, (page) =>
    page.evaluate(
      async ([from, name]) => {
        const text = await secure.secureStorage(from).getItem(name);
        return text ? JSON.parse(text).state : undefined;
      },
      [service, key],
    ),
  );

/** A device has one session. With a name of its own the browser keeps its, whatever else the account is used on. */
const deviceDetails = { serialNo: 'test-browser', deviceName: 'Browser', deviceType: 'androidmobile' };

/** What a browser keeps of a viewer's session for the next start. */
export interface KeptSession {
  refreshToken: string;
  /** Who watched last. */
  selectedProfileId: string;
}

/** A viewer's new session. */
export async function beginSession(stage: Pick<Stage, 'services'>, email = 'ana@example.com'): Promise<KeptSession> {
  const { tokens, reply } = await createClient({ url: stage.services }).signIn(email, { deviceDetails });
  return { refreshToken: tokens.refreshToken, selectedProfileId: reply.contactID };
}

/** What a visit leaves in the browser, whoever it was. */
export interface Traces {
  environment: object;
  /** The items of the page's own storage. */
  items: Record<string, string>;
}

/** Visits the application, and answers with what that leaves. */
export async function leaveTraces(stage: Stage): Promise<Traces> {
  const context = (await stage.blank()).context();
  const page = await stage.open({ context });
  await page.getByRole('textbox').first().waitFor();
  const items = await page.evaluate(() => ({ ...localStorage }));
  const environment = await readStored(stage, context, 'environmentKeychain', 'environment');
  await context.close();
  return { environment, items };
}

const keepSession = async ({ refreshToken, selectedProfileId, environment, items }: KeptSession & Partial<Traces>) => {
  const keep = (service: string, key: string, state: object) =>
    secure.secureStorage(service).setItem(key, JSON.stringify({ version: 1, state }));
  await keep('appKeychain', 'refresh', { refreshToken });
  await keep('userKeychain', 'user', { userType: 'AUTHENTICATED', selectedProfileId });
  if (environment) await keep('environmentKeychain', 'environment', environment);
  Object.assign(localStorage, items);
};

/** Leaves in the browser what an earlier visit of a signed-in viewer would have left, in an edition of their choice. */
export async function signIn(
  stage: Stage,
  context: BrowserContext,
  email?: string,
  customerKey?: string,
): Promise<void> {
  const session = await beginSession(stage, email);
  const environment = customerKey ? { customerKey } : undefined;
  await withStorage(stage, context, (page) => page.evaluate(keepSession, { ...session, environment }));
}

/** A page that leaves the same by itself, with the session after the "#" of its address, and then reports. */
export const signInPage = async (report: string, traces: Traces): Promise<string> => {
  script ??= buildStorage();
  return `<!doctype html>
<script>globalThis.__name = (one) => one;
${await script}</script>
<script>
  const traces = ${JSON.stringify(traces).replaceAll('<', '\\u003c')};
  (${keepSession})({ ...JSON.parse(decodeURIComponent(location.hash.slice(1))), ...traces }).then(() => navigator.sendBeacon('${report}'));
</script>`;
};
