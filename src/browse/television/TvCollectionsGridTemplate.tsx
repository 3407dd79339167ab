import { useEffect, useState } from 'react';
import { type ContainerRecord, type ResourceRecord, SEE_ALL_ID } from '../../api';
import { useTheme } from '../../components';
import { ResourceType } from '../../types';
import { getCollectionId, getSeeAllAddress } from '../collections/collection-id';
import { useCollectionResource } from '../collections/use-collection-resource';
import { CollectionPage, type CollectionPageProps } from './CollectionPage';
import { TvBrowseTemplate } from './TvBrowseTemplate';
import type { TvPageProps } from './types';

/** The cards take the focus first. */
const BACK_FOCUS_MS = 1000;
const NO_RESOURCES: ResourceRecord[] = [];

/** A competition's grid goes by its identifier. */
const getGridId = (resource: ResourceRecord) =>
  resource.contentType === ResourceType.Competition ? resource.id : getCollectionId(resource);

/** "2x3" of "0-2x3" */
const getRatio = (entry?: ContainerRecord | ResourceRecord) =>
  (entry as Partial<ContainerRecord> | undefined)?.imageAspectRatio?.split('-')[1] || '16x9';

/** Whether the back button may take the focus. */
function useIsBackFocusable(hasData: boolean, hasFailed: boolean): boolean {
  const [isFocusable, setIsFocusable] = useState(false);
  useEffect(() => {
    if (!hasData && !hasFailed) return;
    const timer = setTimeout(() => setIsFocusable(true), hasFailed ? 0 : BACK_FOCUS_MS);
    return () => clearTimeout(timer);
  }, [hasData, hasFailed]);
  return isFocusable;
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
  const collectionsId = getGridId(resource);
  const useCollection = useCollectionResource(collectionsId);
  const { data, error } = useCollection({ collectionsId, getCardStyle, url: getSeeAllAddress(resource) });
  const hasData = !!data?.length;
  const isBackFocusable = useIsBackFocusable(hasData, !!error);
  const items =
    resource.id === SEE_ALL_ID
      ? (data as ResourceRecord[] | undefined)
      : (data as ContainerRecord[] | undefined)?.[0]?.resources;
  return (
    <CollectionPage
      hasData={hasData}
      error={error}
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
        gridAspectRatio={getRatio(data?.[0])}
        data={items ?? NO_RESOURCES}
      />
    </CollectionPage>
  );
}
