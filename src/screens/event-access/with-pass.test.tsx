/*
 * Renders a player wrapped by withPass from a link's params, an id and a kind without a record,
 * and checks which of two ways it goes. The faked service answers with a title that costs PASS,
 * and the real store holds what the viewer has. Either the title's name appears, or
 * navigation.replace is called for the EventAccess screen with the loaded record.
 */
import { screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { renderThemed } from '../../../test/themed';
import { APISDKInstance, vantelAPI } from '../../api';
import type { ScreenProps } from '../../application';
import { injectApiModule, setHnAuthToken, setOvatToken, setUserEntitlements, store } from '../../store';
import type { UserEntitlement } from '../../types';
import { withPass } from './with-pass';

const PASS = 'urn:package:sport';

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ dataStoreEndpoint: 'https://cp.test' });
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});
afterEach(() => vi.unstubAllGlobals());

// An empty list means that the viewer is known to have nothing, while undefined means that nobody
// knows yet, which lets the title play. A trailer plays even for the empty list.
it.each<[string, UserEntitlement[] | undefined, string, boolean]>([
  ['lacks its pass', [], 'liveevent', false],
  ['has its pass', [{ ovpSKU: PASS }], 'liveevent', true],
  ['may have its pass', undefined, 'liveevent', true],
  ['wants to see its trailer', [], 'trailer', true],
])('plays a title that a link names for a viewer who %s, or offers the pass', async (_, held, kind, plays) => {
  store.dispatch(setUserEntitlements(held));
  const ent = [{ sp: [PASS] }];
  fakeService(() => ({
    body: { header: { code: 0 }, data: { id: 'match', cty: kind, lon: [{ lang: 'en', n: 'Final' }], ent } },
  }));
  const replace = vi.fn();
  const Player = withPass(({ route }) => route.params?.resource?.getTitle());
  const props = { navigation: { replace }, route: { params: { resourceId: 'match', resourceType: kind } } };
  renderThemed(
    <Provider store={store}>
      <Player {...(props as unknown as ScreenProps<'Player'>)} />
    </Provider>,
  );
  if (plays) await screen.findByText('Final');
  else
    await waitFor(() =>
      expect(replace).toHaveBeenCalledWith('EventAccess', { resource: expect.objectContaining({ id: 'match' }) }),
    );
  // Both outcomes are checked together, since a title that plays must not lead away as well, nor
  // the other way round.
  expect([replace.mock.calls.length, screen.queryByText('Final') !== null]).toEqual(plays ? [0, true] : [1, false]);
});
