/*
 * Turns a finished search into an analytics event: both helper methods go through one function,
 * which builds the same attributes and differs only in the event name.
 */
import { SegmentEventAttributes, SegmentEventName, SegmentPageType } from '../../segments-analytics';
import { report } from './report';

const reportSearch = (name: SegmentEventName, keyword: string, filter?: string, postPlay = false): void => {
  // Nothing waits for the report. A missing or empty filter adds no attribute, while an omitted
  // postPlay is sent as false.
  void report(name, {
    [SegmentEventAttributes.SITE_SEARCH_KEYWORD]: keyword,
    [SegmentEventAttributes.PAGE_TYPE]: SegmentPageType.SEARCH,
    [SegmentEventAttributes.POST_PLAY]: postPlay,
    ...(filter && { [SegmentEventAttributes.SEARCH_FILTER]: filter }),
  });
};

const helper = {
  onSearchExecute: (keyword: string, filter?: string, postPlay?: boolean) =>
    reportSearch(SegmentEventName.SEARCH_EXECUTE, keyword, filter, postPlay),
  onSearchZeroResults: (keyword: string, filter?: string, postPlay?: boolean) =>
    reportSearch(SegmentEventName.SEARCH_ZERO_RESULTS, keyword, filter, postPlay),
};

/** Reports of what the viewer searched for. Always the same object. */
export const segmentSearchAnalyticsHelper = () => helper;
