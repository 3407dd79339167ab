import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getCustomerSvgs } from '../../app-theme';

const drawings = getCustomerSvgs('wexa');

export interface BackgroundPictureProps {
  /** A picture in place of the drawing. */
  source?: ImageSourcePropType;
  drawing?: 'background' | 'storefront_background' | 'details_background';
}

/** The application's background. It fills its parent and lies below what follows. */
export function BackgroundPicture({ source, drawing = 'background' }: BackgroundPictureProps) {
  const Drawing = drawings[drawing];
  return (
    <View style={styles.fill} pointerEvents="none" aria-hidden>
      {source ? <Image source={source} resizeMode="cover" style={styles.fill} /> : Drawing && <Drawing />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
