import type * as Device from 'react-native-svg';
import { StyleSheet, unstable_createElement } from 'react-native-web';

export type { SvgProps } from 'react-native-svg';

// The browser draws vector graphics itself, so its elements stand in for the device library's, which has their names
// and properties. That keeps the library out of the first download.
const element = <Component>(name: string) => name as unknown as Component;

export const Circle = element<typeof Device.Circle>('circle');
export const Defs = element<typeof Device.Defs>('defs');
export const Path = element<typeof Device.Path>('path');
export const RadialGradient = element<typeof Device.RadialGradient>('radialGradient');
export const Rect = element<typeof Device.Rect>('rect');
export const Stop = element<typeof Device.Stop>('stop');

// Like every view, and unlike other elements, it keeps its size in a narrow row.
const styles = StyleSheet.create({ svg: { flexShrink: 0 } });

export const Svg = ({ style, ...props }: Device.SvgProps) =>
  unstable_createElement('svg', { ...props, style: [styles.svg, style] });
