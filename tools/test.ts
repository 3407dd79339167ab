// All tests: the sources' own, then the application in a real browser. File names after "--" choose some of them.
import { provideBrowser } from './browser';
import { run } from './run';

const chosen = process.argv.slice(2);
const inBrowser = chosen.filter((name) => name.includes('e2e'));
const beside = chosen.filter((name) => !name.includes('e2e'));

if (!chosen.length || beside.length) run('vitest', ['run', '--passWithNoTests', ...beside]);
if (!chosen.length || inBrowser.length) {
  const browser = provideBrowser();
  run('vite', ['build', '--logLevel', 'warn']);
  run('vitest', ['run', '--config', 'vitest.e2e.config.mts', ...inBrowser], { CHROMIUM_PATH: browser });
}
