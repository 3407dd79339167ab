import { createContext, use, useCallback, useMemo, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { AppInitSDKInstance } from '../../app-init';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  DetailsTopBar,
  FloatingTopBar,
  type FloatingTopBarHandle,
  useHeroInterval,
  useLiveRailsRefresh,
} from '../../application';
import { CatalogCollectionsTemplate } from '../../browse';
import { useKsSafeAreaInsets, useTheme } from '../../components';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { CollectionDeepLinkType, NoContentFound, renderResourceMetaData, useCollectionReports } from '../../screens';
import { EventHeader } from './EventHeader';
import { HeaderComponent } from './HeaderComponent';
import { StorefrontCollectionLoaderWithDelay } from './StorefrontCollectionShimmer';

const BOTTOM_SPACE = 96;
const { Competition, Sport, Category } = CollectionDeepLinkType;
const PLAIN_KINDS: readonly string[] = [Sport, Category];

function openPass(resource: ResourceRecord) {
  const title = resource.getTitle?.() || 'Get Pass';
  segmentAnalyticsHelper().onNavigationLinkClickFromRoute(title, 'EventAccess');
  navigationSDK.navigate('EventAccess', { resource });
}

// The catalog draws its header by itself, which learns from here whose page it stands on.
const ShownCollection = createContext<ResourceRecord | undefined>(undefined);
function EventHeaderOfPage() {
  const resource = use(ShownCollection);
  return resource && <EventHeader resource={resource} onGetPassPress={() => openPass(resource)} />;
}
function HeaderOfPage() {
  const resource = use(ShownCollection);
  return resource && <HeaderComponent resource={resource} />;
}

interface Props {
  route: Pick<ScreenProps<'StorefrontCollection'>['route'], 'params'>;
}

/** A collection as a storefront of its own. */
export function StorefrontCollection({ route }: Props) {
  const { resource, deepLinkType } = route.params;
  return resource ? <Collection resource={resource} deepLinkType={deepLinkType} /> : <NoContentFound />;
}

function Collection({ resource, deepLinkType }: { resource: ResourceRecord; deepLinkType?: string }) {
  const { selectDeviceType, scale, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const [{ getCardStyle }] = useState(() => AppInitSDKInstance.getHomeScreenConfig());
  const [isLoaded, setIsLoaded] = useState(false);
  const topBar = useRef<FloatingTopBarHandle>(null);
  const followScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => topBar.current?.followScroll(event),
    [],
  );
  const heroInterval = useHeroInterval();
  const refreshContainersConfig = useLiveRailsRefresh();
  const press = useCollectionReports(resource);

  const kind = deepLinkType || resource.contentType;
  const hasHero = !!kind && !PLAIN_KINDS.includes(kind);
  const isCompetition = resource.contentType === Competition || deepLinkType === Competition;
  const { msm = 0, space40 = 0 } = spacings;
  const side = selectDeviceType({ Medium: space40, Large: space40 }, msm);
  const title = resource.getTitle?.() ?? '';
  const content = useMemo(
    () => ({ paddingTop: hasHero ? 0 : msm, paddingBottom: scale(BOTTOM_SPACE) + insets.bottom }),
    [hasHero, msm, scale, insets.bottom],
  );
  return (
    <AppBackground variant="image" drawing="details_background" isSafeArea={false}>
      <View style={{ flex: 1 }}>
        {isLoaded && hasHero && <FloatingTopBar ref={topBar} title={title} />}
        {isLoaded && !hasHero && (
          <DetailsTopBar
            title={title}
            showAirPlay
            backgroundColor="background"
            iconBackgroundColor="backgroundAlpha30"
          />
        )}
        <ShownCollection value={resource}>
          <CatalogCollectionsTemplate
            templateId="catalogTemplate1"
            resource={resource}
            getCardStyle={getCardStyle}
            listHorizontalPaddingOffset={[side, side]}
            rowSeparatorWidth={msm}
            contentContainerStyle={content}
            loop
            autoPlay
            autoPlayInterval={heroInterval}
            refreshContainersConfig={refreshContainersConfig}
            useFocusEffect={useFocusEffect}
            context="collections"
            HeaderComponent={isCompetition ? EventHeaderOfPage : hasHero ? HeaderOfPage : undefined}
            LoaderComponent={StorefrontCollectionLoaderWithDelay}
            NotFoundComponent={NoContentFound}
            renderResourceMeta={renderResourceMetaData}
            onScroll={followScroll}
            onLoadingComplete={() => setIsLoaded(true)}
            onResourcePress={press}
          />
        </ShownCollection>
      </View>
    </AppBackground>
  );
}
