import { expect, it } from 'vitest';
import { offerDisplay } from './display';
import { provideStage } from './stage';
import { card, hold, pressControl, reaches, showControl } from './steps';
import { signIn } from './storage';

const stage = provideStage();

it('moves films to another display, and plays here what that refuses, and all once the session is over', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await context.addInitScript(offerDisplay);
  const page = await context.newPage();
  await page.goto(`${stage.application}/Player?resourceId=paper-comets&resourceType=movie`);
  const isPlaying = () =>
    page.waitForFunction(() => {
      const film = document.querySelector('video');
      return film && !film.paused && film.currentTime > 2;
    });
  await isPlaying();

  const opened = context.waitForEvent('page');
  await pressControl(page, [206, 760], page.getByRole('button', { name: 'Cast' }).filter({ visible: true }));
  const display = await opened;
  await display.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 2);
  // The film is there now, and the viewer back where they were.
  await reaches(page, 'Home');
  await expect.poll(() => page.locator('video').count()).toBe(0);

  // What the display won't have plays here. Until that is known there's a way back.
  const answer = await hold(display, '**/player/authorize*');
  await card(page, 'The Chandler').click();
  await reaches(page, 'Player');
  await showControl(page, [206, 760], page.getByRole('button', { name: 'Back' }).filter({ visible: true }));
  await stage.control('fail', { path: '/player/authorize', status: 403, count: 1 });
  answer();
  await isPlaying();
  await page.goBack();
  await reaches(page, 'Home');

  await page.evaluate(() => (window as unknown as { endCast(): void }).endCast());
  await display.locator('video').waitFor({ state: 'detached' });
  await card(page, 'The Chandler').click();
  await isPlaying();
});
