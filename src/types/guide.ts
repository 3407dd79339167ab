import type { ResourceRecord } from './resource-record';

/** A channel of the guide with its airings over the requested time. */
export interface EpgChannel {
  id: string;
  getTitle: (lang?: string) => string;
  getDescription: (lang?: string) => string;
  programs: ResourceRecord[];
  supportedChannelImageAspectRatios?: string[];
}

/** One day that the guide offers: its first and last millisecond in local time, as date texts. */
export interface EpgDateRange {
  startDate: string;
  endDate: string;
}
