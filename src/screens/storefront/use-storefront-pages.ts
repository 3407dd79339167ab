import { useCallback, useEffect, useRef, useState } from 'react';
import { type CatalogTab, usePaginatedStorefrontApi } from '../../api';
import { AppInitSDKInstance } from '../../app-init';
import { useLatest } from '../../components';
import { useAppSelector } from '../../store';

export type StorefrontTab = Pick<CatalogTab, 'id'> &
  Partial<Pick<CatalogTab, 'pagination' | 'containers' | 'personalizedContainerTypes'>>;

/** Whether all of a tab came with the storefront. */
const isWhole = (pagination: StorefrontTab['pagination'], nextPage: number) =>
  !!pagination && nextPage === pagination.currentPage + 1 && nextPage > pagination.totalPages;

/** The containers of a storefront tab: those that came with it, and more as the viewer goes down. */
export function useStorefrontPages({ id, pagination, containers: delivered }: StorefrontTab, onPageEnd?: () => void) {
  const { storefrontId, readAt } = useAppSelector(({ storefrontTabs }) => storefrontTabs);
  const [{ getCardStyle, paginationParams }] = useState(() => AppInitSDKInstance.getHomeScreenConfig());
  const pages = usePaginatedStorefrontApi(
    storefrontId,
    id,
    {
      pageNumber: (pagination?.currentPage ?? 0) + 1,
      // Pages of another size begin elsewhere: a window that has grown since the first one would miss some containers.
      pageSize: pagination?.pageSize || paginationParams.cPageSize,
    },
    !delivered?.length,
    getCardStyle,
    delivered,
  );
  const { containers, loading, error, pageNumber } = pages;
  const hasMore = pages.hasMore ?? !isWhole(pagination, pageNumber);
  const latest = useLatest({ loading, hasMore, loadMore: pages.loadMore, onPageEnd });

  // A list may report its end several times before the request has begun.
  const isAsked = useRef(false);
  const loadMore = useCallback(() => {
    if (isAsked.current || latest.current.loading || !latest.current.hasMore) return;
    isAsked.current = true;
    void latest.current.loadMore().finally(() => {
      isAsked.current = false;
    });
  }, [latest]);

  // What is shown belongs to one reading of the storefront: a later one renews it.
  const { renew } = pages;
  const shownSince = useRef(readAt);
  useEffect(() => {
    if (shownSince.current === readAt) return;
    shownSince.current = readAt;
    void renew();
  }, [readAt, renew]);

  const isPaginating = loading && pageNumber > 1;
  const wasPaginating = useRef(false);
  useEffect(() => {
    if (wasPaginating.current && !isPaginating) latest.current.onPageEnd?.();
    wasPaginating.current = isPaginating;
  }, [isPaginating, latest]);

  return {
    containers,
    hasMore,
    loadMore,
    isPaginating,
    isLoading: loading,
    /** Also while it's to be asked for again: only an answer can say that there's nothing. */
    isFirstPageLoading: containers.length === 0 && (loading || error),
  };
}
