import { useCallback, useMemo, useState } from 'react';
import { appController } from '../../controller';
import { useFocusEffect } from '../../navigation';
import { useLoad } from '../../store';
import { type AccountDevice, filterAccountDevices } from './account-device';

async function fetchDevices(): Promise<AccountDevice[]> {
  const { success, data } = await appController.getUMSController().getAccountDevices();
  if (!success) throw new Error('The devices of the account are not to be had');
  return filterAccountDevices(data?.AccountDeviceDetails);
}

/** The account's devices, new each time the screen comes to the front; or the given ones, without a request. */
export function useAccountDevices(given: readonly AccountDevice[] | undefined) {
  const [asked, setAsked] = useState(0);
  const load = useCallback(() => setAsked((count) => count + 1), []);
  useFocusEffect(load);
  const fetched = useLoad(fetchDevices, given || asked === 0 ? undefined : asked);
  const known = useMemo(() => given && filterAccountDevices(given), [given]);
  return {
    devices: known ?? fetched.data ?? [],
    isLoading: !known && (asked === 0 || fetched.isLoading),
    load,
  };
}
