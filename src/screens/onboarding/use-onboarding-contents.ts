import { useGetResourcesByQuery } from '../../api';
import { useAppSelector } from '../../store';
import { getResourceByQueryParams } from '../../utils';

/** The titles from which a new viewer picks, by the launch configuration's choice. */
export function useGetOnboardingContents({ pageNumber = 1, pageSize = 24 } = {}) {
  const template = useAppSelector(({ appConfig }) => appConfig.configs?.onboardingContentSelectionQueryTemplate);
  const { data, loading, ...list } = useGetResourcesByQuery({
    pageNumber,
    pageSize,
    extraParams: getResourceByQueryParams(typeof template === 'string' ? template : ''),
  });
  return { ...list, resources: data ?? undefined, isLoading: loading };
}
