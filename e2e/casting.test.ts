import { expect, it } from 'vitest';
import { offerDisplay } from './display';
import { provideStage } from './stage';
import { card, pressControl, reaches } from './steps';
import { signIn } from './storage';

const stage = provideStage();

it('moves a film to another display, and plays the next one here once the session is over', async () => {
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

  await page.evaluate(() => (window as unknown as { endCast(): void }).endCast());
  await display.locator('video').waitFor({ state: 'detached' });
  await card(page, 'The Chandler').click();
  await isPlaying();
});
