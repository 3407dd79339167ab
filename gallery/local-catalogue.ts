import { useEffect, useMemo, useState } from 'react';
import {
  adaptContainer,
  adaptEpgChannel,
  adaptResources,
  type ContainerRecord,
  type RawContainer,
  type RawResource,
} from '../src/api';
import { getHomeConfig } from '../src/app-init';
import { buildValues, ConfigKeys } from '../src/platform/build-values';

/** The `data` of a reply of the local services. */
function useLocalData<Data>(path: string): Data | undefined {
  const [reply, setReply] = useState<{ path: string; data: Data }>();
  useEffect(() => {
    let isWanted = true;
    fetch(new URL(`/cp/${path}`, buildValues.get(ConfigKeys.APP_CONFIG_ENDPOINT)))
      .then((answer) => answer.json())
      .then(({ data }: { data: Data }) => {
        if (isWanted) setReply({ path, data });
      })
      .catch((error) => console.error('The local services gave no catalogue:', error));
    return () => {
      isWanted = false;
    };
  }, [path]);
  return reply?.path === path ? reply.data : undefined;
}

/** The containers of one storefront tab of the local services, with their items. */
export function useLocalContainers(tab = 'home'): ContainerRecord[] {
  const storefront = useLocalData<{ t: { c: RawContainer[] }[] }>(
    `catalog/storefront?tid=${tab}&cPageNumber=1&cPageSize=40`,
  );
  const [getCardStyle] = useState(() => getHomeConfig('wexa').getCardStyle);
  return useMemo(
    () => storefront?.t[0].c.map((raw, index) => adaptContainer(raw, getCardStyle, index)) ?? [],
    [storefront, getCardStyle],
  );
}

/** The titles at an address of the local services such as "content/lookup?cty=movie". */
export function useLocalRecords(path: string) {
  const titles = useLocalData<RawResource[] | RawResource>(path);
  return useMemo(() => titles && adaptResources([titles].flat()), [titles]);
}

/** The next 24 hours of every channel. */
export function useLocalGuide() {
  const channels = useLocalData<Parameters<typeof adaptEpgChannel>[0][]>('content/epg');
  return useMemo(() => channels?.map(adaptEpgChannel), [channels]);
}
