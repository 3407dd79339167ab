import { APISDKInstance } from '../../api';
import { AppInitSDKInstance } from '../../app-init';
import { store, useLoad } from '../../store';
import type { ResourceRecord } from '../../types';
import { CollectionDeepLinkType } from './deep-link-type';

interface NamedCollection {
  /** The collection's URL name. */
  id: string;
  kind?: string;
}

/** Nothing when the platform doesn't know the collection. */
async function fetchCollection({ id, kind }: NamedCollection): Promise<ResourceRecord | undefined> {
  const { getCardStyle } = AppInitSDKInstance.getHomeScreenConfig();
  const { getStorefrontList } = APISDKInstance.storefrontApi.endpoints;
  const list = await store.dispatch(getStorefrontList.initiate({ ids: id, mode: 'detail', getCardStyle })).unwrap();
  const collection = list.data[0];
  if (!collection || kind !== CollectionDeepLinkType.Competition) return collection;
  // What makes it a competition (its sport, dates and pass) stands in its content record.
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  const competition = await store.dispatch(getResource.initiate({ id, resourceType: kind })).unwrap();
  return { ...collection, ...competition };
}

/** The record of a collection that's known by its URL name. */
export const useCollectionRecord = (id: string | undefined, kind: string | undefined) =>
  useLoad(fetchCollection, id ? { id, kind } : undefined);
