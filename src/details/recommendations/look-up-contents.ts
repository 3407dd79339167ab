import { APISDKInstance, type ResourceListReply } from '../../api';
import { store } from '../../store';

/** Fails when the request does. */
export function lookUpContents(assetIds: string[]): Promise<ResourceListReply> {
  const { getContentIdsLookup } = APISDKInstance.dataStoreApi.endpoints;
  return store.dispatch(getContentIdsLookup.initiate({ assetIds })).unwrap();
}
