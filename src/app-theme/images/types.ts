import type { SvgProps } from 'react-native-svg';

/** What a drawing gets from whoever asked for it by name: the name too, which isn't for the page. */
export interface ImageProps extends SvgProps {
  svgName?: string;
}
