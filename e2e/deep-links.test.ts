import { expect, it } from 'vitest';
import { provideStage } from './stage';
import { moving, press, reaches, signInWithCode } from './steps';
import { signIn } from './storage';

const stage = provideStage();

it.each([
  ['/movie/night-ferry', 'DetailsScreen', 'resourceId=night-ferry&resourceType=movie'],
  ['/tvepisode/wx-1?utm=mail', 'Player', 'resourceId=wx-1&resourceType=tvepisode'],
  ['/Sport/rowing', 'DeepLinkCollection', 'collectionNu=rowing&deepLinkType=sport'],
  ['/settings', 'Settings', 'device=phone'],
])('%s opens for a viewer who is signed in, above the home page', async (path, route, query) => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path });
  await reaches(page, route);
  expect(page.url()).toContain(`?${query}`);
  await page.goBack();
  await reaches(page, 'Home');
});

it('a link to a channel plays what is on there', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path: '/channel/wexa-one' });
  await moving(page);
  await expect.poll(() => page.title()).toBe('Morning Table – WEXA+');
  expect(await stage.control('streams')).toMatchObject([{ contentId: 'wexa-one' }]);
});

it('a link to a match leads whoever lacks its pass to where that is had', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context, 'tom@example.com');
  const page = await stage.open({ context, path: '/liveevent/three-capes-stage-four' });
  await page.getByRole('heading', { name: 'Unlock the full Three Capes: The Lighthouse Climb experience' }).waitFor();
  expect(await stage.control('requests?path=/player/authorize')).toEqual([]);
});

it.each(['/movie/..%2F..%2Fadmin', '//?utm_source=newsletter'])('%s, which leads nowhere, leads home', async (path) => {
  const page = await stage.blank();
  await signIn(stage, page.context());
  await page.goto(stage.application + path);
  await reaches(page, 'Home');
});

it.each([
  ['/movie/night-ferry', 'DetailsScreen'],
  ['/MyHub', 'MyHub'],
])(
  '%s waits for an update to be declined, the sign-in, also after a reload, and the choice of a profile',
  async (path, route) => {
    await stage.control('settings', { newestVersion: '9.0.0', config: { showUpgrade: true, forceUpgrade: false } });
    const page = await stage.open({ path });
    await press(page, 'Cancel');
    await reaches(page, 'LoginEmail');
    await stage.control('settings', { config: { showUpgrade: false } }); // within the same second it's offered again
    await page.reload();
    await signInWithCode(stage, page, 'ana@example.com');
    await press(page, 'Ana');
    await reaches(page, route);
    await page.goBack();
    await reaches(page, 'Home');
  },
);
