import { type ComponentType, memo, useLayoutEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { GetCardStyle, ResourceRecord } from '../../api';
import { useLatest, useTheme } from '../../components';
import { usePersonalization } from '../../personalization';
import { Catalog } from '../catalog/Catalog';
import type { CatalogProps, PressHandler } from '../catalog/types';
import { getCollectionId, getSeeAllAddress } from './collection-id';
import { useGetAllResources } from './use-get-all-resources';

const PERSONAL_RAILS_DELAY_MS = 300;

export interface CatalogCollectionsTemplateProps
  extends Omit<
    CatalogProps,
    | 'data'
    | 'loadMore'
    | 'onCustomResourcePress'
    | 'catalogContentContainerStyle'
    | 'gridRowSeparatorWidth'
    | 'gridImageAspectRatio'
    | 'gridSectionHeaderTemplate'
  > {
  /** The collection, category, sport or competition. */
  resource: ResourceRecord;
  getCardStyle: GetCardStyle;
  /** Shown until the first containers are there. */
  LoaderComponent?: ComponentType;
  /** Shown when there are none. */
  NotFoundComponent?: ComponentType<{ resource: ResourceRecord }>;
  /** Called after each load, also a failed one. */
  onLoadingComplete?: () => void;
  onResourcePress?: PressHandler;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Names a record of the theme's browse templates. */
  templateId?: string;
  // of the grids
  imageAspectRatio?: string;
  rowSeparatorWidth?: number;
  headerTemplate?: string;
}

/** The containers of a collection, with the viewer's own rails among them. */
export const CatalogCollectionsTemplate = memo(function CatalogCollectionsTemplate({
  resource,
  getCardStyle,
  LoaderComponent,
  NotFoundComponent,
  onLoadingComplete,
  onResourcePress,
  contentContainerStyle,
  templateId = '',
  imageAspectRatio = '0-16x9',
  rowSeparatorWidth,
  headerTemplate,
  cardsItemSeparatorWidth,
  ...catalog
}: CatalogCollectionsTemplateProps) {
  const template = useTheme().templates.browse?.[templateId];
  const { containers, loading, error, loadMore, collectionsMeta } = useGetAllResources({
    collectionsId: getCollectionId(resource),
    url: getSeeAllAddress(resource),
    getCardStyle,
  });
  usePersonalization({
    updateOnFocus: true,
    fetchPersonalizationDelay: PERSONAL_RAILS_DELAY_MS,
    overridePersonalizationConfigApi: { rails: [...new Set(collectionsMeta?.c_src_ty_list)] },
  });

  const latest = useLatest({ onLoadingComplete });
  const isEnded = !loading || !!error;
  // Before anything is painted: a page that adds a bar then doesn't push its containers down.
  useLayoutEffect(() => {
    if (isEnded) latest.current.onLoadingComplete?.();
  }, [isEnded, latest]);

  if (loading && !containers?.length) return LoaderComponent ? <LoaderComponent /> : null;
  if (!containers?.length) return NotFoundComponent ? <NotFoundComponent resource={resource} /> : null;
  return (
    <Catalog
      {...catalog}
      data={containers}
      loadMore={loadMore}
      onCustomResourcePress={onResourcePress}
      catalogContentContainerStyle={contentContainerStyle}
      gridRowSeparatorWidth={rowSeparatorWidth}
      gridImageAspectRatio={imageAspectRatio}
      gridSectionHeaderTemplate={headerTemplate}
      cardsItemSeparatorWidth={cardsItemSeparatorWidth ?? template?.cardSpacing}
    />
  );
});
