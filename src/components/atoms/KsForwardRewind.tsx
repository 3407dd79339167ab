/*
 * Draws one button for skipping either way. `type` chooses its icon and label, and the caller's
 * `onPress` does the skipping.
 */
import { useLocalizedTexts } from '../shared/localized-texts';
import { KsIcon, useTheme } from '../theme';
import { KsTouchableHandler } from './KsTouchableHandler';

export interface KsForwardRewindProps {
  /** Anything but "FORWARD" rewinds. */
  type?: string;
  onPress: () => void;
}

export function KsForwardRewind({ type, onPress }: KsForwardRewindProps) {
  const { getString } = useLocalizedTexts();
  const { scale } = useTheme();
  // The match is exact, so "forward" in lower case rewinds. Icon and label share this flag and
  // can't disagree.
  const isForward = type === 'FORWARD';
  return (
    <KsTouchableHandler accessibilityLabel={getString('names', isForward ? 'forward' : 'rewind')} onPress={onPress}>
      <KsIcon iconName={isForward ? 'forward' : 'rewind'} size={scale(25)} />
    </KsTouchableHandler>
  );
}
