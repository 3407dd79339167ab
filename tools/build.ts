// The browser build (dist/) and the bundles for devices (out/), compiled for the device engine as they ship.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, renameSync } from 'node:fs';
import { INDISPENSABLE_KEYS } from '../src/platform/build-values/types';
import { bundleFor, SYSTEMS } from './device-bundle';
import { readSettings } from './given-settings';
import { run } from './run';

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};
const compiler = `node_modules/hermes-compiler/hermesc/${COMPILERS[process.platform]}`;

/** Runs a program whose messages matter only when it fails. */
const runQuietly = (program: string, args: string[]) => {
  const { status, stderr } = spawnSync(program, args);
  if (status === 0) return;
  console.error(String(stderr).slice(0, 2000));
  process.exit(1);
};

let settings: Record<string, string>;
try {
  settings = readSettings(process.argv.includes('--local') ? 'http://localhost:4100' : undefined);
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
const missing = INDISPENSABLE_KEYS.filter((key) => !settings[key]);
if (missing.length > 0) {
  console.error(`APP_SETTINGS lacks ${missing.join(', ')}.`);
  console.error(
    'src/platform/build-values/types.ts tells what each setting is for; --local takes those of the local services.',
  );
  process.exit(1);
}

run('vite', ['build', '--sourcemap', 'hidden'], { APP_SETTINGS: JSON.stringify(settings) });
// Operators read the stacks of crash reports with the maps; they aren't for the public.
mkdirSync('out/browser', { recursive: true });
for (const file of readdirSync('dist/assets').filter((name) => name.endsWith('.map'))) {
  renameSync(`dist/assets/${file}`, `out/browser/${file}`);
}

for (const system of SYSTEMS) {
  const bundle = bundleFor(system, `out/${system}`, ['--sourcemap-output', `out/${system}/main.jsbundle.map`]);
  const compiled = `${bundle}.hbc`;
  runQuietly(compiler, ['-O', '-w', '-emit-binary', '-output-source-map', '-out', compiled, bundle]);
  // The compiler's map leads to the bundle; joined with the bundle's own it leads to the sources.
  const composer = 'node_modules/react-native/scripts/compose-source-maps.js';
  runQuietly(process.execPath, [composer, `${bundle}.map`, `${compiled}.map`, '-o', `${compiled}.map`]);
  console.log(`${compiled}: ready to ship`);
}
