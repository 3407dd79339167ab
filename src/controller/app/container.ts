import type { ContainerIdName } from '../../navigation';

/** What routes need to know about the rail or grid that a record came from. */
export const extractContainerIdName = ({ id, getTitle }: ContainerIdName): ContainerIdName => ({ id, getTitle });

/** The route of a collection's layout. */
export const getCollectionRoute = (layout: string | undefined) => {
  if (layout === 'storefront') return 'StorefrontCollection';
  return layout === 'grid' ? 'CollectionsGrid' : 'Collections';
};
