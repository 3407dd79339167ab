// Builds the application into a directory, with the modules listed in the input in a file of their own and the listed
// pages beside it, and lists the built files. A process of its own, because the benchmarks' runner changes the code that
// the build puts into the page.
import { readFileSync } from 'node:fs';
import { build } from 'vite';

const input = JSON.parse(readFileSync(0, 'utf8'));
const apart = new Set(input.apart);
const { output } = await build({
  logLevel: 'error',
  build: {
    outDir: process.argv[2],
    emptyOutDir: true,
    rolldownOptions: {
      input: ['index.html', ...input.pages],
      output: { codeSplitting: { groups: [{ name: 'libraries', test: (id) => apart.has(id) }] } },
    },
  },
});
const chunks = output.filter(({ type }) => type === 'chunk');
process.stdout.write(
  `\n${JSON.stringify(chunks.map(({ name, fileName, moduleIds }) => ({ name, fileName, moduleIds })))}`,
);
