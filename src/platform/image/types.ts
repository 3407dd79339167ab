import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export type ImagePriority = 'low' | 'normal' | 'high';
export type ImageResizeMode = 'cover' | 'contain' | 'stretch' | 'center';
/** "immutable": the address names one picture for ever. "web": the reply's caching headers hold. */
export type ImageCachePolicy = 'web' | 'immutable';

export interface RemoteImageSource {
  uri: string;
  headers?: Readonly<Record<string, string>>;
  priority?: ImagePriority;
  cache?: ImageCachePolicy;
}
export interface ImageLoadEvent {
  nativeEvent: { width: number; height: number };
}
export interface CachedImageProps {
  source: RemoteImageSource;
  resizeMode?: ImageResizeMode;
  /** A local picture that shows until the remote one is there. */
  defaultSource?: ImageSourcePropType;
  onLoad?: (event: ImageLoadEvent) => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}
