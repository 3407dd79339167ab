// What only happens where the application is served for real: new releases, and a strict policy for its content.
import { expect, it } from 'vitest';
import { CONTENT_POLICY } from './harness';
import { holdBanners } from './remote';
import { provideStage } from './stage';
import { card, moving, press, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();

const visit = async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  return stage.open({ context });
};

/** A home page that has fetched all code of its own. */
const visitHome = async () => {
  const page = await visit();
  await shown(page, 'Continue Watching').waitFor();
  await page.waitForLoadState('networkidle');
  return page;
};

it('a page that was open when a new release came loads it where it stands', async () => {
  const page = await visitHome();
  let loads = 0;
  page.on('domcontentloaded', () => loads++);
  stage.release();
  await page.getByRole('tab', { name: 'More' }).click();
  await shown(page, 'Sign Out').waitFor();
  expect(loads).toBe(1);
});

it('a page whose code the browser will not ask for again is loaded anew, once', async () => {
  const page = await visitHome();
  let loads = 0;
  page.on('request', (request) => request.isNavigationRequest() && loads++);
  await page.route('**/*assets/*.js', (route) => (loads ? route.continue() : route.fulfill({ status: 503 })));
  await page.getByRole('tab', { name: 'More' }).click();
  await shown(page, 'Sign Out').waitFor();
  expect(loads).toBe(1);
});

it('an update that must be had lets viewers in when the server still has the old version', async () => {
  await stage.control('settings', { newestVersion: '9.0.0', config: { showUpgrade: true, forceUpgrade: true } });
  const page = await visit();
  await press(page, 'Update App');
  await shown(page, 'Continue Watching').waitFor();
});

it('tells people whose browser is too old for it, and does not start there', async () => {
  const page = await stage.blank();
  await page.addInitScript(() => delete (HTMLElement.prototype as Partial<HTMLElement>).inert);
  const failure = page.waitForEvent('pageerror'); // the application finds no room
  await page.goto(stage.application);
  await failure;
  expect(await page.locator('body').innerText()).toMatch(/^This browser is too old for WEXA\+\./);
  await page.goto(`${stage.application}/?display`); // needs less
  expect(await page.locator('body').innerText()).toBe('');
});

it('keeps to a strict policy for its content', async () => {
  await holdBanners(stage);
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const violations: string[] = [];
  await context.exposeFunction('tellViolation', (text: string) => violations.push(text));
  await context.addInitScript(() => {
    addEventListener('securitypolicyviolation', ({ violatedDirective, blockedURI, sourceFile }) =>
      (globalThis as unknown as { tellViolation(text: string): void }).tellViolation(
        `${violatedDirective}: ${blockedURI} (${sourceFile})`,
      ),
    );
  });
  const page = await stage.open({ context });
  await card(page, 'The Last Night Ferry').click();
  await page
    .getByText(/PLAY MOVIE|RESUME/i)
    .filter({ visible: true })
    .first()
    .click();
  await moving(page);
  await page.goto(`${stage.application}/Channels?device=phone`); // its sign for what's live is an animation
  await page.locator('canvas').first().waitFor();
  expect(CONTENT_POLICY).not.toContain("'unsafe-eval'");
  expect(violations).toEqual([]);
});
