import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { holdClock, pass } from './clock';
import { provideStage } from './stage';
import { look, press, reaches, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();

/** Opens a profile again. The list takes a second press within 300 ms for a slip of the finger. */
const reopen = async (page: Page, name: string) => {
  await pass(page, 300);
  await press(page, name);
};
const save = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

describe.each(['phone', 'tablet'] as const)('profiles on a %s', (device) => {
  it('are made, changed, chosen and deleted, and nothing typed is lost on the way', async () => {
    const context = (await stage.blank(device)).context();
    await signIn(stage, context);
    await holdClock(context);
    const page = await stage.open({ context, device, path: '/ManageProfiles' });
    await press(page, 'Add Profile');
    await reaches(page, 'ProfileDetails');
    await save(page, 'Add Profile');
    await page.getByRole('alert').filter({ hasText: 'Enter your first name.' }).waitFor();
    await look(page, `${device}-profile-errors`);

    const name = page.getByPlaceholder('First Name');
    await name.fill('mia ');
    await shown(page, 'A profile with this name already exists').waitFor();
    await name.fill('Zoe');
    await page.getByPlaceholder('YYYY').fill('2o019');
    await press(page, 'Gender');
    await look(page, `${device}-profile-gender`);
    await press(page, 'Female');
    await page.getByRole('switch', { name: 'Kids Profile' }).click();
    await save(page, 'Add Profile');
    await shown(page, 'Select shows allowed.').waitFor();
    await press(page, 'Allowed Shows');
    await press(page, 'For kids (ages 5 - 12)');
    await look(page, `${device}-profile-kids`);

    await stage.control('fail', { path: '/ums/*addContact', status: 503, count: 1 });
    await save(page, 'Add Profile');
    await shown(page, 'Something went wrong. Please try again.').waitFor();
    expect(await name.inputValue()).toBe('Zoe');
    await save(page, 'Add Profile');
    await reaches(page, 'ManageProfiles');

    await press(page, 'Zoe');
    await reaches(page, 'ProfileDetails');
    await page.getByLabel('Profile Picture').last().click();
    await reaches(page, 'ProfilePicture');
    await look(page, `${device}-profile-pictures`);
    await page.goBack();
    await page.getByPlaceholder('First Name').fill('Zoey');
    await save(page, 'Save');
    await reaches(page, 'ManageProfiles');
    await page.goForward();
    await expect.poll(() => page.getByPlaceholder('First Name').inputValue()).toBe('Zoey');
    await page.goBack();
    await reopen(page, 'Zoey');
    await press(page, 'Delete Profile');
    await reaches(page, 'ProfileDelete');
    await look(page, `${device}-profile-delete`);
    await save(page, 'Delete Profile');
    await shown(page, 'Profile deleted').waitFor();
    await pass(page, 3000); // it stays for a moment
    await reaches(page, 'ManageProfiles');
    await shown(page, 'Ben').waitFor();
    await expect.poll(() => shown(page, 'Zoey').count()).toBe(0);
  });
});

it("lets a child's catalogue follow its guidance at once, and asks who watches when the viewer's profile is gone", async () => {
  const context = (await stage.blank()).context();
  await signIn(stage, context);
  await holdClock(context);
  const page = await stage.open({ context });
  await press(page, 'More');
  await press(page, 'Mia');
  await reaches(page, 'Home');
  await shown(page, 'For little ones').waitFor();
  await page.goto(new URL('/ManageProfiles?device=phone', stage.application).href);
  await press(page, 'Mia');
  await page.getByRole('switch', { name: 'Allow PG Rated Kids Shows' }).click();
  await save(page, 'Save');
  await reaches(page, 'ManageProfiles');
  await expect
    .poll(async () => (await stage.control<{ query: object }[]>('requests?path=/cp/catalog/storefront')).at(-1)?.query)
    .toMatchObject({ allowpg: 'true' });

  await reopen(page, 'Mia');
  await press(page, 'Delete Profile');
  await reaches(page, 'ProfileDelete'); // the button that leads there is called the same
  await save(page, 'Delete Profile');
  await shown(page, 'Profile deleted').waitFor();
  await pass(page, 3000); // it stays for a moment
  await reaches(page, 'ProfileSelection');
  await shown(page, 'Ana').waitFor();
  await expect.poll(() => shown(page, 'Mia').count()).toBe(0);
});
