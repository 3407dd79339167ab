import { KsIcon, useTheme } from '../theme';
import { KsTouchableHandler } from './KsTouchableHandler';

export interface KsForwardRewindProps {
  /** Anything but "FORWARD" rewinds. */
  type?: string;
  onPress: () => void;
}

export function KsForwardRewind({ type, onPress }: KsForwardRewindProps) {
  const { scale } = useTheme();
  const isForward = type === 'FORWARD';
  return (
    <KsTouchableHandler accessibilityLabel={isForward ? 'Forward' : 'Rewind'} onPress={onPress}>
      <KsIcon iconName={isForward ? 'forward' : 'rewind'} size={scale(25)} />
    </KsTouchableHandler>
  );
}
