import { type ResourceRecord, useRecommendations } from '../../api';
import { useAppSelector } from '../../store';
import { relatedUsageQuery } from '../../utils';
import { useDetailsStore } from '../details-store';

/** Asks a query template of the configuration about a record, by default about the selected one. */
function useRelated(template = '', given?: ResourceRecord | null) {
  const selected = useAppSelector((state) => state.resources.selectedResource);
  const policy = useAppSelector((state) => state.policy);
  const resource = given ?? selected;
  return useRecommendations({
    query: resource ? relatedUsageQuery(template, resource, policy) : undefined,
    shouldMakeApiCall: !!resource,
  });
}

export function useMoreLikeThis(resource?: ResourceRecord | null) {
  const template = useDetailsStore((state) => state.moreLikeThisTemplate);
  const { data: recommendations, loading: isLoading, loadMore } = useRelated(template, resource);
  return { recommendations, isLoading, loadMore };
}

export function useMorePopularShows(resource?: ResourceRecord | null) {
  const template = useDetailsStore((state) => state.mostPopularTemplate);
  const { data: mostPopularShows, loading: isLoading, loadMore } = useRelated(template, resource);
  return { mostPopularShows, isLoading, loadMore };
}
