import { expect, it } from 'vitest';
import { holdClock, passUntil } from './clock';
import { focuses } from './remote';
import { provideStage } from './stage';
import { press, reaches, shown, signInWithCode } from './steps';
import { signIn } from './storage';

const stage = provideStage();

const visit = async (path = '/') => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await holdClock(context);
  return stage.open({ context, path });
};

it.each([
  ['by-the-sea', '/cp/storefront/list', 'Below the waves'],
  ['by-the-sea', '/cp/catalog/collection/by-the-sea/containers', 'Below the waves'],
  ['small-heroes', '/cp/catalog/collection/small-heroes/containers', 'Small Heroes'],
])('a link to the collection %s opens it as soon as %s can be had', async (name, path, title) => {
  await stage.control('fail', { path, status: 503, count: 2 });
  const page = await visit(`/collection/${name}`);
  await page.getByTestId('back-button').waitFor();
  await passUntil(page, () => shown(page, title).first().isVisible());
  await passUntil(page, () => page.getByTestId('ResourceImage').filter({ visible: true }).first().isVisible());
  expect(await shown(page, 'Content not available').count()).toBe(0);
});

it('a link to a collection that does not exist says so, and shows the way back', async () => {
  const page = await visit('/collection/atlantis');
  await shown(page, 'Content not available').waitFor();
  await press(page, 'Go Back');
  await reaches(page, 'Home');
});

it('a page whose code could not be fetched opens when the connection is back', async () => {
  const page = await visit();
  await shown(page, 'Continue Watching').waitFor();
  await page.context().setOffline(true);
  await page.getByRole('tab', { name: 'More' }).click();
  await shown(page, 'Oops, something went wrong!').last().waitFor();
  await page.context().setOffline(false);
  await shown(page, 'Sign Out').waitFor();
});

it('a start whose own code was lost on the way begins once more', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  let isLost = true;
  await context.route('**/assets/*.js', (route) => {
    const answer = isLost ? route.abort() : route.continue();
    isLost = false;
    return answer;
  });
  const page = await stage.open({ context });
  await shown(page, 'Continue Watching').waitFor();
});

it('the profiles come when they could not be had at sign-in', async () => {
  await stage.control('fail', { path: '/ums/*getContact', status: 503, count: 2 });
  const page = await stage.open();
  await signInWithCode(stage, page, 'ana@example.com');
  await press(page, 'Mia');
  await reaches(page, 'Home');
});

it('a start goes on when its first request to the platform got no answer', async () => {
  // a browser repeats a request on its own when an old connection turns out to be closed
  await stage.control('fail', { path: '/oauth/token', drop: true, count: 4 });
  const page = await visit();
  await shown(page, 'Continue Watching').waitFor();
});

it("a television's film begins when the player's services are back", async () => {
  const context = (await stage.blank('tv')).context();
  await signIn(stage, context);
  let tokens = 0;
  let isBack = false;
  // The first token is the application's own, and the player asks for the next.
  await context.route('**/oauth/token', (route) =>
    isBack || ++tokens === 1 ? route.continue() : route.fulfill({ status: 503 }),
  );
  const page = await context.newPage();
  await page.goto(`${stage.application}/Player?resourceId=the-last-night-ferry&resourceType=movie&device=tv`);
  await focuses(page, /^try again$/i);
  isBack = true;
  await page.keyboard.press('Enter');
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);
});
