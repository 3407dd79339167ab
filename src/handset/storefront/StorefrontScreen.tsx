import { useIsFocused } from '@react-navigation/native';
import { createContext, memo, type Ref, use, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useHeroInterval, useHomeScreenTopTabsState, useLiveRailsRefresh } from '../../application';
import { BrowseSDKInstance, type CatalogHandle } from '../../browse';
import { Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';
import { useFocusEffect } from '../../navigation';
import { usePersonalization } from '../../personalization';
import {
  CatalogPaginatingShimmer,
  renderResourceMetaData,
  StorefrontScreenShimmer,
  type StorefrontTab,
  useStorefrontPages,
} from '../../screens';
import { expectFilm } from '../player/fetch-screen';

const PERSONAL_RAILS_DELAY_MS = 300;
/** A page that comes sooner needs no placeholder. */
const SHIMMER_DELAY_MS = 250;
/** The next page is asked for this many visible heights before the end. */
const END_THRESHOLD = 1.1;

const Catalog = BrowseSDKInstance.getComponent();

// The list draws its end by itself, so what that shows reaches it past the list.
const FooterState = createContext({ loading: false, hasMore: false, containersLength: 0 });
const Footer = () => <CatalogPaginatingShimmer {...use(FooterState)} />;

function useIsOverdue(isLoading: boolean) {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsOverdue(true), SHIMMER_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isLoading]);
  return isOverdue;
}

export interface StorefrontScreenProps extends StorefrontTab {
  hideHeroShimmer?: boolean;
  /** The caller is loading too. */
  isLoading?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** A further page has come, or has failed. */
  onPaginationLoadEnd?: () => void;
  /** The storefront lies under the home page's top bar. */
  isFromHomeScreenTopTabs?: boolean;
  paddingTop?: number;
  /** The list that scrolls. */
  ref?: Ref<CatalogHandle>;
}

/** One tab of the storefront: rails, grids and heroes below each other, more of them as the viewer goes down. */
export const StorefrontScreen = memo(function StorefrontScreen({
  hideHeroShimmer,
  isLoading: isCallerLoading = false,
  onScroll,
  onPaginationLoadEnd,
  isFromHomeScreenTopTabs = true,
  paddingTop = 0,
  ref,
  ...tab
}: StorefrontScreenProps) {
  const text = useText();
  const { selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const isFocused = useIsFocused();
  const topBarHeight = useHomeScreenTopTabsState((state) => (isFromHomeScreenTopTabs ? state.tabBarHeight : 0));
  const { containers, hasMore, loadMore, isPaginating, ...pages } = useStorefrontPages(tab, onPaginationLoadEnd);
  const isFooterDue = useIsOverdue(isPaginating);
  const heroInterval = useHeroInterval();
  const refreshContainersConfig = useLiveRailsRefresh();
  usePersonalization({
    updateOnFocus: true,
    fetchPersonalizationDelay: PERSONAL_RAILS_DELAY_MS,
    overridePersonalizationConfigApi: { rails: tab.personalizedContainerTypes },
  });

  const hasFilms = containers.length > 0;
  useEffect(() => {
    if (hasFilms) expectFilm();
  }, [hasFilms]);

  if (isFromHomeScreenTopTabs && topBarHeight === 0) return null; // it begins below the bar, and so after it
  const contentTop = topBarHeight + paddingTop - insets.top;
  if (pages.isFirstPageLoading || isCallerLoading) {
    return <StorefrontScreenShimmer hideHeroShimmer={hideHeroShimmer} topSpacing={contentTop} />;
  }
  if (!containers.length && !pages.isLoading) {
    return (
      <View style={styles.empty}>
        <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
          {text('common.noContentAvailable')}
        </Text>
      </View>
    );
  }
  const side = selectDeviceType({ Small: spacings.msm }, spacings.space40);
  return (
    <FooterState value={{ loading: isFooterDue, hasMore, containersLength: containers.length }}>
      <Catalog
        ref={ref}
        templateId="catalogTemplate1"
        data={containers}
        onResourcePress={appController.getBrowseController().onResourcePress}
        leftPadding={side}
        gridHorizontalPaddingOffset={[side ?? 0, side ?? 0]}
        catalogContentContainerStyle={{ paddingTop: contentTop, paddingBottom: spacings.xxl }}
        wrapperStyle={{ paddingTop: insets.top }}
        renderResourceMeta={renderResourceMetaData}
        enableOpacityHeroBanner
        autoPlay={isFocused}
        autoPlayInterval={heroInterval}
        loop
        loadMore={loadMore}
        endThreshold={END_THRESHOLD}
        CatalogLoaderComponent={Footer}
        onScroll={onScroll}
        refreshContainersConfig={refreshContainersConfig}
        useFocusEffect={useFocusEffect}
      />
    </FooterState>
  );
});

const useStyles = themedStyles(({ spacings }) => ({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacings.ml },
}));
