import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { createClient } from '../services/testClient';
import { provideStage } from './stage';
import { hold, look, press, reaches, shown } from './steps';
import { signIn } from './storage';

const stage = provideStage();

async function openSettings(device: 'phone' | 'tablet') {
  const context = (await stage.blank(device)).context();
  await signIn(stage, context);
  const page = await stage.open({ context, device, path: '/Settings' });
  await shown(page, 'Watch Videos Using Mobile Data').waitFor();
  return page;
}
const back = (page: Page) => page.getByLabel('Back').filter({ visible: true }).last().click();

describe.each(['phone', 'tablet'] as const)('the settings on a %s', (device) => {
  it('are kept, and every entry leads somewhere and back', async () => {
    const page = await openSettings(device);
    await look(page, `${device}-settings`);
    const mobileData = page.getByRole('switch', { name: 'Watch Videos Using Mobile Data' });
    expect(await mobileData.getAttribute('aria-checked')).toBe('true');
    await mobileData.click();
    await page.reload();
    await expect.poll(() => mobileData.getAttribute('aria-checked')).toBe('false');

    await press(page, 'Manage Devices');
    await reaches(page, 'ManageDevices');
    await back(page);
    await press(page, 'Want to delete your account?');
    await reaches(page, 'AccountDeleteMenu');
    await look(page, `${device}-alternatives`);
    await press(page, 'Proceed to delete account');
    await reaches(page, 'AccountDelete');
    await look(page, `${device}-warnings`);
    await press(page, 'No, Back to Settings');
    await reaches(page, 'Settings');

    await page.goto(new URL(`/Help?device=${device}`, stage.application).href);
    await shown(page, 'Frequently Asked Questions').waitFor();
    await look(page, `${device}-help`);
    await press(page, 'WEXA House Rules');
    await expect.poll(() => page.locator('iframe').getAttribute('src')).toContain('rules');
    await back(page);
    await shown(page, 'Frequently Asked Questions').waitFor();
  });

  it('lead to the end of the account, after which nothing of it is left here', async () => {
    const page = await openSettings(device);
    await press(page, 'Want to delete your account?');
    await press(page, 'Proceed to delete account');
    await press(page, 'YES, PROCEED TO DELETE');
    await reaches(page, 'DeleteAccountOtpScreen');
    const code = async () => (await stage.control<{ code: string }>('otp/ana@example.com')).code;
    await expect.poll(() => code().catch(() => '')).toMatch(/^\d{6}$/);
    await look(page, `${device}-code`);

    await press(page, 'DELETE THIS ACCOUNT');
    await shown(page, 'Please enter the code we sent to your inbox').waitFor();
    await page.getByTestId('OTPInputGradient').first().click();
    await page.keyboard.insertText(await code());
    await press(page, 'DELETE THIS ACCOUNT');
    await shown(page, 'Account Deleted').waitFor();
    await reaches(page, 'LoginEmail');
    const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    expect(kept).not.toContain('ana@example.com');
    await page.reload();
    await reaches(page, 'LoginEmail');
    expect(await page.getByPlaceholder('Email Address').inputValue()).toBe('');
  });
});

it('goes back from a page while its sheet still slides out', async () => {
  const page = await openSettings('phone');
  await press(page, 'Manage Devices');
  await page
    .getByRole('button', { name: /^Sign Out:/ })
    .last()
    .click();
  await page.getByText(/^Sign out on /).waitFor();
  await press(page, 'CANCEL');
  await page.goBack();
  await reaches(page, 'Settings');
});

it('reads the devices again when one was signed out elsewhere', async () => {
  const client = createClient({ url: stage.services });
  const serialNo = 'old-phone';
  const deviceDetails = { serialNo, deviceName: 'Old phone', deviceType: 'androidmobile' };
  const { tokens } = await client.signIn('ana@example.com', { deviceDetails });
  const page = await openSettings('phone');
  await press(page, 'Manage Devices');
  await page.getByRole('button', { name: 'Sign Out: Old phone' }).click();
  await client.ums('removeDeviceForAccount', { serialNo }, tokens.accessToken, 'RemoveDeviceReqMessage');
  await press(page, 'Sign Out');
  await shown(page, 'Old phone').waitFor({ state: 'detached' });
  await shown(page, 'THIS DEVICE').waitFor();
  expect(await shown(page, 'Something went wrong. Please try again.').count()).toBe(0);
});

it('sends another code when an account could not be deleted with the first', async () => {
  const page = await openSettings('phone');
  await press(page, 'Want to delete your account?');
  await press(page, 'Proceed to delete account');
  const isSent = page.waitForResponse('**/createOTP');
  await press(page, 'YES, PROCEED TO DELETE');
  await isSent;
  const enterCode = async () => {
    await page.getByTestId('OTPInputGradient').first().click();
    await page.keyboard.insertText((await stage.control<{ code: string }>('otp/ana@example.com')).code);
    await press(page, 'DELETE THIS ACCOUNT');
  };
  await stage.control('fail', { path: '/ums/*/anonymizeAccount', status: 500, count: 1 });
  await enterCode();
  await shown(page, 'Something went wrong. Please try again.').waitFor();
  await shown(page, 'Another email was sent to: ana@example.com').waitFor();
  await enterCode();
  await shown(page, 'Account Deleted').waitFor();
});

it('deletes an account only while its owner waits for that', async () => {
  const page = await openSettings('phone');
  const confirm = async () => {
    const isSent = page.waitForResponse('**/createOTP');
    await press(page, 'YES, PROCEED TO DELETE');
    await isSent;
    await page.getByTestId('OTPInputGradient').first().click();
    await page.keyboard.insertText((await stage.control<{ code: string }>('otp/ana@example.com')).code);
    await press(page, 'DELETE THIS ACCOUNT');
  };
  await press(page, 'Want to delete your account?');
  await press(page, 'Proceed to delete account');

  const check = await hold(page, '**/confirmOTP');
  const checking = page.waitForRequest('**/confirmOTP');
  await confirm();
  await checking;
  await page.goBack();
  await reaches(page, 'AccountDelete');
  const isChecked = page.waitForResponse('**/confirmOTP');
  check();
  await isChecked;

  const remove = await hold(page, '**/anonymizeAccount');
  const removing = page.waitForRequest('**/anonymizeAccount');
  await confirm();
  await removing;
  expect(await stage.control('requests?path=/ums/wexa/anonymizeAccount')).toEqual([]);
  await page.goBack();
  await reaches(page, 'DeleteAccountOtpScreen');
  await page.getByRole('progressbar').waitFor();
  remove();
  await shown(page, 'Account Deleted').waitFor();
});
