import { useTheme } from '../../components';
import { Circle, Path, Rect, Svg } from '../../platform/vector';
import { drawingProps, type ImageProps } from './image-props';

/** An envelope with a tick: the message is on its way. */
export const EmailSent = ({ width = 160, height = 128, ...rest }: ImageProps) => {
  const { colors } = useTheme();
  return (
    <Svg {...drawingProps(rest)} width={width} height={height} viewBox="0 0 160 128">
      <Path d="M6 52H18M2 68H14M8 84H18" stroke={colors.primary} strokeWidth={4} strokeLinecap="round" />
      <Rect
        x={26}
        y={24}
        width={112}
        height={78}
        rx={10}
        fill="#FFFFFF"
        fillOpacity={0.1}
        stroke="#FFFFFF"
        strokeWidth={4}
      />
      <Path
        d="M30 32L82 70L134 32M30 96L64 60M134 96L100 60"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={134} cy={100} r={22} fill={colors.primary} stroke={colors.background} strokeWidth={5} />
      <Path
        d="M124 100L131 107L144 93"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};
