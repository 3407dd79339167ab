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
  /** Adds the next page, if there is one. */
  loadMore: () => void;
}

/** The list behind a rail, page by page. */
export function useSeeAll({ url }: CollectionPageOptions): CollectionPage {
  const { data, error, loading, loadMore } = useGetSeeAllResources({ url, shouldMakeApiCall: !!url });
  return { data: data ?? undefined, error, isLoading: loading, loadMore };
}

/** The containers of a collection, page by page. */
export function useCollections({ collectionsId, getCardStyle }: CollectionPageOptions): CollectionPage {
  const { data, error, loading, loadMore } = useGetCollectionResources({
    collectionsId,
    getCardStyle,
    appendSeeAllResource: false,
    shouldMakeApiCall: !!collectionsId,
  });
  return { data: data ?? undefined, error, isLoading: loading, loadMore };
}

/** Which of the two fetches a collection. A page asks once for its collection, since a component can't change hooks. */
export const useCollectionResource = (collectionsId: string) =>
  collectionsId === SEE_ALL_ID ? useSeeAll : useCollections;
