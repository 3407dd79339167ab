/*
 * Fetches the containers of one storefront tab and adapts them with the card styles of the home
 * configuration. The list is empty until the first reply, and a failed request is logged and
 * leaves it as it was.
 */
import { useEffect, useState } from 'react';
import { adaptContainer, type ContainerRecord, type RawContainer } from '../../api';
import { getHomeConfig } from '../../app-init';
import { buildValues, ConfigKeys } from '../../platform/build-values';

/** The containers of one storefront tab of the local services, with their items. */
export function useLocalContainers(tab = 'home'): ContainerRecord[] {
  const [containers, setContainers] = useState<ContainerRecord[]>([]);
  useEffect(() => {
    // The cleanup clears this on unmount and on a change of tab, so a late reply for the earlier
    // tab can't replace the newer list.
    let isWanted = true;
    const { getCardStyle } = getHomeConfig('wexa');
    const address = new URL('/cp/catalog/storefront', buildValues.get(ConfigKeys.APP_CONFIG_ENDPOINT));
    address.search = String(new URLSearchParams({ tid: tab, cPageNumber: '1', cPageSize: '40' }));
    fetch(address)
      .then((reply) => reply.json())
      .then(({ data }: { data: { t: { c: RawContainer[] }[] } }) => {
        if (isWanted) setContainers(data.t[0].c.map((raw, index) => adaptContainer(raw, getCardStyle, index)));
      })
      .catch((error) => console.error('The local services gave no catalogue:', error));
    return () => {
      isWanted = false;
    };
  }, [tab]);
  return containers;
}
