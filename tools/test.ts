// All tests: the sources' own, the bundles for devices without a device, then the application in a real browser. File
// names after "--" choose some of them.
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { provideBrowser } from './browser';
import { bundleFor, SYSTEMS } from './device-bundle';
import { run, tryToRun } from './run';

const chosen = process.argv.slice(2);
const onDevices = chosen.filter((name) => name.includes('e2e/devices'));
const inBrowser = chosen.filter((name) => name.includes('e2e') && !onDevices.includes(name));
const beside = chosen.filter((name) => !name.includes('e2e'));

if (!chosen.length || beside.length) run('vitest', ['run', '--passWithNoTests', ...beside]);
const tests = ['run', '--config', 'vitest.e2e.config.mts'];
if (!chosen.length || onDevices.length) {
  for (const system of SYSTEMS) bundleFor(system, `out/test/${system}`, ['--config', 'e2e/devices/metro.config.js']);
  run('vitest', [...tests, ...(onDevices.length ? onDevices : ['e2e/devices'])]);
}
if (!chosen.length || inBrowser.length) {
  const settings = { CHROMIUM_PATH: provideBrowser() };
  tests.push('--exclude', 'e2e/devices/**');
  run('vite', ['build', '--logLevel', 'warn']);
  if (!process.env.CI) run('vitest', [...tests, ...inBrowser], settings);
  else {
    // Films play in real time here, and a shared machine misses a moment now and then. A change needn't wait for that:
    // the files that failed run once more, with nothing beside them. Developers see every miss.
    const report = join(mkdtempSync(join(tmpdir(), 'tests-')), 'report.json');
    const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
    if (tryToRun('vitest', [...tests, ...reporters, ...inBrowser], settings) !== 0) {
      const { testResults } = JSON.parse(readFileSync(report, 'utf8')) as {
        testResults: { name: string; status: string }[];
      };
      const failed = testResults.filter(({ status }) => status !== 'passed').map(({ name }) => name);
      console.log(`\nOnce more, by themselves:\n${failed.join('\n')}\n`);
      run('vitest', [...tests, '--maxWorkers=1', ...failed], settings);
    }
  }
}
