import { afterAll, beforeAll, expect, it } from 'vitest';
import { startLocalUms } from '../../../test/local-ums';
import { APISDKInstance } from '../../api';
import { store } from '../../store';
import { OTPRequestContext, UserType } from '../../types';

let local: Awaited<ReturnType<typeof startLocalUms>>;
beforeAll(async () => {
  local = await startLocalUms();
});
afterAll(() => local.services.close());

const history = () => store.dispatch(APISDKInstance.searchHistoryApi.endpoints.getSearchHistories.initiate({}));

it('a viewer signs in by code, uses the service past the end of every token, changes the profile and signs out', async () => {
  const { client, ums } = local;
  expect(await ums.createOTP('ana@example.com')).toMatchObject({ success: true });
  const { code } = (await client.send('GET', '/_control/otp/ana@example.com')).body;
  expect(await ums.confirmOTP(code, 'ana@example.com', OTPRequestContext.LOGIN)).toMatchObject({ success: true });
  expect(store.getState().user).toMatchObject({ userType: UserType.Authenticated, selectedProfileId: 'ana' });

  const { createSearchHistory } = APISDKInstance.searchHistoryApi.endpoints;
  expect(await store.dispatch(createSearchHistory.initiate({ text: 'ferry' }))).toEqual({ data: true });
  expect((await history()).data?.data).toMatchObject([{ text: 'ferry' }]);

  await client.control('settings', { clockOffsetMs: 3_601_000 });
  const { refreshToken } = store.getState().refresh;
  expect(await ums.getAccountDevices()).toMatchObject({ success: true });
  expect(store.getState().refresh.refreshToken).not.toBe(refreshToken);

  const ben = store.getState().user.profiles.find(({ contactID }) => contactID === 'ben');
  expect(await ums.setProfile(ben!)).toEqual({ success: true });

  await ums.logout(false);
  expect(store.getState().user.userType).toBe(UserType.NotAuthenticated);
  expect(await ums.getAccountProfiles()).toMatchObject({ data: { responseCode: '0' } });
});
