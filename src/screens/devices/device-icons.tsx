import { StyleSheet } from 'react-native';
import type { IconDrawing } from '../../components';
import { Path, Svg } from '../../platform/vector';

const outline =
  (path: string): IconDrawing =>
  ({ width = 24, height = 24, style }) => (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" style={style}>
      <Path
        d={path}
        stroke={StyleSheet.flatten(style)?.color ?? '#FFFFFF'}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );

export const MobileIcon = outline(
  'M8.5 2.5h7a1.5 1.5 0 0 1 1.5 1.5v16a1.5 1.5 0 0 1-1.5 1.5h-7A1.5 1.5 0 0 1 7 20V4a1.5 1.5 0 0 1 1.5-1.5ZM10.8 18.7h2.4',
);
export const TabletIcon = outline(
  'M5.5 2.5h13A1.5 1.5 0 0 1 20 4v16a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 20V4a1.5 1.5 0 0 1 1.5-1.5ZM10.5 18.7h3',
);
export const WebIcon = outline(
  'M4 4.5h16A1.5 1.5 0 0 1 21.5 6v12a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 18V6A1.5 1.5 0 0 1 4 4.5ZM2.5 9h19M5.3 6.8h.01M8 6.8h.01M10.7 6.8h.01',
);
export const TelevisionIcon = outline(
  'M4 4h16a1.5 1.5 0 0 1 1.5 1.5v10A1.5 1.5 0 0 1 20 17H4a1.5 1.5 0 0 1-1.5-1.5v-10A1.5 1.5 0 0 1 4 4ZM8 20.5h8M12 17v3.5',
);
