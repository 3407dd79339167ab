/*
 * Builds small icons from path data on a 16 by 16 grid, each scaled by its width and height and
 * drawn in one colour for fill and stroke.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from '../../../platform/vector';

interface IconProps {
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const LOUDSPEAKER = 'M1 6v4h2.5L7 13V3L3.5 6H1z';

const icon =
  (drawing: string) =>
  ({ width = 16, height = 16, color = '#fff', style }: IconProps) => (
    <Svg width={width} height={height} viewBox="0 0 16 16" fill="none" style={style}>
      <Path d={drawing} fill={color} stroke={color} strokeLinejoin="round" />
    </Svg>
  );

/** Lines that must not be filled go there and back. */
export const MuteIcon = icon(`${LOUDSPEAKER}M9.5 5.5l5 5l-5 -5zM14.5 5.5l-5 5l5 -5z`);
/**
 * Each sound wave is an arc followed by the same arc backwards, which encloses no area to fill.
 */
export const UnmuteIcon = icon(
  `${LOUDSPEAKER}M9.5 6a2.8 2.8 0 0 1 0 4a2.8 2.8 0 0 0 0 -4zM11.5 4a5.7 5.7 0 0 1 0 8a5.7 5.7 0 0 0 0 -8z`,
);
export const PauseIcon = icon('M4 2h3v12H4zM9 2h3v12H9z');
export const PlayIcon = icon('M4 2v12l9 -6z');
