import { APISDKInstance, type ProgressAnswer, type ResourceRecord } from '../../api';
import { store } from '../../store';
import { getChildResourceType } from '../../utils';
import type { UseEnrichResourceWithBookmarkError as Failure } from './types';

export type Answer<Value> = Omit<ProgressAnswer<Value>, 'error'> & { error?: Failure };

export async function fetchResource(id: string, resourceType: string) {
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  const { data, error } = await store.dispatch(getResource.initiate({ id, resourceType }));
  return { resource: data as ResourceRecord | undefined, error };
}

export async function fetchEpisode(
  id: string,
  seriesType: string,
  progressOffset: number | undefined,
): Promise<Answer<ResourceRecord>> {
  const { resource: episode } = await fetchResource(id, getChildResourceType(seriesType) ?? seriesType);
  return episode ? { value: { ...episode, progressOffset } } : { error: 'EpisodeNotFound' };
}
