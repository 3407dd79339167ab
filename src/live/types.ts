/** One day that the guide offers: its first and last millisecond in local time, as date texts. */
export interface EpgDateRange {
  startDate: string;
  endDate: string;
}
