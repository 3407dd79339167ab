import { navigationSDK } from '../../navigation';
import {
  SegmentAnalyticsSDK,
  SegmentEventAttributes,
  SegmentEventName,
  SegmentPageType,
} from '../../segments-analytics';

const PAGE_TYPES: Readonly<Record<string, SegmentPageType | undefined>> = {
  Search: SegmentPageType.SEARCH,
  DetailsScreen: SegmentPageType.CONTENT_DETAILS,
  Player: SegmentPageType.PLAYER,
  Channels: SegmentPageType.CHANNELS,
  Shows: SegmentPageType.SHOWS,
  Movies: SegmentPageType.MOVIES,
  News: SegmentPageType.NEWS,
  Sport: SegmentPageType.SPORT,
  MyList: SegmentPageType.MY_LIST,
  Categories: SegmentPageType.CATEGORIES,
};
const getPageType = () => PAGE_TYPES[navigationSDK.getCurrentRoute()?.name ?? ''] ?? SegmentPageType.HOME;

const report = (name: string, attributes: Record<string, unknown> = {}) =>
  void SegmentAnalyticsSDK.getInstance().reportEvent(name, {
    ...attributes,
    [SegmentEventAttributes.PAGE_TYPE]: getPageType(),
  });

const helper = {
  onIterableMsgRedirect: (uri: string) =>
    report(SegmentEventName.ITERABLE_MSG_REDIRECT, { [SegmentEventAttributes.URI]: uri }),
  onIterableMsgShown: () => report(SegmentEventName.ITERABLE_MSG_SHOWN),
};

/** Reports what viewers do with the messages of the service. */
export const segmentAnalyticsIterableHelper = () => helper;
