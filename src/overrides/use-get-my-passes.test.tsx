import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startLocalUms } from '../../test/local-ums';
import { resetUser, store } from '../store';
import { OTPRequestContext } from '../types';
import { useGetMyPasses } from './use-get-my-passes';

let local: Awaited<ReturnType<typeof startLocalUms>>;
beforeAll(async () => {
  local = await startLocalUms();
});
afterAll(() => local.services.close());

it('shows what the passes of the account open, asked for once, and only to whom they belong', async () => {
  const { client, ums } = local;
  await ums.createOTP('ana@example.com');
  const { code } = (await client.send('GET', '/_control/otp/ana@example.com')).body;
  await ums.confirmOTP(code, 'ana@example.com', OTPRequestContext.LOGIN);

  const { refetchMyPasses } = renderHook(useGetMyPasses, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result.current;
  await client.send('DELETE', '/_control/requests');
  await Promise.all([refetchMyPasses(), refetchMyPasses()]);
  const { subscriptions, passesContent, isLoading, error } = store.getState().myPasses;
  expect([subscriptions.length > 0, passesContent.length > 0, isLoading, error]).toEqual([
    true,
    true,
    false,
    undefined,
  ]);
  const asked = (await client.send('GET', '/_control/requests?path=/ums')).body;
  expect(asked.length).toBe(1);

  await client.control('fail', { path: '/ums/*/getActiveSubscriptions', drop: true, count: 1 });
  await refetchMyPasses();
  expect(store.getState().myPasses).toMatchObject({ error: 'Failed to fetch passes', isLoading: false, passesContent });

  const late = refetchMyPasses();
  store.dispatch(resetUser());
  await late;
  expect(store.getState().myPasses.passesContent).toEqual([]);
});
