import {
  type EventAttributes,
  type EventExtra,
  type EventReporter,
  getProfileType,
  KsAnalyticsInstance,
} from '../analytics';
import { randomUuid } from '../platform/crypto';
import { device } from '../platform/device';
import { store } from '../store';
import { SegmentEventAttributes, type WEXAEnvironment } from './names';
import { HandsetScreenPathTracker } from './paths/tracker';
import { getEventCategory } from './schema';

export interface SegmentConfig {
  environment: WEXAEnvironment;
  segmentClient: { track(name: string, attributes?: EventAttributes): Promise<void> };
}

/** Who the viewer is, in every Segment event. */
const getUserData = () => {
  const { userAccount, selectedProfileId } = store.getState().user;
  return { memberId: userAccount?.accountId ?? '', profileId: selectedProfileId ?? '', profileType: getProfileType() };
};

/** The application's way to Segment. */
export class SegmentAnalyticsSDK {
  private static instance?: SegmentAnalyticsSDK;
  private config?: SegmentConfig;
  private tracker?: HandsetScreenPathTracker;
  /** New with every initialisation. */
  sessionId = '';

  private readonly reporter: EventReporter = {
    reportEvent: (name, attributes, extra) =>
      this.config?.segmentClient.track(name, { ...attributes, ...(extra?.userData ?? getUserData()) }),
  };

  static getInstance(): SegmentAnalyticsSDK {
    SegmentAnalyticsSDK.instance ??= new SegmentAnalyticsSDK();
    return SegmentAnalyticsSDK.instance;
  }

  initialize(config: SegmentConfig): void {
    this.config = config;
    this.sessionId = randomUuid();
    this.tracker = device.isTV ? undefined : new HandsetScreenPathTracker();
  }

  /** What the analytics façade uses as its provider "segment". */
  getSegmentReporter(): EventReporter {
    return this.reporter;
  }

  /** Adds the event's category. Completes when the event is handed over, and never fails. */
  async reportEvent(name: string, attributes: EventAttributes = {}, extra?: EventExtra): Promise<void> {
    const category = attributes[SegmentEventAttributes.CATEGORY] ?? getEventCategory(name);
    const complete = category ? { ...attributes, [SegmentEventAttributes.CATEGORY]: category } : attributes;
    await KsAnalyticsInstance.reportEvent(name, complete, extra).catch(() => {});
  }

  /** Nothing before the initialisation, and nothing on television. */
  getScreenPathTracker(): HandsetScreenPathTracker | undefined {
    return this.tracker;
  }
}
