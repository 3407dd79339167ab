import { KsAnalyticsInstance } from '../analytics';

export const reportSearch = (searchString: string, totalItems: number): void => {
  void KsAnalyticsInstance.reportEvent('SEARCH', { searchString, totalItems });
};
