// All tests: the sources' own, the bundles for devices without a device, then the application in a real browser. File
// names after "--" choose some of them.
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { provideBrowser } from './browser';
import { bundleFor, SYSTEMS } from './device-bundle';
import { run, tryToRun } from './run';

const chosen = process.argv.slice(2);
const onDevices = chosen.filter((name) => name.includes('e2e/devices'));
const inBrowser = chosen.filter((name) => name.includes('e2e') && !onDevices.includes(name));
const beside = chosen.filter((name) => !name.includes('e2e'));

const tests = ['run', '--config', 'vitest.e2e.config.mts'];

/** Runs tests that use the application as people do. */
function runRoads(options: string[], files: string[], settings = {}) {
  if (!process.env.CI) return run('vitest', [...tests, ...options, ...files], settings);
  // A change needn't wait for one missed moment on a shared machine: the files that failed run once more, with nothing
  // beside them. What that catches is a fault all the same. Developers have no second try.
  const report = join(mkdtempSync(join(tmpdir(), 'tests-')), 'report.json');
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
  if (tryToRun('vitest', [...tests, ...options, ...reporters, ...files], settings) === 0) return;
  const { testResults } = JSON.parse(readFileSync(report, 'utf8')) as {
    testResults: { name: string; status: string; assertionResults: { fullName: string; status: string }[] }[];
  };
  const failed = testResults.filter(({ status }) => status !== 'passed');
  const again = failed.map(({ name }) => relative('', name));
  console.log(`\nOnce more, by themselves:\n${again.join('\n')}\n`);
  const status = tryToRun('vitest', [...tests, '--maxWorkers=1', ...again], settings);
  const faults = failed.flatMap(({ assertionResults }, index) => {
    const names = assertionResults.filter((test) => test.status === 'failed').map(({ fullName }) => fullName);
    return (names.length ? names : ['could not begin']).map((name) => `${again[index]}: ${name}`);
  });
  console.log(`\nFAULTS, to be mended whether or not the second try has passed:\n${faults.join('\n')}\n`);
  if (status !== 0) process.exit(status);
}

if (!chosen.length || beside.length) run('vitest', ['run', '--passWithNoTests', ...beside]);
if (!chosen.length || onDevices.length) {
  for (const system of SYSTEMS) bundleFor(system, `out/test/${system}`, ['--config', 'e2e/devices/metro.config.js']);
  // They have no browsers beside them.
  runRoads(['--maxWorkers=75%'], onDevices.length ? onDevices : ['e2e/devices']);
}
if (!chosen.length || inBrowser.length) {
  const settings = { CHROMIUM_PATH: provideBrowser('tests') };
  run('vite', ['build', '--logLevel', 'warn']);
  runRoads(['--exclude', 'e2e/devices/**'], inBrowser, settings);
}
