import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../server';
import { createClient } from '../testClient';

let services: RunningServices;
let client: ReturnType<typeof createClient>;
beforeAll(async () => {
  services = await startServices({ quiet: true });
  client = createClient(services);
});
beforeEach(() => client.control('reset', {}));
afterAll(() => services.close());

const refusal = (errorCode: string) => ({ responseCode: '0', failureMessage: [{ errorCode }] });

describe('sessions', () => {
  it('end with their lifetime and go on with the refresh token, which works once', async () => {
    const { tokens } = await client.signIn('ana@example.com');
    await client.control('settings', { clockOffsetMs: 3_601_000 });
    expect(await client.ums('getContact', {}, tokens.accessToken)).toMatchObject(refusal('eV2124'));

    const { refreshToken } = tokens;
    const renewed = await client.ums('refreshToken', { refreshToken });
    expect(renewed).toMatchObject({ expiresIn: 3600 });
    expect(await client.ums('getContact', {}, renewed.accessToken)).toMatchObject({ responseCode: '1' });
    await client.control('settings', { clockOffsetMs: 3_612_000 });
    expect(await client.ums('refreshToken', { refreshToken })).toMatchObject(refusal('eV2139'));
  });

  it('of a removed device are over, and signing out makes room for another', async () => {
    await client.control('settings', { maxDevices: 2 });
    const first = await client.signIn('ana@example.com', { deviceDetails: { serialNo: 'one' } });
    const { accessToken } = first.tokens;
    const full = await client.signIn('ana@example.com', { deviceDetails: { serialNo: 'two' } });
    expect(full.reply).toMatchObject(refusal('eV2143'));

    await client.ums('logOutUser', {}, accessToken);
    expect(await client.ums('getContact', {}, accessToken)).toMatchObject(refusal('eV2124'));
    const second = await client.signIn('ana@example.com', { deviceDetails: { serialNo: 'two' } });
    expect(second.reply).toMatchObject({ responseCode: '1' });
    await client.ums(
      'removeDeviceForAccount',
      { serialNo: 'two' },
      second.tokens.accessToken,
      'RemoveDeviceReqMessage',
    );
    expect(await client.ums('getContact', {}, second.tokens.accessToken)).toMatchObject(refusal('eV2124'));
  });

  it('need a place among the devices, which the refusal allows to clear', async () => {
    const { reply } = await client.signIn('full@example.com');
    expect(reply).toMatchObject(refusal('eV2143'));
    expect(reply.accountDeviceDetails).toHaveLength(5);
    const { cpCustomerID, token } = reply;
    const message = { serialNo: 'demo-phone', cpCustomerID, token };
    const removed = await client.ums('removeDeviceForAccount', message, undefined, 'RemoveDeviceReqMessage');
    expect(removed).toMatchObject({ responseCode: '1' });
    expect((await client.signIn('full@example.com')).reply).toMatchObject({ responseCode: '1' });
  });

  it('start on a television once its code is accepted', async () => {
    const message = { deviceDetails: { serialNo: 'tv', deviceName: 'Television' } };
    const { activationCode } = await client.ums('generateDeviceActivationCode', message);
    expect(await client.ums('generateDeviceActivationCode', message)).toMatchObject({ activationCode });
    await client.control('activate', { code: activationCode, email: 'tom@example.com' });
    const tokens = await client.ums('generateDeviceActivationCode', message);
    expect(await client.ums('getAccountProfile', {}, tokens.accessToken)).toMatchObject({ email: 'tom@example.com' });
  });
});

describe('one-time codes', () => {
  it('are counted, replaced by the next one, and refused after too many', async () => {
    const { code: first } = await client.codeFor('tom@example.com');
    const email = 'tom@example.com';
    for (let count = 2; count <= 5; count += 1) {
      expect((await client.codeFor(email)).sent).toMatchObject({ currentOTPCount: count, maxOTPCount: 5 });
    }
    expect((await client.codeFor(email)).sent).toMatchObject(refusal('eV2846'));
    const last = (await client.codeFor(email)).code;
    if (first !== last) expect(await client.ums('confirmOTP', { email, otp: first })).toMatchObject(refusal('eV2844'));
    await client.control('settings', { clockOffsetMs: 601_000 });
    expect(await client.ums('confirmOTP', { email, otp: last })).toMatchObject(refusal('eV2844'));
    expect((await client.codeFor(email)).sent).toMatchObject({ currentOTPCount: 1 });
  });

  it('allow five wrong tries', async () => {
    const email = 'tom@example.com';
    const { code } = await client.codeFor(email);
    const otp = code === '000000' ? '000001' : '000000';
    for (let tries = 0; tries < 5; tries += 1) {
      expect(await client.ums('confirmOTP', { email, otp })).toMatchObject(refusal('eV2844'));
    }
    expect(await client.ums('confirmOTP', { email, otp: code })).toMatchObject(refusal('eV2847'));
  });

  it('create an account only when the viewer signs up, and delete one by the token of a new code', async () => {
    const email = 'new@example.com';
    expect((await client.signIn(email)).reply).toMatchObject(refusal('eV2102'));
    const details = {
      canCreateAccount: true,
      firstName: 'Noa',
      contactParams: [{ paramName: 'YOB', paramValue: 1999 }],
    };
    const { tokens } = await client.signIn(email, details);
    expect(await client.ums('getContact', {}, tokens.accessToken)).toMatchObject({
      contactMessage: [{ firstName: 'Noa', main: true, paramMsg: [{ paramName: 'YOB', paramValue: '1999' }] }],
    });

    const proof = await client.signIn(email, { isGenerateJWT: false, isGenerateToken: true });
    expect(proof.reply).not.toHaveProperty('params');
    expect(await client.ums('anonymizeAccount', { userToken: proof.reply.token })).toMatchObject({
      message: 'SUCCESS',
    });
    expect(await client.ums('searchAccountV2', { email })).toMatchObject(refusal('eV2102'));
  });
});

