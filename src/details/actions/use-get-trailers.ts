import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { type ResourceListReply, type ResourceRecord, useLoad } from '../../api';
import { useDetailsStore } from '../details-store';
import { lookUpContents } from '../recommendations/look-up-contents';

interface TrailerOptions {
  resource?: ResourceRecord;
  fetchTrailersOnMount?: boolean;
}

/** The trailers of a record, which every part of its page can read. */
export function useGetTrailers({ resource, fetchTrailersOnMount = false }: TrailerOptions) {
  const id = resource?.id;
  const trailerIds = resource?.trailerIds;
  const trailers = useDetailsStore((state) => (id ? state.trailers.get(id) : undefined));
  const resetTrailers = useDetailsStore((state) => state.resetTrailers);

  const first = useLoad(lookUpContents, fetchTrailersOnMount && id && trailerIds?.length ? trailerIds : undefined);
  const { data, args } = first;
  useEffect(() => {
    if (!id) return;
    return () => useDetailsStore.getState().resetTrailers(id);
  }, [id]);
  useLayoutEffect(() => {
    if (id && data && args) useDetailsStore.getState().setTrailers(id, data);
  }, [id, data, args]);

  const [isFetching, setIsFetching] = useState(false);
  const fetchTrailers = useCallback(async (): Promise<ResourceListReply | undefined> => {
    if (!trailerIds?.length) return undefined;
    setIsFetching(true);
    const reply = await lookUpContents(trailerIds).catch(() => undefined);
    setIsFetching(false);
    return reply;
  }, [trailerIds]);

  return { trailers, fetchTrailers, resetTrailers, isLoading: first.isLoading || isFetching, error: first.error };
}
