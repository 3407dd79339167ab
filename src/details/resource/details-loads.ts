import { createStore } from 'zustand';
import {
  BookmarkFetchSource,
  fetchBookmark,
  fetchSmartWatch,
  type ProgressAnswer,
  type ResourceRecord,
} from '../../api';
import { getParentResourceType, getSeriesResourceId, isEpisode, isSeriesType } from '../../utils';
import { useDetailsStore } from '../details-store';
import { addProgress, fetchResource, findEpisode } from './find-playable';
import { UseGetResourceDetailsError as Failure, type ResourceDetails, type Viewer } from './types';

export interface DetailsRequest {
  id?: string;
  type: string;
  /** Shown as it is, in place of the platform's record. */
  resource?: ResourceRecord;
  viewer: Viewer;
  withSeries: boolean;
}

interface DetailsState {
  details: ResourceDetails;
  isLoading: boolean;
  /** Why something has to be asked for again. */
  failure?: unknown;
}

const LOST_REQUESTS: readonly Failure[] = [Failure.SmartWatchFetchFailed, Failure.BookMarkFetchFailed];

const isOfSeries = (type: string) => isSeriesType(type) || isEpisode(type);
const seasonNumberOf = (resource?: ResourceRecord) =>
  resource?.seriesInfo?.seasonNumber ?? resource?.programInfo?.seasonNumber;

async function fetchSeriesOf({ seriesInfo, contentType }: ResourceRecord): Promise<ResourceRecord | undefined> {
  const type = getParentResourceType(contentType);
  return seriesInfo?.seriesId && type ? fetchResource(seriesInfo.seriesId, type) : undefined;
}

/** How far the viewer has come, where the bookmark is one of this very record. */
async function fetchPosition(id: string, last?: ResourceRecord): Promise<ProgressAnswer<Partial<ResourceRecord>>> {
  if (!last?.id) return {};
  const { value: bookmark, error } = await fetchBookmark(id);
  const isOther = bookmark?.episodeId && bookmark.episodeId !== last.id;
  return { value: bookmark && !isOther ? { progressOffset: bookmark.offset } : undefined, error };
}

/** What one page asks for about its record. The newest load wins. */
export class DetailsLoads {
  readonly state = createStore<DetailsState>(() => ({ details: {}, isLoading: true }));
  hasLoaded = false;
  private newest = 0;

  async load(request: DetailsRequest): Promise<void> {
    const load = ++this.newest;
    const isWanted = () => load === this.newest;
    this.state.setState({ isLoading: true });
    const { failure, ...details } = await this.fetch(request, isWanted);
    if (!isWanted()) return;
    const season = seasonNumberOf(details.playableResource);
    const seriesId = getSeriesResourceId(details.detailsResource);
    if (season && seriesId) useDetailsStore.getState().setDefaultSeasonNumber(seriesId, season);
    this.hasLoaded = true;
    this.merge(details);
    this.state.setState({ isLoading: false, failure });
  }

  /** Looks up again where the viewer stopped, such as after they have watched some of it. */
  async refresh({ isSignedIn, bookmarkFetchSource }: Viewer, delayMs: number): Promise<void> {
    const { detailsResource: details, playableResource: last } = this.state.getState().details;
    if (!details?.id || !isSignedIn) return;
    const load = this.newest;
    if (delayMs > 0) await new Promise((resolve) => setTimeout(resolve, delayMs));
    const isPart = isOfSeries(details.contentType);
    const id = isPart ? getSeriesResourceId(details) : details.id;
    const type = isPart ? getParentResourceType(details.contentType) : details.contentType;
    if (!id || !type) return;

    const isSmart = bookmarkFetchSource === BookmarkFetchSource.SmartWatch;
    const { value, error } = isSmart ? await fetchSmartWatch(id, type) : await fetchPosition(id, last);
    if (load !== this.newest) return;
    this.merge({
      ...(value && { playableResource: { ...last, ...value } as ResourceRecord }),
      ...(error && { errors: [error] }),
    });
  }

  /** What is still under way has no page any more, and the page's data go with it. */
  close(): void {
    this.newest++;
    const { detailsResource: details } = this.state.getState().details;
    if (!details) return;
    const seriesId = isOfSeries(details.contentType) ? getSeriesResourceId(details) : undefined;
    useDetailsStore.getState().resetCurrentDetails(details.id, seriesId);
  }

  private merge(details: ResourceDetails): void {
    this.state.setState((state) => ({ details: { ...state.details, ...details } }));
  }

  private async fetch(
    { id, type, resource, viewer, withSeries }: DetailsRequest,
    isWanted: () => boolean,
  ): Promise<ResourceDetails & { failure?: unknown }> {
    let details = resource;
    try {
      if (!details && id) details = await fetchResource(id, type);
    } catch (failure) {
      return {
        detailsResource: undefined,
        playableResource: undefined,
        errors: [Failure.ResourceFetchFailed],
        failure,
      };
    }
    if (!details?.id) return { errors: [Failure.ResourceIdOrTypeMissing] };
    if (withSeries && isOfSeries(type)) void this.showSeries(details, !!resource, isWanted);

    const { playable, errors } = isOfSeries(type)
      ? await findEpisode(details, viewer)
      : await addProgress(details, viewer);
    return {
      detailsResource: isOfSeries(type) ? details : playable,
      playableResource: playable,
      errors: errors.length > 0 ? errors : undefined,
      failure: errors.find((error) => LOST_REQUESTS.includes(error)),
    };
  }

  /** Nothing waits for the series: it may come before or after the rest. */
  private async showSeries(details: ResourceRecord, isGiven: boolean, isWanted: () => boolean): Promise<void> {
    const { id, contentType } = details;
    let series: ResourceRecord | undefined = details;
    if (!isSeriesType(contentType)) series = await fetchSeriesOf(details).catch(() => undefined);
    else if (isGiven) series = await fetchResource(id, contentType).catch(() => details);
    if (series && isWanted()) this.merge({ seriesDetails: series });
  }
}
