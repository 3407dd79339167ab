import { APISDKInstance, type ResourceRecord } from '../../api';
import { store } from '../../store';

const textOf = (number: number | undefined) => (number === undefined ? undefined : String(number));

/** What the platform would play after a record; nothing when it can't say. */
export async function fetchUpNext(resource: ResourceRecord): Promise<ResourceRecord | undefined> {
  const { id, contentType, providerName, seriesInfo } = resource;
  const { getUpNext } = APISDKInstance.dataStoreApi.endpoints;
  const request = getUpNext.initiate({
    genres: resource.getGenres().join(','),
    id: seriesInfo?.seriesId || id,
    cty: contentType,
    providerName: providerName ?? '',
    snum: textOf(seriesInfo?.seasonNumber),
    epnum: textOf(seriesInfo?.episodeNumber),
  });
  const { data: items } = await store.dispatch(request);
  return items?.[0];
}
