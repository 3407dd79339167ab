import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
/** The same engine without the windows that it would draw around the pages: program and package. */
const HEADLESS = 'chromium-headless-shell';
const LETTERS = ['fonts-liberation', 'fonts-dejavu-core'];

const isProgram = (path: string) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const findOnPath = (names: string[]) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(isProgram);

const findBrowser = () => findOnPath(NAMES) ?? [chromium.executablePath()].find(isProgram);

const HELP = `No Chromium was found. Install one (Debian and Ubuntu: "apt-get install chromium") or set CHROMIUM_PATH to its program file.`;

const aptGet = (...args: string[]) =>
  spawnSync('apt-get', ['-qq', ...args], {
    stdio: 'inherit',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  }).status === 0;

/**
 * The program file of a Chromium: the one that CHROMIUM_PATH names, one that is installed, or a newly installed one. Tests
 * take one without windows where there is one, and measurements the one that people use.
 */
export function provideBrowser(use: 'tests' | 'measurements'): string {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen) {
    if (!isProgram(chosen)) throw new Error(`CHROMIUM_PATH names no program: ${chosen}`);
    return chosen;
  }
  const find = () => (use === 'tests' ? findOnPath([HEADLESS]) : undefined) ?? findBrowser();
  const found = find();
  if (found) return found;
  if (process.getuid?.() === 0 && isProgram('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    aptGet('update');
    // Not every distribution has the one without windows. What it recommends beside letters is for desktops.
    const isInstalled = use === 'tests' && aptGet('install', '-y', '--no-install-recommends', HEADLESS, ...LETTERS);
    if (!isInstalled) aptGet('install', '-y', 'chromium');
    const installed = find();
    if (installed) return installed;
  }
  throw new Error(HELP);
}
