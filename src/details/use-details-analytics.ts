import { KsAnalyticsInstance } from '../analytics';
import type { ResourceRecord } from '../api';

const reports = {
  reportViewCollectionDetails: async (resource: ResourceRecord): Promise<void> => {
    await KsAnalyticsInstance.setAttributesGroup('resource', resource);
    void KsAnalyticsInstance.reportEvent('VIEW_COLLECTION_DETAILS');
  },
};

/** Reports of the pages about one record. Always the same object. */
export const useDetailsAnalytics = () => reports;
