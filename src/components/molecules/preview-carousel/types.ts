import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import type { GradientToken, SpacingToken } from '../../theme';
import type { KsResourceCardProps } from '../resource-card/types';

export interface PreviewCarouselStyle {
  /** 3 when absent. */
  readonly noOfCardVisible?: number;
  /** The frame that stays in place while the cards move below it; on when absent. */
  readonly enableDockedFocusView?: boolean;
  readonly carouselWrapperStyle?: StyleProp<ViewStyle>;
  readonly carouselContentContainerStyle?: StyleProp<ViewStyle>;
  readonly carouselCustomStyles?: StyleProp<ViewStyle>;
}

export interface KsPreviewCarouselProps {
  container?: ContainerRecord;
  /** Handed back with the focus; null keeps the focus from being reported. */
  containerIndex?: number | null;
  onResourceFocus?: (resource: ResourceRecord, containerIndex: number) => void;
  onResourcePress?: KsResourceCardProps['onPress'];
  resSeparatorWidth?: SpacingToken;
  carouselStyle?: PreviewCarouselStyle;
  trapFocusLeft?: boolean;
  gradientProps?: GradientToken;
  ref?: Ref<{ requestTVFocus: () => void }>;
}
