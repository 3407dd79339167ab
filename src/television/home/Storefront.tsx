import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CatalogTab } from '../../api';
import { useHeroInterval, useLiveRailsRefresh } from '../../application';
import { BrowseSDKInstance } from '../../browse';
import { Text } from '../../components';
import { useText } from '../../localization';
import { usePersonalization } from '../../personalization';
import { useStorefrontPages } from '../../screens';
import { PagePlaceholder } from '../PagePlaceholder';
import { noteHeroFocus } from './BackgroundFilm';
import { renderFocusedResource, useHeroStyles, useHomeScreenProps } from './looks';

const Catalog = BrowseSDKInstance.getTVComponent();
const PERSONAL_RAILS_DELAY_MS = 300;

/** One tab of the storefront, as a hero and rails. */
export function Storefront({ tab }: { tab: CatalogTab }) {
  const text = useText();
  const { containers, isFirstPageLoading, loadMore } = useStorefrontPages(tab);
  const homeScreenProps = useHomeScreenProps(containers[0]?.contentDecorators?.[0]);
  const getHeroStyle = useHeroStyles();
  const autoPlayInterval = useHeroInterval();
  const refreshContainersConfig = useLiveRailsRefresh();
  const rails = tab.personalizedContainerTypes;
  const personalization = useMemo(
    () => ({
      updateOnFocus: true,
      fetchPersonalizationDelay: PERSONAL_RAILS_DELAY_MS,
      overridePersonalizationConfigApi: { rails },
    }),
    [rails],
  );

  if (isFirstPageLoading) return <PagePlaceholder />;
  if (containers.length === 0) {
    return (
      <View style={styles.empty}>
        <Text typographyToken="display.small" textColorToken="onPrimary">
          {text('common.noContentAvailable')}
        </Text>
      </View>
    );
  }
  return (
    <Catalog
      {...homeScreenProps}
      data={containers}
      onEndReached={loadMore}
      refreshContainersConfig={refreshContainersConfig}
      heroCardStyleMapping={getHeroStyle}
      renderResourceMeta={renderFocusedResource}
      onHeroVisibilityChange={noteHeroFocus}
      usePersonalization={usePersonalization}
      userPersonalizationProps={personalization}
      autoPlay
      autoPlayInterval={autoPlayInterval}
    />
  );
}

const styles = StyleSheet.create({ empty: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
