import { mkdirSync } from 'node:fs';
import { run } from './run';

export const SYSTEMS = ['android', 'ios'] as const;

/** Puts the application's bundle for a system into a folder, with the pictures, and gives the bundle's name. */
export function bundleFor(system: (typeof SYSTEMS)[number], folder: string, options: string[] = []): string {
  const bundle = `${folder}/main.jsbundle`;
  mkdirSync(folder, { recursive: true });
  run('react-native', [
    'bundle',
    ...['--platform', system, '--dev', 'false', '--minify', 'false', '--entry-file', 'index.js'],
    ...['--bundle-output', bundle, '--assets-dest', folder, ...options],
  ]);
  return bundle;
}
