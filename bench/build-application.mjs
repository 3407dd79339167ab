// Builds the application into a directory, and lists the built files. Without more input it's the build that ships. For a
// floor, the listed modules come in a file of their own and the listed pages beside it. A process of its own, because the
// benchmarks' runner changes the code that the build puts into the page.
import { readFileSync } from 'node:fs';
import { build, loadConfigFromFile, mergeConfig } from 'vite';

const { apart, pages, base } = JSON.parse(readFileSync(0, 'utf8'));
const isApart = new Set(apart);
const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' });
if (pages.length > 0 || apart.length > 0) {
  // The application's way to share its code out would put it together with the pages'.
  const groups = apart.length > 0 ? [{ name: 'apart', test: (id) => isApart.has(id) }] : [];
  config.build.rolldownOptions.output = { codeSplitting: { groups } };
  config.plugins = config.plugins.filter(({ name }) => name !== 'early-script');
}
const { output } = await build(
  mergeConfig(config, {
    configFile: false,
    logLevel: 'error',
    base,
    build: { outDir: process.argv[2], emptyOutDir: true, rolldownOptions: { input: ['index.html', ...pages] } },
  }),
);
const chunks = output.filter(({ type }) => type === 'chunk');
process.stdout.write(
  `\n${JSON.stringify(
    chunks.map(({ name, fileName, moduleIds, isEntry, imports }) => ({ name, fileName, moduleIds, isEntry, imports })),
  )}`,
);
