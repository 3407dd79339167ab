import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CardStyle, CardStyleMap } from '../../functions';

export interface RailBackgroundProps {
  cardStyle?: CardStyle | CardStyleMap;
  containerId?: string;
  width?: number;
  containerSponsor?: {
    imageAspectRatio?: string;
    /** Image kind, dash, ratio: "2-16x9". */
    supportedImageAspectRatios?: readonly string[];
  };
  containerDecors?: readonly string[];
  containerUpdatedTime?: string | number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What the registered backgrounds get: the card style of the current screen. */
export interface ResolvedRailBackgroundProps extends RailBackgroundProps {
  cardStyle: CardStyle;
}