it('makes an account from the whole record of a sign-up, and keeps consent and cohort', async () => {
  const email = 'new@example.com';
  const { tokens } = await client.signIn(email, {
    canCreateAccount: true,
    firstName: 'Noa',
    lastName: 'Tide',
    gender: 'Others',
    ageGroup: 's5',
    country: 'NZ',
    isTAndCAccepted: true,
    isPrivacyPoliciesAccepted: true,
    privacyParams: [{ paramName: 'marketingEmails', paramValue: 'revoked' }],
    contactParams: [
      { paramName: 'YOB', paramValue: '1999' },
      { paramName: 'clusterCohort', paramValue: 'Cluster_1' },
    ],
  });
  const params = [{ paramName: 'marketingEmails', paramValue: 'accepted' }];
  const key = 'SetContactTermsConditionsRequestMessage';
  await client.ums('setContactTermsConditionsV1', { params }, tokens.accessToken, key);
  const { contactMessage } = await client.ums('getContact', {}, tokens.accessToken);
  const cohort = [{ paramName: 'clusterCohort', paramValue: 'Cluster_4' }];
  const update = { contactID: contactMessage[0].contactID, contactParams: cohort };
  await client.ums('updateProfile', update, tokens.accessToken);

  expect((await client.send('GET', `/_control/account/${email}`)).body).toMatchObject({
    country: 'NZ',
    terms: { isTAndCAccepted: true, isPrivacyPoliciesAccepted: true },
    privacyParams: params,
    contacts: [{ firstName: 'Noa', lastName: 'Tide', gender: 'Others', ageGroup: 's5', main: true }],
  });
  expect((await client.ums('getContact', {}, tokens.accessToken)).contactMessage[0].paramMsg).toEqual([
    { paramName: 'YOB', paramValue: '1999' },
    ...cohort,
  ]);
});

it('opens what is behind a pass as soon as the viewer has bought it', async () => {
  const { accessToken } = (await client.signIn('tom@example.com')).tokens;
  const headers = await client.profileHeaders(accessToken, 'tom');
  const action = async () =>
    (await client.send('GET', '/cp/user/smartwatch/movie/nine-minutes-to-amber', undefined, headers)).body.data[0];
  expect((await action()).actionType).toBe('subscribe');
  expect((await client.control('account/tom@example.com', { passes: ['gold'] })).status).toBe(400);
  await client.control('account/tom@example.com', { passes: ['premium'] });
  expect((await action()).actionType).toBe('play');
  const { AccountServiceMessage } = await client.ums('getActiveSubscriptions', {}, accessToken);
  expect(AccountServiceMessage).toMatchObject([{ ovpSKU: 'urn:package:premium' }]);
});

it('keeps the profile parameters that an update leaves out', async () => {
  const { accessToken } = (await client.signIn('ana@example.com')).tokens;
  const contactParams = [{ paramName: 'clusterCohort', paramValue: 'Cluster_3' }];
  await client.ums('updateProfile', { contactID: 'ana', contactParams }, accessToken);
  const { contactMessage } = await client.ums('getContact', {}, accessToken);
  expect(contactMessage[0].paramMsg).toEqual(
    expect.arrayContaining([{ paramName: 'YOB', paramValue: '1988' }, contactParams[0]]),
  );
  expect(contactMessage[0].paramMsg).toHaveLength(3);
});

it('answers the viewer data of a profile only to its own unexpired token', async () => {
  const { accessToken } = (await client.signIn('ana@example.com')).tokens;
  const headers = await client.profileHeaders(accessToken, 'ana');
  const rails = (profile: string) =>
    client.send('GET', `/cp/catalog/user/content?tags=favorite&profileId=${profile}`, undefined, headers);
  expect((await rails('ana')).body.data[0].data).toHaveLength(5);
  expect((await rails('ben')).status).toBe(403);
  const { Authorization } = headers;
  expect((await client.send('GET', '/cp/user/favorite/list', undefined, { Authorization })).status).toBe(401);
  await client.control('settings', { clockOffsetMs: 3_601_000 });
  expect((await rails('ana')).status).toBe(401);
});
