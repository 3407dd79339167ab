import { useEffect } from 'react';
import { pageLooks } from '../../app-theme';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import { showPageLook } from '../../platform/page-look';
import { useAppSelector } from '../../store';
import { getEditionKey } from '../../utils';

/** What lies outside the application's own pages follows the edition too: the browser's tab, and reports of crashes. */
export function useTellEdition(): void {
  const customerKey = useAppSelector(({ environment }) => environment.customerKey);
  useEffect(() => {
    if (!customerKey) return;
    const look = pageLooks[getEditionKey(customerKey)];
    showPageLook({ ...look, title: buildValues.get(ConfigKeys.APP_NAME) ?? look.title });
    CrashlyticsSDKInstance.setEdition(customerKey);
  }, [customerKey]);
}
