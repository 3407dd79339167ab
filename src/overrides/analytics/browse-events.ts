import type { ContainerRecord, ResourceRecord } from '../../api';
import { SegmentEventAttributes, SegmentEventName, type SegmentPageType } from '../../segments-analytics';
import { getContentAttributes } from './content';
import { report } from './report';

/** Where a press on a card leads. */
export const ContentLinkType = Object.freeze({ PLAY: 'content_play', DETAIL: 'content_detail' } as const);
export type ContentLinkType = (typeof ContentLinkType)[keyof typeof ContentLinkType];

export interface ContentLinkOptions {
  contentLinkType: ContentLinkType;
  /** The press was made after a playback. */
  postPlay?: boolean;
  /** The name of the rail or grid, for records that don't know theirs. */
  moduleName?: string;
  itemPosition?: number;
  pageType?: SegmentPageType;
  searchFilter?: string;
}

const helper = {
  onContentLinkClicked: (
    resource: ResourceRecord,
    container: Partial<Pick<ContainerRecord, 'getTitle'>> | undefined,
    { contentLinkType, postPlay = false, moduleName, itemPosition, pageType, searchFilter }: ContentLinkOptions,
  ): void => {
    const { containerName, resourcePosition } = resource.analyticsParams ?? {};
    void report(SegmentEventName.CLICK_CONTENT_LINK, {
      ...getContentAttributes(resource),
      [SegmentEventAttributes.MODULE_NAME]: containerName || moduleName || container?.getTitle?.('en'),
      [SegmentEventAttributes.POST_PLAY]: postPlay,
      [SegmentEventAttributes.CONTENT_LINK_TYPE]: contentLinkType,
      [SegmentEventAttributes.POSITION]: resourcePosition ?? itemPosition,
      [SegmentEventAttributes.PAGE_TYPE]: pageType,
      [SegmentEventAttributes.SEARCH_FILTER]: searchFilter || undefined,
    });
  },
};

/** Reports of presses on cards. Always the same object. */
export const segmentAnalyticsBrowseHelper = () => helper;
