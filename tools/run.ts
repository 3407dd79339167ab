import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

/** The file behind a program's name. What npm puts into .bin in its place is for a shell on Windows. */
function findScript(program: string): string {
  const folder = `node_modules/${program}`;
  const { bin } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8')) as { bin: Record<string, string> };
  return `${folder}/${bin[program]}`;
}

/** Runs a program of the project's own packages and answers with its exit code. */
export function tryToRun(program: string, args: string[], env: Record<string, string> = {}): number {
  const { status } = spawnSync(process.execPath, [findScript(program), ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  return status ?? 1;
}

/** Runs such a program and ends with its code where it fails. */
export function run(...what: Parameters<typeof tryToRun>) {
  const status = tryToRun(...what);
  if (status !== 0) process.exit(status);
}
