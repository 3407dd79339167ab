import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CaptionMetadataAdapter, ResourceRecord } from '../../types';

export interface FocusInfoViewProps {
  /** The record that has the focus when absent. */
  resource?: Partial<ResourceRecord>;
  style?: StyleProp<ViewStyle>;
  /** Stands below the texts. */
  actionButtonsWidget?: ReactNode;
  /** Without it there's no caption. */
  captionMetadataAdapter?: CaptionMetadataAdapter;
}
