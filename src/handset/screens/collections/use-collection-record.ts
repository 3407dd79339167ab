import { useEffect, useState } from 'react';
import { APISDKInstance, type ResourceRecord } from '../../../api';
import { AppInitSDKInstance } from '../../../app-init';
import { store } from '../../../store';
import { CollectionDeepLinkType } from './deep-link-type';

/** Nothing when the platform doesn't know the collection, or can't be reached. */
async function fetchCollection(id: string, kind?: string): Promise<ResourceRecord | undefined> {
  const { getCardStyle } = AppInitSDKInstance.getHomeScreenConfig();
  const { getStorefrontList } = APISDKInstance.storefrontApi.endpoints;
  const list = await store.dispatch(getStorefrontList.initiate({ ids: id, mode: 'detail', getCardStyle }));
  const collection = list.data?.data?.[0];
  if (!collection || kind !== CollectionDeepLinkType.Competition) return collection;
  // What makes it a competition (its sport, dates and pass) stands in its content record.
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  const { data: competition } = await store.dispatch(getResource.initiate({ id, resourceType: kind }));
  return competition && { ...collection, ...competition };
}

/** The record of a collection that's known by its URL name. */
export function useCollectionRecord(id: string | undefined, kind: string | undefined) {
  const wanted = `${kind}/${id}`;
  const [answer, setAnswer] = useState<{ for: string; record?: ResourceRecord }>();
  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    fetchCollection(id, kind)
      .catch(() => undefined)
      .then((record) => isWanted && setAnswer({ for: wanted, record }));
    return () => {
      isWanted = false;
    };
  }, [id, kind, wanted]);
  const isAnswered = answer?.for === wanted;
  return { isLoading: !!id && !isAnswered, record: isAnswered ? answer.record : undefined };
}
