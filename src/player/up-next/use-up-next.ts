import { useEffect, useState } from 'react';
import type { ResourceRecord } from '../../api';
import { fetchUpNext } from './fetch-up-next';

/** What would come after a record, for screens that play by themselves. */
export function useUpNext(enabled: boolean, supportedContentTypes: readonly string[], resource?: ResourceRecord) {
  const [upNextItem, setUpNextItem] = useState<ResourceRecord>();
  const isWanted = enabled && !!resource?.id && supportedContentTypes.includes(resource.contentType);

  useEffect(() => {
    if (!isWanted || !resource) return;
    let isCurrent = true;
    fetchUpNext(resource).then(
      (item) => isCurrent && item && setUpNextItem(item),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [isWanted, resource]);
  return { upNextItem };
}
