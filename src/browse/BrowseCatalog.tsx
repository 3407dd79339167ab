import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../components';
import { Catalog } from './catalog/Catalog';
import type { CatalogProps, PressHandler } from './catalog/types';

export interface BrowseCatalogProps extends CatalogProps {
  /** Names a record of the theme's browse templates. */
  templateId?: string;
  /** In points. */
  leftPadding?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Storefronts give their browse controller's, to which the catalog's presses go in any case. */
  onResourcePress?: PressHandler;
}

/** The catalog of a storefront tab, spaced as the theme's template has it. */
export function BrowseCatalog(props: BrowseCatalogProps) {
  const { templateId = '', leftPadding = 0, wrapperStyle, onResourcePress: _, ...catalog } = props;
  const template = useTheme().templates.browse?.[templateId];
  const insets = useMemo(() => [leftPadding, 0], [leftPadding]);
  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <Catalog
        listHorizontalPaddingOffset={insets}
        cardsItemSeparatorWidth={template?.cardSpacing ?? 'sm'}
        enableSeeAllCardAsTile={template?.enableSeeAllCardAsTile}
        {...catalog}
      />
    </View>
  );
}

const styles = StyleSheet.create({ wrapper: { flex: 1 } });
