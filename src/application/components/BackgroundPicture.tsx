import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getCustomerSvgs, pageLooks, useEdition } from '../../app-theme';

export interface BackgroundPictureProps {
  /** A picture in place of the drawing. */
  source?: ImageSourcePropType;
  drawing?: 'background' | 'storefront_background' | 'details_background';
}

/** The edition's background: its drawing, or its colour. It fills its parent and lies below what follows. */
export function BackgroundPicture({ source, drawing = 'background' }: BackgroundPictureProps) {
  const edition = useEdition();
  const Drawing = getCustomerSvgs(edition)[drawing];
  const { background: backgroundColor } = pageLooks[edition];
  return (
    <View style={[styles.fill, !Drawing && { backgroundColor }]} pointerEvents="none" aria-hidden>
      {source ? <Image source={source} resizeMode="cover" style={styles.fill} /> : Drawing && <Drawing />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
