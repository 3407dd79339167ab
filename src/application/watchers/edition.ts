import { useEffect } from 'react';
import { pageLooks, useEdition } from '../../app-theme';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import { showPageLook } from '../../platform/page-look';
import { EDITION_NAMES } from '../../utils';

/** What lies outside the application's own pages follows the edition too: the browser's tab, and reports of crashes. */
export function useTellEdition(): void {
  const edition = useEdition();
  useEffect(() => {
    const title = buildValues.get(ConfigKeys.APP_NAME) ?? EDITION_NAMES[edition];
    showPageLook({ ...pageLooks[edition], title });
    CrashlyticsSDKInstance.setEdition(edition);
  }, [edition]);
}
