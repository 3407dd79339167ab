import { StyleSheet, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { innerFocusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import {
  getBorderRadiusStyle,
  getBorderWidthStyle,
  getMarginStyle,
  getPaddingStyle,
  type IconSizeToken,
  KsIcon,
  memoByTheme,
  type SelectStyle,
  useTheme,
} from '../../theme';

interface SelectItemProps {
  record: SelectStyle;
  styleKey: string;
  title: string;
  isChosen: boolean;
  isLast: boolean;
  isFocusable: boolean;
  selectionIconName?: string;
  selectionIconSize?: IconSizeToken;
  onPress: () => void;
  onFocus: () => void;
}

const rowStyle = memoByTheme((theme, styleKey: string, isChosen: boolean): ViewStyle => {
  const { colors, sizes, iconSizes } = theme;
  const { optionsContainerStyle: row = {}, optionsItem } = theme.molecules.select?.[styleKey] ?? {};
  const gap = sizes[row.iconSeparationSize ?? 'xxs'] ?? 0;
  const tickWidth = iconSizes[optionsItem?.selectionIconWidth ?? 'xxs'] ?? 0;
  const backgroundToken = (isChosen && row.selectedBackgroundColorToken) || row.backgroundColorToken;
  const isShifted = isChosen && row.shouldApplyMarginLeftWhenSelected !== false;
  return {
    flexDirection: 'row',
    justifyContent: row.justifyContent ?? 'center',
    alignItems: row.alignItems ?? 'center',
    gap,
    ...getMarginStyle(row.margin, theme),
    // The text stays where it is without the tick.
    ...(isShifted && { marginLeft: gap + tickWidth }),
    borderColor: row.borderColorToken && colors[row.borderColorToken],
    ...getBorderWidthStyle(row.borderWidthArray, theme),
    ...getPaddingStyle(row.padding, theme),
    ...getBorderRadiusStyle(row.borderRadius, theme),
    backgroundColor: backgroundToken && colors[backgroundToken],
  };
});

/** One option, with a tick when it's the chosen one. */
export function SelectItem({
  record,
  styleKey,
  title,
  isChosen,
  isLast,
  isFocusable,
  selectionIconName,
  selectionIconSize,
  onPress,
  onFocus,
}: SelectItemProps) {
  const theme = useTheme();
  const { focused, onFocusHandle, onBlurHandle } = useFocus(undefined, onFocus);
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      hasTVPreferredFocus={isChosen}
      focusable={isFocusable}
      onPress={onPress}
      onFocus={onFocusHandle}
      onBlur={onBlurHandle}
      style={[rowStyle(theme, styleKey, isChosen), isLast && styles.last, innerFocusRing(focused)]}
    >
      <Text
        typographyToken="headline.large"
        textColorToken="onPrimary"
        {...record.textStyle}
        {...(isChosen && record.selectedTextStyle)}
      >
        {title}
      </Text>
      {isChosen && (
        <KsIcon
          iconName={selectionIconName ?? record.optionsItem?.selectionIconName ?? 'ic_tick'}
          size={selectionIconSize ?? record.optionsItem?.selectionIconWidth ?? 'xxs'}
        />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // A line parts it from the next option.
  last: { borderBottomWidth: 0 },
});
