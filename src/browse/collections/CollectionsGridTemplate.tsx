import type { ComponentType } from 'react';
import type { GetCardStyle, ResourceRecord } from '../../api';
import { CatalogGrid, type CatalogGridProps } from './CatalogGrid';
import { useCollectionGrid } from './use-collection-grid';

export interface CollectionsGridTemplateProps
  extends Omit<CatalogGridProps, 'data' | 'hasNextPage' | 'onEndReached' | 'isLoading'> {
  /** The collection, or the see-all entry of a rail. */
  resource: ResourceRecord;
  getCardStyle: GetCardStyle;
  /** Shown until the first records are there. */
  LoaderComponent?: ComponentType;
}

/** A collection, or the full list behind a rail, as one grid. */
export function CollectionsGridTemplate({
  resource,
  getCardStyle,
  LoaderComponent,
  ...grid
}: CollectionsGridTemplateProps) {
  const { resources, loading, hasMore, loadMore } = useCollectionGrid(resource, getCardStyle);
  if (resources.length) return <CatalogGrid {...grid} data={resources} hasNextPage={hasMore} onEndReached={loadMore} />;
  return loading && LoaderComponent ? <LoaderComponent /> : null;
}
