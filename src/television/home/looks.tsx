import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppInitSDKInstance } from '../../app-init';
import type { RenderResourceMeta } from '../../browse';
import { useTheme } from '../../components';
import { TVBrowseFocusInfoViewWidget } from '../../details';
import { renderResourceMetaData } from '../../screens';
import { ContentDecoratorType } from '../../types';

/** The page that an edition draws under each kind of banner. Some have one page for both. */
export const USUAL_TEMPLATE = 'catalogTemplate1';
const HERO_TEMPLATES: Partial<Record<ContentDecoratorType, string>> = {
  [ContentDecoratorType.DefaultHeroBanner]: USUAL_TEMPLATE,
  [ContentDecoratorType.FeaturedHeroBanner]: 'catalogTemplate2',
};

/** Tells the style in which the edition draws a banner. */
export function useHeroStyles() {
  const { browse } = useTheme().templates;
  return useCallback(
    (decorator?: ContentDecoratorType) => {
      const template = decorator && HERO_TEMPLATES[decorator];
      return template && (browse?.[template] ?? browse?.[USUAL_TEMPLATE])?.heroCardStyle;
    },
    [browse],
  );
}

/** The measures of a page that begins with this banner. */
export const useHomeScreenProps = (decorator?: ContentDecoratorType) => {
  const isFeatured = decorator === ContentDecoratorType.FeaturedHeroBanner;
  return useMemo(
    () => ({ templateId: USUAL_TEMPLATE, ...AppInitSDKInstance.getHomeScreenConfig(isFeatured).homeScreenProps }),
    [isFeatured],
  );
};

/** The texts have a place of their own there: beside the picture of a focused card, or above a strip of banners. */
const BESIDE_PICTURES = ['catalog', 'catalog-category', 'grid', 'hero-card'];

/** What stands over the pictures of heroes, and beside that of a focused card. */
export const renderFocusedResource: RenderResourceMeta = (area, resource, metaTop, container) =>
  BESIDE_PICTURES.includes(area) ? (
    <TVBrowseFocusInfoViewWidget resource={resource} styleKey="browseFocusInfoViewStyle2" />
  ) : (
    <View style={styles.hero}>
      {renderResourceMetaData(area, resource as Parameters<typeof renderResourceMetaData>[1], metaTop, container)}
    </View>
  );

const styles = StyleSheet.create({ hero: { position: 'absolute', top: 0, right: 0, bottom: 24, left: 0 } });
