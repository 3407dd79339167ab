import { StyleSheet, View } from 'react-native';
import type { RenderResourceMeta } from '../../../browse';
import { TVBrowseFocusInfoViewWidget } from '../../../details';
import { renderResourceMetaData } from '../../../handset';
import { ContentDecoratorType } from '../../../types';

const HERO_STYLES: Partial<Record<ContentDecoratorType, string>> = {
  [ContentDecoratorType.DefaultHeroBanner]: 'heroStyle2',
  [ContentDecoratorType.FeaturedHeroBanner]: 'heroStyle3',
};
export const getHeroStyle = (decorator?: ContentDecoratorType) => decorator && HERO_STYLES[decorator];

const BESIDE_RAILS = ['catalog', 'catalog-category', 'grid'];

/** What stands over the pictures of heroes, and beside that of a focused card. */
export const renderFocusedResource: RenderResourceMeta = (area, resource, metaTop, container) =>
  BESIDE_RAILS.includes(area) ? (
    <TVBrowseFocusInfoViewWidget resource={resource} styleKey="browseFocusInfoViewStyle2" />
  ) : (
    <View style={styles.hero}>
      {renderResourceMetaData(area, resource as Parameters<typeof renderResourceMetaData>[1], metaTop, container)}
    </View>
  );

const styles = StyleSheet.create({ hero: { position: 'absolute', top: 0, right: 0, bottom: 24, left: 0 } });
