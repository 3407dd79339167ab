/*
 * Draws a cast icon that can be pressed. The icon has no text, so the localized label is what
 * names it to a screen reader.
 */
import { useLocalizedTexts } from '../shared/localized-texts';
import { KsIcon, useTheme } from '../theme';
import { KsTouchableHandler } from './KsTouchableHandler';

export function KsCastButton({ onPress }: { onPress: () => void }) {
  const { getString } = useLocalizedTexts();
  const { scale } = useTheme();
  return (
    <KsTouchableHandler accessibilityLabel={getString('names', 'cast')} onPress={onPress}>
      <KsIcon iconName="cast" size={scale(15)} />
    </KsTouchableHandler>
  );
}
