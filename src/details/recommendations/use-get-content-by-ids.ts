import { useLoad } from '../../api';
import { lookUpContents } from './look-up-contents';

/** The records of these identifiers. The same ones in another order count as a new request. */
export function useGetContentByIds(assetIds: string[]) {
  const { data, isLoading, error } = useLoad(lookUpContents, assetIds.length > 0 ? assetIds : undefined);
  return { data, isLoading, error };
}
