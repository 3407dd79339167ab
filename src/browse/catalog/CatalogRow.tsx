import { memo, useCallback } from 'react';
import { View } from 'react-native';
import type { ContainerRecord } from '../../api';
import { KsList, type KsListProps, KsLoopCarousel, useTheme } from '../../components';
import { LiveAiringRail } from '../../live';
import { fillProfileName, PersonalizationRail } from '../../personalization';
import { ContainerType, ContentDecoratorType } from '../../types';
import type { RegisterRefreshContainer } from '../refresh/containers-refresh';
import { withRefreshableCarouselsHOC } from '../refresh/RefreshableCarousel';
import { GridContainer } from './GridContainer';
import type { BannerMotion, CatalogProps, RowLayout } from './types';
import type { PressRoutes } from './use-press-routes';
import { isBanner } from './use-visible-banners';

const RefreshableRail = withRefreshableCarouselsHOC(KsList);

interface CatalogRowProps {
  container: ContainerRecord;
  /** From 0. */
  index: number;
  width: number;
  layout: RowLayout;
  /** Of banners alone: the others needn't be drawn anew for it. */
  motion?: BannerMotion;
  isVisibleBanner: boolean;
  press: PressRoutes;
  onFocused: CatalogProps['onFocused'];
  renderResourceMeta: KsListProps['renderResourceMeta'];
  registerRefreshContainer: RegisterRefreshContainer;
}

/** Draws a container in the way that its kind and its decoration ask for. */
export const CatalogRow = memo(function CatalogRow({
  container,
  index,
  width,
  layout,
  motion,
  isVisibleBanner,
  press,
  onFocused,
  renderResourceMeta,
  registerRefreshContainer,
}: CatalogRowProps) {
  const { spacings } = useTheme();
  const { containerType, contentDecorators, resources } = container;
  const pressInRail = useCallback<NonNullable<KsListProps['onPressResource']>>(
    (resource, navigateTo) => press.inRail(container, resource, navigateTo),
    [press, container],
  );
  const inset = layout.listHorizontalPaddingOffset?.[0];
  const rail = {
    containerIndex: index,
    listWidth: width,
    resSeparatorWidth: layout.cardsItemSeparatorWidth,
    listHorizontalPaddingOffset: layout.listHorizontalPaddingOffset,
    // The title begins where the cards do, also in editions whose headers have no room at their sides, and a long one
    // keeps as far from the other side.
    sectionHeaderContainerStyle: { paddingLeft: inset, paddingRight: inset },
    onPressResource: pressInRail,
  };
  const wideRail = { ...rail, data: container, renderResourceMeta };
  const titledRail = {
    ...wideRail,
    headerTitle: fillProfileName(container.getTitle?.() ?? ''),
    enableSeeAllCardAsTile: layout.enableSeeAllCardAsTile,
  };

  const refresh = containerType && layout.refreshContainersConfig?.[containerType];
  if (refresh) {
    return (
      <RefreshableRail
        {...titledRail}
        refreshInterval={refresh.refreshIntervalMs}
        refreshOnFocus={refresh.refreshOnFocus}
        registerRefreshContainer={registerRefreshContainer}
      />
    );
  }
  if (!resources?.length) {
    // what the page leaves empty is filled from the viewer's own records
    return containerType ? <PersonalizationRail {...rail} tag={containerType} defaultContainer={container} /> : null;
  }
  if (containerType === ContainerType.ONGOING_AIRING) {
    return (
      <View style={{ marginBottom: spacings[layout.itemSeparatorHeight ?? 'zero'] ?? 0 }}>
        <LiveAiringRail {...rail} container={container} data={resources} />
      </View>
    );
  }
  if (isBanner(container)) {
    // Banners come without an entry for the full list, however long that is: the last one is a title like the others.
    const banners = { ...container, hasSeeAll: false };
    return <KsLoopCarousel {...wideRail} {...motion} data={banners} isHeroVisible={isVisibleBanner} />;
  }
  if (contentDecorators?.at(-1) === ContentDecoratorType.Grid) {
    return (
      <GridContainer
        container={container}
        layout={layout}
        onFocused={onFocused}
        onResourcePress={(resource) => press.inGrid(container, resource)}
      />
    );
  }
  return <KsList {...titledRail} />;
});
