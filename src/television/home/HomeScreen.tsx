import { useCallback, useEffect, useState } from 'react';
import { type ScreenProps, useAppIsReady, useAppStartReport, useSplashStatus } from '../../application';
import { updateCurrentTab, updateFocusedTab, useDrawerStore, useLatest } from '../../components';
import { useFocusEffect } from '../../navigation';
import { listenToBack } from '../../platform/back-key';
import { findTab, renewOldStorefront, reportTopTab, useCurrentStorefront, useTopTabs } from '../../screens';
import { setActiveScreen, useAppDispatch } from '../../store';
import { ActiveScreen } from '../../types';
import { PagePlaceholder } from '../PagePlaceholder';
import { Storefront } from './Storefront';

/** The storefronts of a television, one at a time: the menu chooses. */
export function HomeScreen({ route }: ScreenProps<'HomeScreen'>) {
  const dispatch = useAppDispatch();
  // A storefront that's chosen once more begins anew: the parameters are another record then.
  const [choice, setChoice] = useState<{ index: number; visit: number; params?: object }>({ index: 0, visit: 0 });
  const tabs = useTopTabs(() => choice.index);
  if (tabs.length > 0 && route.params && route.params !== choice.params) {
    const { tab, resetStack } = route.params;
    setChoice({ index: resetStack ? 0 : findTab(tabs, tab), visit: choice.visit + 1, params: route.params });
  }
  const tab = tabs[choice.index] ?? tabs[0];
  useAppIsReady();
  useAppStartReport(useSplashStatus().isDismissed);

  const { visit } = choice;
  useCurrentStorefront();
  const latestTab = useLatest(tab);
  useEffect(() => {
    if (visit === 0 || !latestTab.current) return;
    renewOldStorefront();
    void reportTopTab(latestTab.current);
  }, [visit, latestTab]);

  const title = tab?.title;
  const isFirst = choice.index === 0;
  useFocusEffect(
    useCallback(() => {
      dispatch(setActiveScreen(ActiveScreen.Home));
      if (title === undefined) return;
      updateCurrentTab(title);
      updateFocusedTab(title);
    }, [dispatch, title]),
  );
  useFocusEffect(
    useCallback(() => {
      if (isFirst) return;
      return listenToBack(() => {
        if (useDrawerStore.getState().drawerStatus === 'open') return false; // the menu closes
        setChoice((last) => ({ ...last, index: 0, visit: last.visit + 1 }));
        return true;
      });
    }, [isFirst]),
  );
  return tab ? <Storefront key={`${tab.id}-${choice.visit}`} tab={tab} /> : <PagePlaceholder />;
}
