/*
 * Loads one collection and shows it as rails. The resource yields an identifier and an address,
 * the collection hook turns them into data and loading state, `CollectionPage` decides from that
 * state what to show, and `TvBrowseTemplate` draws the records and calls `loadMore` near their
 * end.
 */
import type { ContainerRecord } from '../../api';
import { useTheme } from '../../components';
import { isMissing } from '../../store';
import { getCollectionId, getSeeAllAddress } from '../collections/collection-id';
import { useCollectionResource } from '../collections/use-collection-resource';
import { type BackButtonStyles, CollectionPage, type CollectionPageProps } from './CollectionPage';
import { TvBrowseTemplate } from './TvBrowseTemplate';
import type { TvPageProps } from './types';

/**
 * `defaultHomeScreenProps` is spread after the page's own properties and wins over them, but not
 * over `tag`, `catalogType`, `data`, `onEndReached` and `onHeroVisibilityChange`, which are set
 * after it.
 */
interface Props extends CollectionPageProps, TvPageProps {
  /** Laid over the other properties of the page. */
  defaultHomeScreenProps?: Partial<TvPageProps>;
  /** In place of the theme's. */
  backButtonStyles?: BackButtonStyles;
}

/** A collection on a television, as rails under a hero. */
export function TvCollectionsContainerTemplate({
  resource,
  getCardStyle,
  onBackPress,
  ShimmerPlaceholder,
  backgroundSvgImage,
  backgroundComponent,
  defaultErrorText,
  defaultHomeScreenProps,
  backButtonStyles,
  ...page
}: Props) {
  const look = useTheme().templates.collections?.['ks-collections-linear-1'];
  const collectionsId = getCollectionId(resource);
  // The result is itself a hook, so it has to be called on each render, without a condition.
  const useCollection = useCollectionResource(collectionsId);
  const url = getSeeAllAddress(resource);
  // An empty list counts as an empty page only once loading has ended. An error other than a
  // missing collection, with no data, leaves both `hasData` and `isEmpty` false.
  const { data, error, isLoading, loadMore } = useCollection({ collectionsId, getCardStyle, url });
  return (
    <CollectionPage
      hasData={!!data?.length}
      isEmpty={isMissing(error) || (data?.length === 0 && !isLoading)}
      hasBackButton={!!look?.enableBackButton}
      backButton={{ iconName: 'ic_chevron_left', ...(backButtonStyles ?? look?.backbuttonStyles) }}
      onBackPress={onBackPress}
      ShimmerPlaceholder={ShimmerPlaceholder}
      backgroundSvgImage={backgroundSvgImage}
      backgroundComponent={backgroundComponent}
      defaultErrorText={defaultErrorText}
    >
      <TvBrowseTemplate
        {...page}
        {...defaultHomeScreenProps}
        tag="collections"
        catalogType="default"
        data={data as ContainerRecord[] | undefined}
        onEndReached={loadMore}
        onHeroVisibilityChange={page.onHeroVisibilityChange}
      />
    </CollectionPage>
  );
}
