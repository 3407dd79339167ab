import { useMemo } from 'react';
import { type ResourceRecord, useGetResourcesByQuery, useGetSeeAllResources } from '../../api';
import type { PlayedContainer } from '../../navigation';
import { useAppSelector } from '../../store';
import { getResourceByQueryParams, isNewClip } from '../../utils';

const FIRST_PAGE = { pageNumber: 1, pageSize: 30 };

/** The news clips of the rail that one was opened from. Banners have no list of their own: theirs are the newest of all. */
export function useNewsClips(isWanted: boolean, container?: PlayedContainer): ResourceRecord[] {
  const template = useAppSelector(({ appConfig }) => appConfig.configs?.topPickQueryTemplate);
  const extraParams = useMemo(() => getResourceByQueryParams(String(template ?? '')), [template]);
  const isBanner = container?.containerLayout === 'banner';
  const url = container?.containerExtraData?.[0]?.cu ?? '';
  const seeAll = useGetSeeAllResources({
    ...FIRST_PAGE,
    url,
    extraParams,
    shouldMakeApiCall: isWanted && !isBanner && !!url,
  });
  const query = useGetResourcesByQuery({ ...FIRST_PAGE, extraParams, shouldMakeApiCall: isWanted && isBanner });
  const { data } = isBanner ? query : seeAll;
  return useMemo(() => (data ?? []).filter(isNewClip), [data]);
}
