import { renderHook } from '@testing-library/react';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { startLocalUms } from '../../../test/local-ums';
import { OtpFailure } from '../../auth';
import { appController } from '../../controller';
import { localizationSlice } from '../../localization';
import { StoreInitializer, store } from '../../store';
import { OTPRequestContext, UserType } from '../../types';
import { useWexaOTPAuthentication } from './use-wexa-otp-authentication';

StoreInitializer({ localization: localizationSlice.reducer }).init();

let local: Awaited<ReturnType<typeof startLocalUms>>;
beforeAll(async () => {
  local = await startLocalUms();
  appController.umsController = local.ums;
});
beforeEach(() => local.client.control('reset', {}));
afterAll(() => local.services.close());

const ana = 'ana@example.com';
const LIMIT_REACHED = 'You have reached the maximum number of attempts. Please try again after 10 minutes.';
const LOGIN = { otpRequestContext: OTPRequestContext.LOGIN };
const openScreen = () => renderHook(useWexaOTPAuthentication).result.current;
const getCode = async (email: string): Promise<string> =>
  (await local.client.send('GET', `/_control/otp/${email}`)).body.code;
const countRequests = async () => (await local.client.send('GET', '/_control/requests?path=/ums')).body.length;

it('says why no code was sent', async () => {
  const { createOTP } = openScreen();
  const before = await countRequests();
  expect(await createOTP({})).toEqual({ success: false, error: OtpFailure.IdentifierRequired });
  expect(await createOTP({ email: 'ana@' })).toEqual({ success: false, error: expect.stringContaining('valid') });
  expect(await countRequests()).toBe(before);
  expect(await createOTP({ email: 'nobody@example.com' })).toEqual({ success: false, error: OtpFailure.UserNotFound });
  await local.client.control('fail', { path: '/ums/*/createOTP', drop: true, count: 1 });
  expect(await createOTP({ email: ana })).toEqual({ success: false, error: OtpFailure.NoAnswer });
});

it('says why a code was refused, and takes the right one', async () => {
  const { createOTP, confirmOTP } = openScreen();
  expect(await createOTP({ email: ana, searchAccountLoopkup: false })).toMatchObject({ success: true });
  const confirm = (otp: string) => confirmOTP({ ...LOGIN, otp, email: ana });
  expect(await confirm('')).toEqual({ success: false, error: 'Please enter the code we sent to your inbox' });
  expect(await confirm('12345')).toEqual({
    success: false,
    error: 'The code you entered is not valid. Please try again.',
  });
  const code = await getCode(ana);
  const wrong = code === '111111' ? '222222' : '111111';
  expect(await confirm(wrong)).toMatchObject({ error: expect.stringContaining('not correct'), errorCode: 'eV2844' });
  await local.client.control('fail', { path: '/ums/*/confirmOTP', drop: true, count: 1 });
  expect(await confirm(code)).toMatchObject({ success: false, error: 'Something went wrong. Please try again.' });

  expect(await confirm(code)).toMatchObject({ success: true, data: { contactID: 'ana' } });
  expect(store.getState().user).toMatchObject({ userType: UserType.Authenticated, selectedProfileId: 'ana' });
});

it('hands on what makes room for one more device', async () => {
  const email = 'full@example.com';
  const { createOTP, confirmOTP } = openScreen();
  await createOTP({ email });
  const result = await confirmOTP({ ...LOGIN, otp: await getCode(email), email });
  expect(result).toMatchObject({ success: false, errorCode: 'eV2143', error: expect.any(String) });
  expect([result.accountDeviceDetails?.length, result.cpCustomerID, result.token].every(Boolean)).toBe(true);
});

it('spares a viewer hopeless tries after the last code, until the service sends codes again', async () => {
  const { createOTP, confirmOTP } = openScreen();
  let sent = await createOTP({ email: ana });
  while (Number(sent.currentOTPCount) < Number(sent.maxOTPCount)) sent = await createOTP({ email: ana });
  expect(await createOTP({ email: ana })).toEqual({ success: false, error: LIMIT_REACHED });

  const code = await getCode(ana);
  const wrong = code === '111111' ? '222222' : '111111';
  expect(await confirmOTP({ ...LOGIN, otp: wrong, email: ana })).toMatchObject({ errorCode: 'eV2844' });
  const before = await countRequests();
  expect(await confirmOTP({ ...LOGIN, otp: code, email: ana })).toEqual({
    success: false,
    error: LIMIT_REACHED,
  });
  expect(await countRequests()).toBe(before);

  await local.client.control('settings', { clockOffsetMs: 11 * 60_000 });
  expect(await createOTP({ email: ana })).toMatchObject({ success: true });
  expect(await confirmOTP({ ...LOGIN, otp: await getCode(ana), email: ana })).toMatchObject({ success: true });
});
