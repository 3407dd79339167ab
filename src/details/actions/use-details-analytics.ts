import { useEffect } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { useLatest } from '../../components';
import type { ContainerIdName } from '../../navigation';

const describe = (container?: ContainerIdName) => ({ id: container?.id ?? '', title: container?.getTitle() ?? '' });

const reports = {
  setContainerAnalytics: async (container?: ContainerIdName): Promise<void> => {
    await KsAnalyticsInstance.setAttributesGroup('container', describe(container));
  },
  reportViewContentDetails: async (resource: ResourceRecord, container?: ContainerIdName): Promise<void> => {
    const { id: containerID, title: containerName } = describe(container);
    const analyticsParams = { ...resource.analyticsParams, containerID, containerName };
    await KsAnalyticsInstance.setAttributesGroup('resource', { ...resource, analyticsParams });
    void KsAnalyticsInstance.reportEvent('VIEW_CONTENT_DETAILS');
  },
  reportViewCollectionDetails: async (resource: ResourceRecord): Promise<void> => {
    await KsAnalyticsInstance.setAttributesGroup('resource', resource);
    void KsAnalyticsInstance.reportEvent('VIEW_COLLECTION_DETAILS');
  },
};

/** Reports of the pages about one record. Always the same object. */
export const useDetailsAnalytics = () => reports;

/** Reports that a title's page shows, once for each title. Nothing while the title isn't there. */
export function useViewReport(resource: ResourceRecord | undefined, container?: ContainerIdName): void {
  const { reportViewContentDetails } = useDetailsAnalytics();
  const viewed = useLatest({ resource, container });
  const viewedId = resource?.id;
  useEffect(() => {
    const { current } = viewed;
    if (viewedId && current.resource) {
      reportViewContentDetails(current.resource, current.container).catch(() => undefined);
    }
  }, [viewedId, viewed, reportViewContentDetails]);
}
