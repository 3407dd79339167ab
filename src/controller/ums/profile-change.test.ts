/*
 * Signs in one viewer, fills the store with traces of them, switches to another profile and looks
 * at the store twice: before the switch has finished and after it. The first look matters most,
 * because nothing of the former viewer may show while the new token is still being fetched.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startLocalUms } from '../../../test/local-ums';
import type { ResourceRecord } from '../../api';
import { loadPersonalizationRecord, setNowPlayingResource, store, updateStorefrontTabs } from '../../store';
import { OTPRequestContext } from '../../types';

let local: Awaited<ReturnType<typeof startLocalUms>>;
beforeAll(async () => {
  local = await startLocalUms();
});
afterAll(() => local.services.close());

it('leaves nothing of the former viewer from the first moment on, and gives the next one a token of their own', async () => {
  const { client, ums } = local;
  await ums.createOTP('ana@example.com');
  const { code } = (await client.send('GET', '/_control/otp/ana@example.com')).body;
  await ums.confirmOTP(code, 'ana@example.com', OTPRequestContext.LOGIN);
  const { ovatToken } = store.getState().tokens;
  expect(ovatToken).toBeTruthy();

  const thriller = { id: 'thriller' } as ResourceRecord;
  store.dispatch(updateStorefrontTabs({ storefrontId: 'adults', tabs: [] }));
  store.dispatch(setNowPlayingResource(thriller));
  const resources = { favorite: { resources: [thriller] } };
  store.dispatch(loadPersonalizationRecord({ profileId: 'ana', resources }));

  const mia = store.getState().user.profiles.find(({ contactID }) => contactID === 'mia');
  // Not awaited on purpose: the state read next is what the call has done before its first real
  // wait. Clearing the store only after an await would fail the expectations below.
  const change = ums.setProfile(mia!);
  const state = store.getState();
  expect(state.user).toMatchObject({ selectedProfileId: 'mia', userEntitlements: undefined });
  expect(state.policy).toMatchObject({ pf: 'kids' });
  expect(state.tokens.ovatToken).toBeFalsy();
  expect([state.storefrontTabs.storefrontId, state.resources]).toEqual(['', {}]);
  // Searches the whole slice as text, so the title is found wherever it is nested.
  expect(JSON.stringify(state.personalization)).not.toContain('thriller');

  expect(await change).toEqual({ success: true });
  expect(store.getState().tokens.ovatToken).not.toBe(ovatToken);
});
