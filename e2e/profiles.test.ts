import { expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { holdClock, pass } from './clock';
import { provideStage } from './stage';
import { hold, press, reaches, routeOf, shown, signInWithCode } from './steps';

const stage = provideStage();

interface Request {
  query: Record<string, string>;
  headers: Record<string, string>;
  status: number;
}
const personalRequests = () => stage.control<Request[]>('requests?path=/cp/catalog/user/content');
/** Whose rails were asked for: a moment after a page has come to the front. */
const askedFor = async () => (await personalRequests()).map(({ query, status }) => [query.profileId, status]);

/** The account, used on another device. */
async function elsewhere(email: string) {
  const client = createClient({ url: stage.services } as Parameters<typeof createClient>[0]);
  const { tokens } = await client.signIn(email);
  return (operation: string, message: object) => client.ums(operation, message, tokens.accessToken);
}

it('gives every viewer a page of their own, and nothing of the one before', async () => {
  const page = await stage.open();
  await signInWithCode(stage, page, 'ana@example.com');
  await press(page, 'Ben');
  await reaches(page, 'Home');
  await shown(page, 'Continue Watching').waitFor();
  await shown(page, 'Series').waitFor();
  await expect.poll(askedFor).toEqual([['ben', 200]]);

  await press(page, 'More');
  const release = await hold(page, '**/cp/catalog/**');
  await press(page, 'Mia');
  await reaches(page, 'Home');
  await shown(page, 'More').waitFor();
  for (const text of ['Continue Watching', 'Series', 'On now']) expect(await shown(page, text).count()).toBe(0);
  release();
  await shown(page, 'For little ones').waitFor();
  await shown(page, 'Continue Watching').waitFor();

  await expect.poll(askedFor).toEqual([
    ['ben', 200],
    ['mia', 200],
  ]);
  const [bens, mias] = (await personalRequests()).map(({ headers }) => headers['x-authorization']);
  expect(bens).toBeTruthy();
  expect(mias).not.toBe(bens);

  // Names on tiles are pressed, but never reported.
  const clicks = () => stage.control<object[]>('events').then((events) => JSON.stringify(events));
  await expect.poll(clicks).toContain('profile_switch');
  expect(await clicks()).not.toMatch(/\b(Ana|Ben|Mia)\b/);
});

it('offers a profile for children to a single viewer, and no more profiles than five', async () => {
  const change = await elsewhere('tom@example.com');
  const page = await stage.open();
  await signInWithCode(stage, page, 'tom@example.com');
  await press(page, 'Have kids watching?');
  await reaches(page, 'ProfileDetails');
  await page.goBack();
  await reaches(page, 'ProfileSelection');

  for (const firstName of ['Una', 'Vic', 'Wyn']) await change('addContact', { firstName, contactType: 'Regular' });
  await press(page, 'Manage Profiles');
  await shown(page, 'Wyn').first().waitFor();
  await shown(page, 'Add Profile').waitFor();
  await change('addContact', { firstName: 'Xen', contactType: 'Regular' });
  await page.goBack();
  await shown(page, 'Xen').waitFor();
  expect(await shown(page, 'Add Profile').count()).toBe(0);
  expect(await shown(page, 'Have kids watching?').count()).toBe(0);
});

it('stays when the profile is gone, and goes on when only its rights are late', async () => {
  const change = await elsewhere('ana@example.com');
  const context = (await stage.blank()).context();
  await holdClock(context);
  const page = await stage.open({ context });
  await signInWithCode(stage, page, 'ana@example.com');
  await shown(page, 'Mia').waitFor();
  await change('deleteContact', { contactId: 'mia' });
  await press(page, 'Mia');
  await shown(page, 'Mia').waitFor({ state: 'detached' });
  expect(routeOf(page)).toBe('ProfileSelection');
  await page.getByRole('progressbar').waitFor({ state: 'detached' });

  await stage.control('fail', { path: '/ums/*/getEntitlements', status: 500, count: 1 });
  // So soon after the last one, a press would pass for a slip of the finger.
  await pass(page, 300);
  await press(page, 'Ben');
  await reaches(page, 'Home');
  await shown(page, 'On now').waitFor();
});

it('signs out on this device, and lets somebody else in', async () => {
  const page = await stage.open();
  await signInWithCode(stage, page, 'ana@example.com');
  await press(page, 'Ana');
  await reaches(page, 'Home');
  await press(page, 'More');
  await press(page, 'Sign Out');
  await press(page, 'No, Back to Settings');
  await press(page, 'Sign Out');
  // Even a service that can't be reached keeps nobody here.
  await stage.control('fail', { path: '/ums/*/removeDeviceForAccount', drop: true, count: 1 });
  await press(page, 'YES, SIGN out');
  await signInWithCode(stage, page, 'tom@example.com');
  await shown(page, 'Tom').waitFor();
  expect(await shown(page, 'Ana').count()).toBe(0);
});
