import { APISDKInstance, type ResourceRecord } from '../../api';
import { store } from '../../store';
import { isEpisode } from '../../utils';

const textOf = (number: number | undefined) => (number === undefined ? undefined : String(number));

/** The episode that follows one. After the last of a series the platform names something else to watch. */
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
  const next = items?.[0];
  return isEpisode(next) && next?.seriesInfo?.seriesId === seriesInfo?.seriesId ? next : undefined;
}
