import { useEffect } from 'react';
import { KsAnalyticsInstance } from '../../../analytics';
import { useTheme } from '../../../components';
import { useText } from '../../../localization';
import { store } from '../../../store';
import { AppBackground } from '../../components/AppBackground';
import { MainScreenHeader } from '../../components/MainScreenHeader';
import { DefaultStorefrontBottomUrlName } from '../home/tab-routes';
import { useStorefrontTabs } from '../home/use-top-tabs';
import { SingleStorefront } from './SingleStorefront';
import { StorefrontScreenShimmer } from './shimmers';

/** The storefront tab that has a main tab of its own. */
export function CategoriesScreen() {
  const text = useText();
  const { spacings } = useTheme();
  const tabs = useStorefrontTabs();
  const tab = tabs.find(({ urlName }) => urlName === DefaultStorefrontBottomUrlName.Categories);
  const tabID = tab?.id;
  const tabName = tab?.getTitle();
  useEffect(() => {
    if (!tabID) return;
    const { storefrontId: storefrontID, storefrontName } = store.getState().storefrontTabs;
    void KsAnalyticsInstance.updateGroupAttributes('storefront', { storefrontID, storefrontName, tabID, tabName });
  }, [tabID, tabName]);

  if (!tab?.id && tabs.length > 0) return null;
  if (!tab?.id) {
    return (
      <AppBackground variant="image" drawing="storefront_background" isSafeArea={false}>
        <MainScreenHeader title={text('home.categories')} titleTextAlign="left" showAirPlay />
        <StorefrontScreenShimmer topSpacing={spacings.lg ?? 0} />
      </AppBackground>
    );
  }
  return (
    <AppBackground variant="image" drawing="storefront_background" isSafeArea={false}>
      <SingleStorefront
        {...tab}
        key={tab.id}
        headerTitle={text('home.categories')}
        headerTitleTextAlign="left"
        paddingTop={spacings.lg}
      />
    </AppBackground>
  );
}
