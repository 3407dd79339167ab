import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { build, defineConfig, type Rollup, runnerImport } from 'vite';
import { withSettings } from './tools/settings.mts';
import { worklets } from './worklets-plugin.mjs';

const { version } = JSON.parse(readFileSync(new URL('./package.json', import.meta.url), 'utf8'));

/** The look of the page before the application is there: that of the edition for which it's built. */
async function getPageLook(customerKey?: string) {
  const [{ module: editions }, { module: looks }] = await Promise.all([
    runnerImport<typeof import('./src/utils/edition-key')>('/src/utils/edition-key.ts'),
    runnerImport<typeof import('./src/app-theme/page-looks')>('/src/app-theme/page-looks.ts'),
  ]);
  const edition = editions.getEditionKey(customerKey || editions.FIRST_EDITION);
  return { ...looks.pageLooks[edition], title: editions.EDITION_NAMES[edition] };
}

// Build-time values of the client: a JSON text in APP_SETTINGS, see README.md.
const settings = {
  name: 'page-settings',
  transformIndexHtml: async (html: string, { originalUrl = '' }: { originalUrl?: string }) => {
    // "?gallery=…" shows the components in place of the application, on the development server only.
    const page = /[?&]gallery\b/.test(originalUrl) ? html.replace('/src/', '/gallery/') : html;
    const given = { APP_VERSION: version, ...JSON.parse(process.env.APP_SETTINGS || '{}') };
    const { title, background, icon } = await getPageLook(given.CUSTOMER_KEY);
    const look: Record<string, string> = {
      TITLE: (given.APP_NAME || title).replaceAll('&', '&amp;').replaceAll('<', '&lt;'),
      BACKGROUND: background,
      ICON: icon,
    };
    return withSettings(page, given).replace(/%(TITLE|BACKGROUND|ICON)%/g, (_, name) => look[name]);
  },
};

// A source without exports would count as CommonJS. The bundler then wraps all that it imports, in effect everything.
const sourcesAreModules = {
  name: 'sources-are-modules',
  transform: {
    filter: { id: /\/src\/.*\.tsx?$/ },
    handler: (code: string) => (/^export\b/m.test(code) ? null : { code: `${code}\nexport {};`, map: null }),
  },
};

