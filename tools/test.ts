// All tests: the sources' own, the bundles for devices without a device, then the application in a real browser. File
// names after "--" choose some of them.
import { existsSync, mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { provideBrowser } from './browser';
import { bundleFor, SYSTEMS } from './device-bundle';
import type { Failures } from './failures';
import { run, tryToRun } from './run';

const chosen = process.argv.slice(2);
const onDevices = chosen.filter((name) => name.includes('e2e/devices'));
const inBrowser = chosen.filter((name) => name.includes('e2e') && !onDevices.includes(name));
const beside = chosen.filter((name) => !name.includes('e2e'));

/** What has failed, also where it passed by itself afterwards. It's told last, whatever ends the run. */
const faults: string[] = [];
process.on('exit', () => {
  if (faults.length) console.log(`\nFAULTS, to be mended also where a second try has passed:\n${faults.join('\n')}\n`);
});

/**
 * Nobody has to begin anew because of one moment that was missed on a busy machine: the files that failed run once more,
 * each by itself.
 */
function runTests(config: string[], options: string[], files: string[], settings = {}) {
  const report = join(mkdtempSync(join(tmpdir(), 'tests-')), 'failures.json');
  const reporters = ['--reporter=default', '--reporter=./tools/failures.ts'];
  const all = ['run', ...config, ...options, ...reporters, ...files];
  const status = tryToRun('vitest', all, { ...settings, FAILURES: report });
  if (status === 0) return;
  if (!existsSync(report)) process.exit(status);
  const failures: Failures = JSON.parse(readFileSync(report, 'utf8'));
  let isWhole = true;
  for (const [file, names] of Object.entries(failures)) {
    console.log(`\nOnce more, by itself: ${file}\n`);
    const hasPassed = tryToRun('vitest', ['run', ...config, file], settings) === 0;
    isWhole &&= hasPassed;
    for (const name of names.length ? names : ['could not begin']) {
      faults.push(`${file}: ${name}${hasPassed ? ' (passed by itself)' : ''}`);
    }
  }
  if (!isWhole) process.exit(status);
}

const ROADS = ['--config', 'vitest.e2e.config.mts'];
if (!chosen.length || beside.length) runTests([], ['--passWithNoTests'], beside);
if (!chosen.length || onDevices.length) {
  for (const system of SYSTEMS) bundleFor(system, `out/test/${system}`, ['--config', 'e2e/devices/metro.config.js']);
  // They have no browsers beside them.
  runTests(ROADS, ['--maxWorkers=75%'], onDevices.length ? onDevices : ['e2e/devices']);
}
if (!chosen.length || inBrowser.length) {
  const settings = { CHROMIUM_PATH: provideBrowser('tests') };
  run('vite', ['build', '--logLevel', 'warn']);
  runTests(ROADS, ['--exclude', 'e2e/devices/**'], inBrowser, settings);
}
