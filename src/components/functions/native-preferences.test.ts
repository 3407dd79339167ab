/*
 * Checks which native operation each preference call ends in on either system, and how the
 * tracking settings read from answers of different kinds. A recording module stands behind the
 * preference calls, so the names and arguments it collects are the result under test.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { offerModule } from '../../../test/native';
import { getAdvertisingId, isLimitedAdTrackingEnabled } from './ad-tracking';
import { getDefaultPreference, getPreference, removePreference, setPreference } from './native-preferences';

let calls: string[];
beforeEach(() => {
  calls = [];
  // The proxy answers to whatever name is asked for, so a call to a wrong operation is recorded
  // and fails the comparison instead of throwing.
  const recorder = new Proxy(
    {},
    {
      get:
        (_, name) =>
        async (...args: string[]) =>
          calls.push(`${String(name)} ${args}`),
    },
  );
  offerModule('KsNativeUtilsModule', recorder);
});
/**
 * The system is chosen by the page's address, which is why it's put back to android after each
 * test.
 */
const on = (system: string) => history.replaceState(null, '', `/?system=${system}`);
afterEach(() => on('android'));

it('finds a preference where the system keeps it', async () => {
  for (const system of ['android', 'ios']) {
    on(system);
    await getPreference('', 'mail');
    await setPreference('shared', 'mail', 'a@b.c');
    await removePreference('  ', 'mail');
    await getDefaultPreference('shared', 'mail');
  }
  // Android passes the suite on as given, even a blank one. On iOS a blank suite leads to the
  // standard defaults, and a default preference drops its suite.
  expect(calls).toEqual([
    'getSharedPreferences ,mail',
    'setSharedPreferences shared,mail,a@b.c',
    'removeSharedPreferences   ,mail',
    'getSharedPreferences shared,mail',
    'getUserDefaults mail',
    'setUserDefaultsForSuite shared,mail,a@b.c',
    'removeUserDefaults mail',
    'getUserDefaults mail',
  ]);
});

// A missing operation, a null answer and a rejected call all end in the same fallbacks: false and
// an empty text.
it.each([
  ['limited tracking', { requestPermission: async () => '1', getADIDOrIDFA: async () => 'id' }, true, 'id'],
  ['any other status', { requestPermission: async () => '2', getADIDOrIDFA: async () => null }, false, ''],
  ['a module without operations', {}, false, ''],
  ['failing calls', { requestPermission: () => Promise.reject(), getADIDOrIDFA: () => Promise.reject() }, false, ''],
])('reads the tracking settings from %s', async (_name, module, isLimited, id) => {
  offerModule('ATTrackingModule', module);
  expect(await isLimitedAdTrackingEnabled()).toBe(isLimited);
  expect(await getAdvertisingId()).toBe(id);
});
