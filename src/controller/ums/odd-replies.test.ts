/*
 * Plays one whole visit twice against a local service, first with the replies as they are sent and
 * then with each one distorted, and expects both visits to see the same. The distortion works
 * beneath the application, in a wrapped fetch, so parsing, store and controller all run as usual.
 * Both visits share one service and one store, which is why each visit signs out at its end.
 */
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import { startLocalUms } from '../../../test/local-ums';
import { APISDKInstance } from '../../api';
import { store } from '../../store';
import { OTPRequestContext } from '../../types';

let local: Awaited<ReturnType<typeof startLocalUms>>;
beforeAll(async () => {
  local = await startLocalUms();
});
afterEach(() => vi.unstubAllGlobals());
afterAll(() => local.services.close());

type Distortion = (name: string, value: unknown) => unknown;

/** Sends every reply of subscriber management through the distortion. */
const distort = (distortion: Distortion) => {
  // Kept before the stub replaces it; looked up inside the stub, fetch would call itself without
  // end.
  const send = globalThis.fetch;
  vi.stubGlobal('fetch', async (...request: Parameters<typeof send>) => {
    const reply = await send(...request);
    if (!reply.url.includes('/ums/')) return reply;
    // As a JSON.parse reviver, the distortion gets the innermost values first and a list only
    // after its items. The status is carried over, so a failure stays a failure.
    return Response.json(JSON.parse(await reply.text(), distortion), { status: reply.status });
  });
};

/** What a viewer with one profile, one device and nothing bought gets to see. */
async function visit() {
  const { client, ums } = local;
  const email = 'tom@example.com';
  await ums.createOTP(email);
  const { code } = (await client.send('GET', `/_control/otp/${email}`)).body;
  const { success } = await ums.confirmOTP(code, email, OTPRequestContext.LOGIN);
  const { data } = await ums.getAccountDevices();
  const devices = data?.AccountDeviceDetails?.map(({ deviceName, status }) => [deviceName, status]);
  const { getActiveSubscriptions } = APISDKInstance.ev.products.endpoints;
  const request = { returnProductAttributes: true, returnUpgradableFlag: true };
  const passes = await store.dispatch(getActiveSubscriptions.initiate(request));
  const { userType, profiles, selectedProfileId, userAccount, userEntitlements } = store.getState().user;
  const packages = userEntitlements?.map(({ ovpSKU, status }) => [ovpSKU, status]);
  await ums.logout();
  return { success, devices, passes, userType, profiles, selectedProfileId, userAccount, packages };
}

// For example, [a] turns into [null, a, [], 7] in the first row and into a in the second, and
// '3600' turns into 3600 in the third.
it.each<[string, Distortion]>([
  ['lists with holes', (_, value) => (Array.isArray(value) ? [null, ...value, [], 7] : value)],
  ['single records without their list', (_, value) => (Array.isArray(value) && value.length === 1 ? value[0] : value)],
  ['numbers for texts', (_, value) => (typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value)],
])('%s keep nobody out', async (_, distortion) => {
  const expected = await visit();
  // Makes sure that the first visit succeeded, since two equally failed visits would also be
  // equal.
  expect(expected).toMatchObject({
    success: true,
    profiles: [{ contactID: 'tom' }],
    devices: [[expect.any(String), 'Active']],
  });
  distort(distortion);
  expect(await visit()).toEqual(expected);
});
