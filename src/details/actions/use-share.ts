import { useMemo } from 'react';
import type { ResourceRecord } from '../../api';
import { useLatest } from '../../components';
import { device } from '../../platform/device';
import { share as openShareSheet } from '../../platform/share';

interface ShareOptions {
  title?: string;
  /** In place of the record's own link. */
  url?: string;
  message?: string;
}

type Shared = Pick<ResourceRecord, 'id' | 'contentType' | 'nu'>;

const getShareUrl = (base: string, { contentType, nu, id }: Shared): string => [base, contentType, nu || id].join('/');

/** Offers the link to a record to others. */
export function useShare(options?: ShareOptions) {
  const latest = useLatest(options);
  return useMemo(
    () => ({
      getShareUrl,
      /** Ends when the sheet closes. */
      share: async (base: string, resource: Shared): Promise<void> => {
        if (device.isTV) return;
        const { title, url, message } = latest.current ?? {};
        await openShareSheet({ title, url: url || getShareUrl(base, resource), message }).catch(() => undefined);
      },
    }),
    [latest],
  );
}
