import type { IconDrawing } from '../../components';
import { Path, Svg } from '../../platform/vector';

const drawing =
  (path: string, color: string): IconDrawing =>
  ({ width = 24, height = 24, style }) => (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" style={style}>
      <Path d={path} stroke={color} strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );

const MICROPHONE = 'M12 3a3 3 0 0 1 3 3v5a3 3 0 0 1-6 0V6a3 3 0 0 1 3-3ZM6 11a6 6 0 0 0 12 0M12 17v4M9 21h6';

export const MicrophoneIcon = drawing(MICROPHONE, '#FFFFFF');
export const RecentSearchIcon = drawing('M12 7v5l3.2 2M3.5 12a8.5 8.5 0 1 0 2.6-6.1M3.5 4v4h4', '#FFFFFF');
