import { useCallback, useRef, useState } from 'react';
import { appController } from '../../../controller';
import { useFocusEffect } from '../../../navigation';
import { type AccountDevice, filterAccountDevices } from './account-device';

/** The account's devices, new each time the screen comes to the front; or the given ones, without a request. */
export function useAccountDevices(given: readonly AccountDevice[] | undefined) {
  const [devices, setDevices] = useState<AccountDevice[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const latest = useRef(0);

  const load = useCallback(async () => {
    const request = ++latest.current;
    setIsLoading(true);
    const { data } = await appController.getUMSController().getAccountDevices();
    if (request !== latest.current) return;
    setDevices(filterAccountDevices(data?.AccountDeviceDetails));
    setIsLoading(false);
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (given) {
        setDevices(filterAccountDevices(given));
        setIsLoading(false);
        return;
      }
      void load();
      return () => {
        latest.current += 1;
      };
    }, [given, load]),
  );
  return { devices, isLoading, load };
}
