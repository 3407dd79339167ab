/*
 * Ties one ContainersRefresh to the life of a page component. The object is created once and kept
 * in state, so its timers outlive renders, while effects tell it about focus, the present
 * containers and the unmount. Callers get its register function, and a registered container's
 * timer then asks the store's see-all endpoint for fresh records.
 */
import { useCallback, useEffect, useState } from 'react';
import { APISDKInstance, type ContainerRecord } from '../../api';
import { useAppDispatch } from '../../store';
import type { FocusEffectHook } from '../browse-config';
import { ContainersRefresh, type RegisterRefreshContainer } from './containers-refresh';

interface RefreshedPage {
  containers: readonly ContainerRecord[];
  /** Without it the containers are refreshed for as long as the page exists. */
  useFocusEffect?: FocusEffectHook;
}

const useNoFocusEffect: FocusEffectHook = () => {};

export function useContainersRefresh({ containers, useFocusEffect }: RefreshedPage): {
  registerRefreshContainer: RegisterRefreshContainer;
} {
  const dispatch = useAppDispatch();
  const [refresh] = useState(
    () =>
      new ContainersRefresh(async (url, pageSize) => {
        const { getSeeAllResources } = APISDKInstance.dataStoreApi.endpoints;
        // A failed request makes unwrap throw. The timer swallows that and nothing is handed on,
        // so the rail keeps what it shows.
        const { data } = await dispatch(getSeeAllResources.initiate({ url, pageSize, pageNumber: 1 })).unwrap();
        return data;
      }, !!useFocusEffect),
  );
  // the page's first choice holds, since a component can't change its hooks
  const [usePageFocus] = useState(() => useFocusEffect ?? useNoFocusEffect);

  usePageFocus(
    useCallback(() => {
      refresh.gainFocus();
      return () => refresh.loseFocus();
    }, [refresh]),
  );
  useEffect(() => refresh.keepOnly(containers), [refresh, containers]);
  useEffect(() => () => refresh.destroy(), [refresh]);

  return { registerRefreshContainer: refresh.register };
}
