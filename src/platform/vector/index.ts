export { Circle, Defs, Path, RadialGradient, Rect, Stop, Svg, type SvgProps } from 'react-native-svg';
