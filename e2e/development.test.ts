// `npm start`, as a developer runs it.
import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, it } from 'vitest';
import { provideStage } from './stage';
import { shown } from './steps';

const stage = provideStage();

const freePort = () =>
  new Promise<string>((found) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => found(String(port)));
    });
  });

async function start(edition: string) {
  const [PORT, SERVICES_PORT] = [await freePort(), await freePort()];
  const APP_SETTINGS = JSON.stringify({ CUSTOMER_KEY: edition });
  const program = spawn(process.execPath, ['--import', 'tsx', 'tools/start.ts'], {
    env: { ...process.env, PORT, SERVICES_PORT, APP_SETTINGS },
  });
  return { program, PORT };
}

it('shows the application on a developer’s machine, in the edition of their choice', async () => {
  const { program, PORT } = await start('vy');
  try {
    await new Promise<void>((ready, fail) => {
      program.stdout.on('data', (text) => String(text).includes('Local services') && ready());
      program.on('exit', () => fail(new Error('It ended')));
    });
    const page = await stage.blank();
    await page.goto(`http://localhost:${PORT}`, { waitUntil: 'commit' });
    await shown(page, 'Sign in to your account').waitFor({ timeout: 90_000 }); // the libraries are bundled first
    expect(await page.title()).toContain('VY');
  } finally {
    program.kill();
  }
});

it('names the editions to whoever asks for one that there isn’t', async () => {
  const { program } = await start('vi');
  try {
    let said = '';
    program.stderr.on('data', (text) => {
      said += text;
    });
    await expect.poll(() => said, { timeout: 60_000 }).toContain('CUSTOMER_KEY is none of zirvo, vy, brel, wexa.');
  } finally {
    program.kill();
  }
});
