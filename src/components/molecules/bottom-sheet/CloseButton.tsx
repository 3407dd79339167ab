import { useHasMovedFocus } from '../../../platform/focus';
import { KsIconButton } from '../../atoms/KsIconButton';
import { useLocalizedTexts } from '../../shared/localized-texts';
import { type IconSizeToken, useTheme } from '../../theme';

interface CloseButtonProps {
  iconName?: string;
  size: IconSizeToken;
  onPress: () => void;
}

/** At the top of a sheet or modal, with a touch area wider than its icon. */
export function CloseButton({ iconName = 'ic_close', size, onPress }: CloseButtonProps) {
  const { spacings } = useTheme();
  const { getString } = useLocalizedTexts();
  const isFocusable = useHasMovedFocus();
  return (
    <KsIconButton
      iconName={iconName}
      size={size}
      hitSlop={spacings.msm}
      focusable={isFocusable}
      accessibilityLabel={getString('common', 'close')}
      onPress={onPress}
    />
  );
}
