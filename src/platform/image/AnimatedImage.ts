import Animated from 'react-native-reanimated';
import { CachedImage } from './CachedImage';

/** The image with a style that may hold CSS transitions. */
export const AnimatedImage = Animated.createAnimatedComponent(CachedImage);
