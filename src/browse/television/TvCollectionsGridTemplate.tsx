import { useEffect, useState } from 'react';
import type { ResourceRecord } from '../../api';
import { useTheme } from '../../components';
import { ResourceType } from '../../types';
import { getCollectionId } from '../collections/collection-id';
import { useCollectionGrid } from '../collections/use-collection-grid';
import { CollectionPage, type CollectionPageProps } from './CollectionPage';
import { TvBrowseTemplate } from './TvBrowseTemplate';
import type { TvPageProps } from './types';

/** The cards take the focus first. */
const BACK_FOCUS_MS = 1000;

/** A competition's grid goes by its identifier. */
const getGridId = (resource: ResourceRecord) =>
  resource.contentType === ResourceType.Competition ? resource.id : getCollectionId(resource);

/** Whether the back button may take the focus: while there's nothing else to take it, and again after the cards have. */
function useIsBackFocusable(hasData: boolean, hasFailed: boolean): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    if (!hasData) return;
    const timer = setTimeout(() => setIsLater(true), BACK_FOCUS_MS);
    return () => clearTimeout(timer);
  }, [hasData]);
  return hasData ? isLater : hasFailed;
}

/** A collection on a television, or the full list behind a rail, as one grid. */
export function TvCollectionsGridTemplate({
  resource,
  getCardStyle,
  onBackPress,
  ShimmerPlaceholder,
  backgroundSvgImage,
  backgroundComponent,
  defaultErrorText,
  ...page
}: CollectionPageProps & TvPageProps) {
  const look = useTheme().templates.collections?.['ks-collections-grid-1'];
  const grid = useCollectionGrid(resource, getCardStyle, getGridId(resource));
  const { resources, error } = grid;
  const hasData = resources.length > 0;
  const isEmpty = !hasData && !grid.loading;
  const isBackFocusable = useIsBackFocusable(hasData, !!error || isEmpty);
  return (
    <CollectionPage
      hasData={hasData}
      isEmpty={isEmpty}
      hasBackButton={!!look?.enableBackButton}
      backButton={{ iconName: 'ic_chevron_right', shouldRotateIcon: true, ...look?.backbuttonStyles }}
      isBackFocusable={isBackFocusable}
      onBackPress={onBackPress}
      ShimmerPlaceholder={ShimmerPlaceholder}
      backgroundSvgImage={backgroundSvgImage}
      backgroundComponent={backgroundComponent}
      defaultErrorText={defaultErrorText}
    >
      <TvBrowseTemplate
        {...page}
        tag="collections"
        catalogType="grid"
        gridAspectRatio={grid.imageAspectRatio?.split('-')[1] || '16x9'}
        data={resources}
        onEndReached={grid.loadMore}
      />
    </CollectionPage>
  );
}
