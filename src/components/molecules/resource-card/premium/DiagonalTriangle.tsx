import { Path, Svg } from '../../../../platform/vector';
import { type ColorToken, useTheme } from '../../../theme';

export interface DiagonalTriangleProps {
  size?: number;
  /** Rounds the right-angled corner. */
  radius?: number;
  /** A colour of the theme, or any other colour. */
  color?: ColorToken;
}

export const DEFAULT_TRIANGLE_SIZE = 37;

function trianglePath(size: number, radius = 0): string {
  const r = Math.min(Math.max(radius, 0), size);
  const corner = r > 0 ? `A ${r} ${r} 0 0 0 0 ${r}` : 'L 0 0';
  return `M 0 ${size} L ${size} 0 L ${r} 0 ${corner} L 0 ${size} Z`;
}

/** The upper left half of a square. */
export function DiagonalTriangle({ size = DEFAULT_TRIANGLE_SIZE, radius, color }: DiagonalTriangleProps) {
  const { colors } = useTheme();
  if (!color) return null;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
      <Path d={trianglePath(size, radius)} fill={colors[color] ?? color} />
    </Svg>
  );
}
