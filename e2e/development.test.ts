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

it('shows the application on a developer’s machine, in the edition of their choice', async () => {
  const [PORT, SERVICES_PORT] = [await freePort(), await freePort()];
  const APP_SETTINGS = '{"CUSTOMER_KEY": "vy"}';
  const program = spawn(process.execPath, ['node_modules/.bin/tsx', 'tools/start.ts'], {
    env: { ...process.env, PORT, SERVICES_PORT, APP_SETTINGS },
  });
  try {
    await new Promise<void>((ready, fail) => {
      program.stdout.on('data', (text) => String(text).includes('Local services') && ready());
      program.on('exit', () => fail(new Error('It ended')));
    });
    const page = await stage.blank();
    await page.goto(`http://localhost:${PORT}`);
    await shown(page, 'Sign in to your account').waitFor({ timeout: 90_000 }); // the libraries are bundled first
    expect(await page.title()).toContain('VY');
  } finally {
    program.kill();
  }
});
