import {
  APISDKInstance,
  BookmarkFetchSource,
  fetchBookmark,
  fetchSmartWatch,
  type ProgressAnswer,
  type ResourceRecord,
} from '../../api';
import { store } from '../../store';
import { getChildResourceType, isSeriesType } from '../../utils';
import { UseGetResourceDetailsError as Failure, type Viewer } from './types';

/** What to play. Without a record, the errors say why. */
export interface Playable {
  playable?: ResourceRecord;
  errors: Failure[];
}

const errorsOf = ({ error }: ProgressAnswer<unknown>): Failure[] => (error ? [error] : []);

/** Fails when the request does. */
export const fetchResource = (id: string, resourceType: string): Promise<ResourceRecord> => {
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  return store.dispatch(getResource.initiate({ id, resourceType })).unwrap();
};

async function findBookmarked(details: ResourceRecord): Promise<Playable> {
  const { id, contentType } = details;
  const answer = await fetchBookmark(id);
  const { value: bookmark } = answer;
  const progressOffset = bookmark?.offset;
  if (bookmark && !isSeriesType(contentType)) return { playable: { ...details, progressOffset }, errors: [] };
  if (!bookmark?.episodeId) return { errors: [...errorsOf(answer), Failure.BookmarkNotFound] };
  const episodeType = getChildResourceType(contentType) ?? contentType;
  const episode = await fetchResource(bookmark.episodeId, episodeType).catch(() => undefined);
  if (!episode) return { errors: [Failure.ResourceFetchFailed] };
  return { playable: { ...episode, progressOffset }, errors: [] };
}

/** The episode with which the viewer goes on from a series or one of its episodes. */
export async function findEpisode(details: ResourceRecord, viewer: Viewer): Promise<Playable> {
  const { id, contentType } = details;
  if (!viewer.isSignedIn || !id || !contentType) return { errors: [] };
  if (viewer.bookmarkFetchSource === BookmarkFetchSource.BookmarkAPI) return findBookmarked(details);
  const answer = await fetchSmartWatch(id, contentType);
  return { playable: answer.value, errors: errorsOf(answer) };
}

/** A record that is played as it is, from where the viewer left it. */
export async function addProgress(resource: ResourceRecord, viewer: Viewer): Promise<Required<Playable>> {
  const { id, contentType, analyticsParams } = resource;
  if (!viewer.isSignedIn) return { playable: resource, errors: [] };
  if (viewer.bookmarkFetchSource === BookmarkFetchSource.BookmarkAPI) {
    const answer = await fetchBookmark(id);
    const playable = answer.value ? { ...resource, progressOffset: answer.value.offset } : resource;
    return { playable, errors: errorsOf(answer) };
  }
  const answer = await fetchSmartWatch(id, contentType);
  const playable = answer.value ? { ...resource, ...answer.value, analyticsParams } : resource;
  return { playable, errors: errorsOf(answer) };
}
