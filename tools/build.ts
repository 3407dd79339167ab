// The browser build (dist/) and the bundles for devices (out/), which the device engine's compiler has to accept.
import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { run } from './run';

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

run('vite', ['build']);
for (const platform of ['android', 'ios']) {
  const bundle = `out/${platform}/main.jsbundle`;
  mkdirSync(`out/${platform}`, { recursive: true });
  run('react-native', [
    'bundle',
    ...['--platform', platform, '--dev', 'false', '--entry-file', 'index.js'],
    ...['--bundle-output', bundle, '--assets-dest', `out/${platform}`],
  ]);
  const compiler = `node_modules/hermes-compiler/hermesc/${COMPILERS[process.platform]}`;
  const { status, stderr } = spawnSync(compiler, ['-O0', '-w', '-emit-binary', '-out', `${bundle}.hbc`, bundle]);
  if (status !== 0) {
    console.error(String(stderr).slice(0, 2000));
    process.exit(1);
  }
  console.log(`${bundle}: accepted by the device engine's compiler`);
}
