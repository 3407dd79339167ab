import {
  type ContainerRecord,
  type GetCardStyle,
  type ResourceRecord,
  SEE_ALL_ID,
  useGetCollectionResources,
  useGetSeeAllResources,
} from '../../api';

interface CollectionPageOptions {
  collectionsId: string;
  getCardStyle: GetCardStyle;
  /** Of a see-all entry. */
  url: string;
}

interface CollectionPage {
  data?: ContainerRecord[] | ResourceRecord[];
  error?: unknown;
  isLoading: boolean;
}

/** The first page of the list behind a rail. */
export function useSeeAll({ url }: CollectionPageOptions): CollectionPage {
  const { data, error, loading } = useGetSeeAllResources({ url, shouldMakeApiCall: !!url });
  return { data: data ?? undefined, error, isLoading: loading };
}

/** The first containers of a collection. */
export function useCollections({ collectionsId, getCardStyle }: CollectionPageOptions): CollectionPage {
  const { data, error, loading } = useGetCollectionResources({
    collectionsId,
    getCardStyle,
    appendSeeAllResource: false,
    shouldMakeApiCall: !!collectionsId,
  });
  return { data: data ?? undefined, error, isLoading: loading };
}

/** Which of the two fetches a collection. A page asks once for its collection, since a component can't change hooks. */
export const useCollectionResource = (collectionsId: string) =>
  collectionsId === SEE_ALL_ID ? useSeeAll : useCollections;
