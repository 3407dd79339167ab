import type { ContainerIdName, ContentParams } from '../../navigation';
import { useAppSelector } from '../../store';
import { useViewReport } from '../actions/use-details-analytics';
import { useGetResourceDetails } from './use-get-resource-details';

/** The player stores the place where it was left when it closes. A page asks for it this much later. */
export const BOOKMARK_DELAY_MS = 1000;

/** Which title a page is about. */
export interface PageTitle {
  id: string;
  type: NonNullable<ContentParams['resourceType']>;
  /** The rail that led here. */
  container?: ContainerIdName;
}

/** The title that a route names. Nothing where it names none. */
export const getPageTitle = ({ resource, container, ...params }: ContentParams): PageTitle | undefined => {
  const { resourceId: id = resource?.id, resourceType: type = resource?.contentType } = params;
  return id && type ? { id, type, container: typeof container === 'object' ? container : undefined } : undefined;
};

/**
 * Loads the title of a page, and reports that it shows. A card may know less of a title than the platform, or something
 * older.
 */
export function usePageTitle({ id, type, container }: PageTitle) {
  const userType = useAppSelector(({ user }) => user.userType);
  const title = useGetResourceDetails({
    resourceId: id,
    resourceType: type,
    userType,
    fetchSeriesDetailsFromDataStore: true,
  });
  useViewReport(title.details.detailsResource, container);
  return title;
}
