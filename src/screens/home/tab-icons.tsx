/*
 * Turns path data into pairs of tab icons, one in lines and one filled for the selected tab. The
 * paths are drawn in a 24 × 24 box that scales to the requested size, and the colour comes from
 * the style, or is white without one.
 */
import { StyleSheet } from 'react-native';
import type { IconDrawing } from '../../components';
import { Path, Svg } from '../../platform/vector';

const LINE_WIDTH = 1.7;

interface Shape {
  /** Drawn as lines, and filled on the selected tab. */
  outline: string;
  /** Lines on top, which a filled shape leaves open. */
  detail?: string;
}

/**
 * On a filled shape the detail takes a dark colour, as it would vanish in the shape's own.
 */
const drawing =
  ({ outline, detail }: Shape, isFilled: boolean): IconDrawing =>
  ({ width = 24, height = 24, style }) => {
    const color = StyleSheet.flatten(style)?.color ?? '#ffffff';
    const line = { strokeWidth: LINE_WIDTH, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
    return (
      <Svg width={width} height={height} viewBox="0 0 24 24">
        <Path d={outline} fill={isFilled ? color : 'none'} stroke={color} {...line} />
        {detail && <Path d={detail} fill="none" stroke={isFilled ? '#080D2C' : color} {...line} />}
      </Svg>
    );
  };

export const tabIcons = (shape: Shape) => ({ defaultIcon: drawing(shape, false), selectedIcon: drawing(shape, true) });

export const homeIcons = tabIcons({
  outline: 'M4 10.6L12 4L20 10.6V19A1 1 0 0 1 19 20H5A1 1 0 0 1 4 19Z',
  detail: 'M9.8 19.6V14.6H14.2V19.6',
});
/**
 * The circle is two half arcs, as an SVG arc that ends where it starts draws nothing.
 */
export const tickIcons = tabIcons({
  outline: 'M12 3.6A8.4 8.4 0 1 0 12 20.4A8.4 8.4 0 1 0 12 3.6Z',
  detail: 'M8.3 12.3L11 15L15.8 9.6',
});
export const categoriesIcons = tabIcons({
  outline: 'M4.4 4.4H10V10H4.4ZM14 4.4H19.6V10H14ZM4.4 14H10V19.6H4.4ZM14 14H19.6V19.6H14Z',
});
/**
 * SVG closes the open line on top for filling, so it becomes a solid triangle on the selected tab.
 */
export const liveIcons = tabIcons({
  outline:
    'M4.5 7.5H19.5A1 1 0 0 1 20.5 8.5V18.5A1 1 0 0 1 19.5 19.5H4.5A1 1 0 0 1 3.5 18.5V8.5A1 1 0 0 1 4.5 7.5ZM8.6 3.8L12 7.2L15.4 3.8',
  detail: 'M10.4 11V16L14.4 13.5Z',
});
