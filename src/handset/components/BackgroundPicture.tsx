import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getCustomerSvgs } from '../../app-theme';

const Picture = getCustomerSvgs('wexa')?.background;

/** The application's background, or another picture in its place. It fills its parent and lies below what follows. */
export const BackgroundPicture = ({ source }: { source?: ImageSourcePropType }) => (
  <View style={styles.fill} pointerEvents="none" aria-hidden>
    {source ? <Image source={source} resizeMode="cover" style={styles.fill} /> : Picture && <Picture />}
  </View>
);

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
