import { useEffect } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import { AppBackground, MainScreenHeader } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { DefaultStorefrontBottomUrlName, StorefrontScreenShimmer, useStorefrontTabs } from '../../screens';
import { store } from '../../store';
import { SingleStorefront } from './SingleStorefront';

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
