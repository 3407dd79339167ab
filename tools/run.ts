import { spawnSync } from 'node:child_process';

/** Runs a program of the project's own packages and ends with its code where it fails. */
export function run(program: string, args: string[], env: Record<string, string> = {}) {
  const { status } = spawnSync(process.execPath, [`node_modules/.bin/${program}`, ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  if (status !== 0) process.exit(status ?? 1);
}
