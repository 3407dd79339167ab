import { APISDKInstance, fetchSmartWatch, type ResourceRecord } from '../../../api';
import { store } from '../../../store';
import { UserType } from '../../../types';
import { isSeries } from '../../../utils';

export interface PlaybackRequest {
  resource?: ResourceRecord;
  /** Stand in for a record that isn't at hand. */
  resourceId?: string;
  resourceType?: string;
}

export interface GateAnswer {
  /** What there is to play. Absent when it couldn't be looked up: then the player goes on trying. */
  item?: ResourceRecord;
  /** The service has chosen the item for a viewer who goes on with a series. */
  isChosen?: boolean;
  /** The service has nothing for the viewer to go on with. */
  hasNothing?: boolean;
}

async function lookUp(id: string | undefined, resourceType: string | undefined) {
  if (!id || !resourceType) return undefined;
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getResource.initiate({ id, resourceType }));
  return data as ResourceRecord | undefined;
}

/** Finds the item that a viewer goes on with. Fails when the service can't be reached. */
export async function evaluateSeriesSmartWatchGate(request: PlaybackRequest): Promise<GateAnswer> {
  const item = request.resource ?? (await lookUp(request.resourceId, request.resourceType));
  if (!item?.id || !isSeries(item) || store.getState().user.userType !== UserType.Authenticated) return { item };
  const { value, error } = await fetchSmartWatch(item.id, item.contentType);
  if (error === 'SmartWatchFetchFailed') throw new Error(error);
  return value ? { item: value, isChosen: true } : { item, hasNothing: true };
}
