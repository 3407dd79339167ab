import type { Page } from 'playwright-core';
import { expect, it } from 'vitest';
import { provideStage } from './stage';
import { signIn } from './storage';

const stage = provideStage();

const reaches = (page: Page, route: string) => page.waitForURL((url) => url.pathname === `/${route}`);

it.each([
  ['/movie/night-ferry', 'DetailsScreen', 'resourceId=night-ferry&resourceType=movie'],
  ['/tvepisode/wx-1?utm=mail', 'Player', 'resourceId=wx-1&resourceType=tvepisode'],
  ['/Sport/rowing', 'DeepLinkCollection', 'collectionNu=rowing&deepLinkType=sport'],
])('%s opens for a viewer who is signed in, above the home page', async (path, route, query) => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  const page = await stage.open({ context, path });
  await reaches(page, route);
  expect(page.url()).toContain(`?${query}`);
  await page.goBack();
  await reaches(page, 'Home');
});

it('a link that tries to leave its place leads home', async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await reaches(await stage.open({ context, path: '/movie/..%2F..%2Fadmin' }), 'Home');
});

it('a viewer who is not signed in does that first', async () => {
  await reaches(await stage.open({ path: '/movie/night-ferry' }), 'LoginEmail');
});
