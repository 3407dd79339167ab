import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** The address of a web page. Anything else stays empty. */
  url: string;
  style?: StyleProp<ViewStyle>;
}