// What a library asks for with `require`, the bundler wraps with all that it imports. The first download would hold the
// whole runtime, unpacked module by module. The libraries asked for are installed; native modules no browser has.
const librariesImport = {
  name: 'libraries-import',
  transform: {
    filter: { id: /node_modules.*[\\/]lib[\\/]module[\\/]/, code: /\brequire\('(react-native-|\.\.\/fabric\/)/ },
    handler: (code: string) => {
      const imports: string[] = [];
      const body = code
        .replace(/\brequire\('\.\.\/fabric\/\w+'\)/g, '{}')
        .replace(/\brequire\('(react-native-\w+)'\)/g, (_, name) => {
          const required = `required${imports.length}`;
          imports.push(`import * as ${required} from '${name}';`);
          return required;
        });
      return { code: imports.join(' ') + body, map: null };
    },
  },
};

const hostFile = (name: string) => fileURLToPath(new URL(`./src/platform/host/${name}`, import.meta.url));
// Libraries are bundled ahead of our sources. In the browser they must import the runtime that our sources import: with
// a copy of their own there would be two of every listener and state. Tests run the bundles in Node, which can't.
const sharedRuntime = (mode: string) => ({
  name: 'shared-runtime',
  resolveId: {
    order: 'pre' as const,
    filter: { id: /^react-native$/ },
    handler: () =>
      mode === 'test' ? hostFile('for-libraries.ts') : { id: '/src/platform/host/react-native.web.ts', external: true },
  },
});

// What every start runs comes in three files: browsers read each on a thread of its own. What the home page adds comes in
// one: other pages share most of it, so it would fall into some fifty files, asked for six at a time.
const startFiles = [
  { name: 'early', test: (id: string) => earlyModules.has(id) },
  { name: 'react', test: /node_modules[\\/](react|react-dom|scheduler)[\\/]/, tags: ['$initial' as const] },
  { name: 'libraries', test: /node_modules/, tags: ['$initial' as const] },
  { name: 'application', tags: ['$initial' as const] },
].map((group) => ({ ...group, includeDependenciesRecursively: false }));
const pageFiles = [
  { name: 'sign-in', test: /screens[\\/](sign-in[\\/]LoginEmailScreen|permissions[\\/]NotificationScreen)\.tsx$/ },
  { name: 'home', test: /(handset[\\/]home[\\/]BottomTabs|browse[\\/]BrowseCatalog)\.tsx$/ },
];

const ext = ['.web.tsx', '.web.ts', '.web.jsx', '.web.js', '.mjs', '.js', '.mts', '.ts', '.jsx', '.tsx', '.json'];
const alias = [{ find: /^react-native$/, replacement: hostFile('react-native.web.ts') }];

// Asks for the configuration while the application is still on its way. The two share their code, so there's one request
// for it; and what they share comes in the early file, so that this waits for no other.
const EARLY = 'src/early.web.ts';
const APPLICATION = fileURLToPath(new URL('./index.html', import.meta.url)); // tests build pages of their own
const earlyModules = new Set<string>();
const earlyScript = {
  name: 'early-script',
  async buildStart(this: Rollup.PluginContext, { input }: Rollup.NormalizedInputOptions) {
    if (this.environment.mode !== 'build') return; // a server for developers or tests has no input
    if (!Object.values(input).some((page) => resolve(page) === APPLICATION)) return;
    this.emitFile({ type: 'chunk', id: EARLY, name: 'early' });
    const alone = await build({
      configFile: false,
      logLevel: 'error',
      plugins: [sourcesAreModules],
      resolve: { extensions: ext, alias },
      build: { write: false, rolldownOptions: { input: EARLY } },
    });
    for (const file of (alone as Rollup.RollupOutput).output) {
      if (file.type === 'chunk') for (const id of file.moduleIds) earlyModules.add(id);
    }
  },
  transformIndexHtml: {
    order: 'post' as const,
    handler: (_: string, { bundle, filename }: { bundle?: Rollup.OutputBundle; filename: string }) => {
      // Between a developer and their services lies no line.
      if (!bundle || filename !== APPLICATION) return [];
      const holdsIt = (file: Rollup.OutputAsset | Rollup.OutputChunk): file is Rollup.OutputChunk =>
        file.type === 'chunk' && file.moduleIds.some((id) => id.endsWith(EARLY));
      const built = Object.values(bundle).find(holdsIt);
      if (!built || built.imports.length > 0) {
        throw new Error(
          `${EARLY} waits for ${built?.imports}: one of its files imports what only the application needs`,
        );
      }
      const src = `/${built.fileName}`;
      return [{ tag: 'script', attrs: { type: 'module', crossorigin: true, src }, injectTo: 'head-prepend' as const }];
    },
  },
};

export default defineConfig(({ mode }) => ({
  plugins: [settings, earlyScript, sourcesAreModules, librariesImport, worklets(), react()],
  resolve: {
    extensions: ext,
    alias,
  },
  define: { __DEV__: JSON.stringify(mode !== 'production'), global: 'globalThis' },
  build: {
    target: 'es2022',
    rolldownOptions: {
      moduleTypes: { '.js': 'jsx' },
      output: { codeSplitting: { groups: [...startFiles, ...pageFiles] } },
    },
  },
  optimizeDeps: {
    entries: ['index.html'],
    rolldownOptions: {
      moduleTypes: { '.js': 'jsx' },
      resolve: { extensions: ext },
      plugins: [sharedRuntime(mode), worklets()],
    },
  },
}));
