import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** The address of a web page. Anything else stays empty. */
  url: string;
  style?: StyleProp<ViewStyle>;
  /** Stands there where the system can't show web pages, as on an Apple television. */
  otherwise?: ReactNode;
}
