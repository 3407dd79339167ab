import { spawnSync } from 'node:child_process';

/** Runs a program of the project's own packages and answers with its exit code. */
export function tryToRun(program: string, args: string[], env: Record<string, string> = {}): number {
  const { status } = spawnSync(process.execPath, [`node_modules/.bin/${program}`, ...args], {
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
