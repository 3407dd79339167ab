import { useCallback, useEffect } from 'react';
import { KsAnalyticsInstance, setResourceAnalyticsParams } from '../../analytics';
import { type ResourceRecord, SEE_ALL_ID } from '../../api';
import type { PressHandler } from '../../browse';
import { useLatest } from '../../components';
import { appController } from '../../controller';
import { useDetailsAnalytics } from '../../details';

/** What the page is called: the full list behind a rail has the rail's title. */
export const getCollectionTitle = (resource: ResourceRecord): string =>
  (resource.id === SEE_ALL_ID ? resource.containerExtraData?.containerTitle?.() : resource.getTitle?.()) ?? '';

/** Reports that a collection is looked at, and opens what's pressed there as a part of it. */
export function useCollectionReports(collection: ResourceRecord): PressHandler {
  const { reportViewCollectionDetails } = useDetailsAnalytics();
  const latest = useLatest(collection);
  const { id } = collection;
  useEffect(() => {
    if (!id || id === SEE_ALL_ID) return;
    reportViewCollectionDetails(latest.current).catch(() => undefined);
  }, [id, latest, reportViewCollectionDetails]);

  return useCallback<PressHandler>(
    (press) => {
      const { current } = latest;
      const resource = setResourceAnalyticsParams(press.resource, current.id, current.getTitle?.());
      const rail = { containerID: press.container?.id, containerName: press.container?.getTitle?.() };
      void KsAnalyticsInstance.setAttributesGroup('container', rail);
      void KsAnalyticsInstance.setAttributesGroup('resource', resource);
      void KsAnalyticsInstance.reportEvent('COLLECTION_CLICK');
      appController.getBrowseController().onResourcePress({ ...press, resource, context: 'collections' });
    },
    [latest],
  );
}
