import type { ResourceRecord } from '../../api';
import { DEFAULT_CATEGORY_TYPE, isContentRoute, PathConstants, SegmentAnalyticsSDK } from '../../segments-analytics';
import { ResourceType } from '../../types';

/** What a see-all tile leads to. */
export const SegmenPathTrackerType = Object.freeze({ SECTION: 'section' } as const);

const SEE_ALL_ID = 'viewAll';

interface ContentRouteParams {
  resource?: ResourceRecord;
  resourceId?: string;
  resourceType?: string;
  collectionNu?: string;
  deepLinkType?: string;
  containerId?: string;
  container?: { id?: string } | string;
}

const getContentType = ({ resource, resourceType }: ContentRouteParams): string => {
  const type =
    resource?.contentType === ResourceType.None
      ? resource.resContainerType?.toLowerCase()
      : (resource?.contentType ?? resourceType);
  return !type || type === ResourceType.None ? DEFAULT_CATEGORY_TYPE : type;
};

const getContent = (params: ContentRouteParams | undefined) => {
  if (!params) return { contentNu: '', contentType: '' };
  const { resource, resourceId, collectionNu, deepLinkType, containerId, container } = params;
  if (deepLinkType) return { contentNu: collectionNu ?? '', contentType: deepLinkType };
  if (resource?.id === SEE_ALL_ID) {
    const ownId = typeof container === 'object' ? container.id : undefined;
    return { contentNu: containerId || ownId || '', contentType: SegmenPathTrackerType.SECTION };
  }
  const contentNu =
    resource?.contentType === ResourceType.Airing ? resource.programInfo?.navigationUri : resource?.nu || resourceId;
  return { contentNu: contentNu ?? '', contentType: getContentType(params) };
};

/** Tells the Segment path tracker which screen has come to the front, and what it shows. */
export const updateScreenPathTrackerValues = (route: { name: string; params?: object } | undefined): void => {
  const tracker = route && SegmentAnalyticsSDK.getInstance().getScreenPathTracker();
  if (!tracker) return;
  const isProfileForm = route.name === PathConstants.ProfileDetails;
  const { profile } = (route.params ?? {}) as { profile?: { contactID?: string } };
  tracker.updateCurrentScreenPathAndAttributes(route.name, {
    ...(isContentRoute(route.name) ? getContent(route.params) : {}),
    isAddProfileScreen: isProfileForm && !profile?.contactID,
  });
};
