import { memo, useMemo } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import { AnimatedImage, type ImageLoadEvent, type ImagePriority, type ImageResizeMode } from '../../../platform/image';
import { getApiDeviceType, getAppStoreType } from '../../../utils';

interface KsImageContentProps {
  uri: string;
  boxStyle: ViewStyle;
  opacityStyle: ViewStyle;
  style?: StyleProp<ViewStyle>;
  defaultSource?: ImageSourcePropType;
  resizeMode: ImageResizeMode;
  priority: ImagePriority;
  onLoad: (event: ImageLoadEvent) => void;
  onError: () => void;
  accessibilityLabel?: string;
}

function ImageContent({
  uri,
  boxStyle,
  opacityStyle,
  style,
  accessibilityLabel,
  priority,
  ...image
}: KsImageContentProps) {
  const source = useMemo(
    () => ({
      uri,
      priority,
      // An address names an unchanging picture, except on televisions, which follow the service's caching headers.
      cache: device.isTV ? ('web' as const) : ('immutable' as const),
      headers: { 'X-Device-Type': getApiDeviceType(), 'X-App-Store-Type': getAppStoreType() },
    }),
    [uri, priority],
  );
  return (
    <AnimatedImage
      {...image}
      // A new address is a new view: a reused card never shows the picture of the title before.
      key={uri}
      testID="ResourceImage"
      source={source}
      style={[boxStyle, opacityStyle, style]}
      accessibilityLabel={accessibilityLabel}
    />
  );
}

const DRAWN_FOR = [
  'uri',
  'boxStyle',
  'opacityStyle',
  'style',
  'defaultSource',
  'resizeMode',
  'priority',
  'onLoad',
  'onError',
] as const;

/** The picture inside its box. A new label alone doesn't draw it again. */
export const KsImageContent = memo(ImageContent, (before, after) =>
  DRAWN_FOR.every((name) => Object.is(before[name], after[name])),
);
