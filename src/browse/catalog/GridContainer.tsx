/*
 * Draws a container's records as a KsGrid on the container's background. The container's card
 * style settles the number of columns, the gap between cards and the card template, while the
 * catalog's layout settles paddings, row gaps and the header's template.
 */
import type { ContainerRecord, ResourceRecord } from '../../api';
import { KsContainerBackground, KsGrid, useResolvedCardStyleMap, useTheme } from '../../components';
import { fillProfileName } from '../../personalization';
import { getCardsAcross, getImageAspectRatio, imageTypeFromString, useDimensionsStore } from '../../utils';
import type { CatalogProps, RowLayout } from './types';

interface GridContainerProps {
  container: ContainerRecord;
  /**
   * The padding for grids wins over that for rails even when it is [0, 0], since only null or
   * undefined falls through.
   */
  layout: RowLayout;
  onFocused: CatalogProps['onFocused'];
  /**
   * Gets the resource alone; CatalogRow adds the container when it passes the press on.
   */
  onResourcePress: (resource: ResourceRecord) => void;
}

/** A container whose records fill rows below each other. */
export function GridContainer({ container, layout, onFocused, onResourcePress }: GridContainerProps) {
  const { spacings } = useTheme();
  // When no card style is resolved, these are all undefined: the columns are then worked out from
  // one visible card, and the gap is xxs.
  const { cardTemplate, hasFocusBorder, noOfCardsVisible, resourceSeparatorWidth } =
    useResolvedCardStyleMap(container.cardStyle) ?? {};
  // Rounded inside the selector, so that a new window width matters only when the count changes:
  // 2.4 gives 2 columns, 2.5 gives 3.
  const columns = useDimensionsStore(({ dimensions }) =>
    Math.round(getCardsAcross(dimensions.width, noOfCardsVisible ?? 1)),
  );
  return (
    <KsContainerBackground
      cardStyle={container.cardStyle}
      containerId={container.id}
      containerSponsor={container.sponsoredData}
      containerDecors={container.contentDecorators}
    >
      <KsGrid
        data={container.resources}
        numColumns={columns}
        noOfCardsVisible={columns}
        resourceSeparatorWidth={spacings[resourceSeparatorWidth || 'xxs']}
        rowSeparatorWidth={layout.gridRowSeparatorWidth}
        listHorizontalPaddingOffset={layout.gridHorizontalPaddingOffset ?? layout.listHorizontalPaddingOffset}
        imageAspectRatio={layout.gridImageAspectRatio}
        imageType={imageTypeFromString(getImageAspectRatio(container)?.split('-')[0])}
        cardTemplate={cardTemplate}
        hasFocusBorder={hasFocusBorder}
        showSectionHeader
        headerTitle={fillProfileName(container.getTitle?.() ?? '')}
        headerTemplate={layout.gridSectionHeaderTemplate}
        onFocused={onFocused}
        onResourcePress={onResourcePress}
        scrollEnabled={!layout.customScrollHandling}
        shouldFocusOn1stItem
      />
    </KsContainerBackground>
  );
}
