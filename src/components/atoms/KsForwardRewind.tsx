import { KsIcon, useTheme } from '../theme';
import { KsTouchableHandler } from './KsTouchableHandler';

export interface KsForwardRewindProps {
  /** Anything but "FORWARD" rewinds. */
  type?: string;
  onPress: () => void;
}

export function KsForwardRewind({ type, onPress }: KsForwardRewindProps) {
  const { scale } = useTheme();
  return (
    <KsTouchableHandler onPress={onPress}>
      <KsIcon iconName={type === 'FORWARD' ? 'forward' : 'rewind'} size={scale(25)} />
    </KsTouchableHandler>
  );
}
