import { KsIcon, useTheme } from '../theme';
import { KsTouchableHandler } from './KsTouchableHandler';

export function KsCastButton({ onPress }: { onPress: () => void }) {
  const { scale } = useTheme();
  return (
    <KsTouchableHandler accessibilityLabel="Cast" onPress={onPress}>
      <KsIcon iconName="cast" size={scale(15)} />
    </KsTouchableHandler>
  );
}
