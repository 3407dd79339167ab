import { Circle, Path, Svg } from '../../platform/vector';
import { drawingProps, type ImageProps } from './image-props';

/** A swing in the sun: here children are at home. */
export const Playground = ({ width = 60, height = 60, ...rest }: ImageProps) => (
  <Svg {...drawingProps(rest)} width={width} height={height} viewBox="0 0 60 60" fill="none">
    <Circle cx={30} cy={30} r={30} fill="#0886DF" fillOpacity={0.22} />
    <Circle cx={44} cy={15} r={6} fill="#FFC94D" />
    <Path d="M4.5 46a30 30 0 0 0 51 0Z" fill="#2FB67C" />
    <Path
      d="M9 47L18 15L27 47M33 47L42 15L51 47M18 15H42"
      stroke="#FFFFFF"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M25 16L21 37M35 16L31 37" stroke="#01E2FF" strokeWidth={1.75} />
    <Path d="M18.5 37.5H34" stroke="#FF4D6D" strokeWidth={3.5} strokeLinecap="round" />
    <Circle cx={28.5} cy={22} r={3.75} fill="#FFC94D" />
    <Path
      d="M28 26.5L26.5 35H33L36 41"
      stroke="#FFC94D"
      strokeWidth={3.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
