/*
 * Draws a titled field that is either typed into or pressed as one button. Both modes render the
 * same `KsTextInput` with the same box, so they look alike; in button mode the input is only a
 * picture of the value inside the touchable. The record of the style key gives the title's tokens,
 * the icon and the colour of an error.
 */
import { StyleSheet, View } from 'react-native';
import { device } from '../../../platform/device';
import { TouchableOpacity } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { Text } from '../../atoms/Text';
import { KsTextInput } from '../../atoms/text-input/KsTextInput';
import { KsIcon, themedStyles, useTheme } from '../../theme';
import { recordOf } from './television-parts';
import type { FieldCardProps } from './types';

const useStyles = themedStyles((theme, styleKey: string, hasError: boolean) => {
  const { colors, sizes } = theme;
  // The border is 2 wide with or without an error, so an error changes the colour and doesn't move
  // the layout. It stays transparent when there's no error, when the record names no error colour,
  // or when the theme lacks that colour.
  const { errorBorderColor } = recordOf(theme, styleKey);
  return {
    // A television's frame stands around the field.
    column: { width: '100%', gap: device.isTV ? sizes.xs : sizes.xxxs },
    field: {
      width: '100%',
      borderRadius: sizes.xxs,
      borderWidth: 2,
      borderColor: (hasError && errorBorderColor && colors[errorBorderColor]) || 'transparent',
    },
  };
});

/** A form field under its name. An error only colours the border: the form says below what's wrong. */
export function KsProfileAttributeCard4({
  styleKey = '',
  title,
  mode = 'input',
  value,
  error,
  placeholder,
  keyboardType,
  onChangeText,
  onBlur,
  onPress,
  inputStyle,
  customTextStyle,
}: FieldCardProps) {
  const theme = useTheme();
  // Serves button mode only. In input mode the text input gets the caller's `onBlur` instead, and
  // these handlers aren't attached.
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  const { titleStyle, icon, iconSize } = recordOf(theme, styleKey);
  const styles = useStyles(styleKey, !!error);
  // What both modes share. The handlers for typing stay out, so the button's inner input can't
  // report a change. That input is also not editable, out of the tab order and hidden from screen
  // readers, which meet a single button named, for example, 'Name: Ada', or just 'Name' without a
  // value.
  const field = {
    style: [styles.field, inputStyle],
    customTextStyle,
    value,
    placeholder,
  };
  return (
    <View style={styles.column}>
      <Text typographyToken={titleStyle?.typographyToken} textColorToken={titleStyle?.textColorToken}>
        {title}
      </Text>
      {mode === 'button' ? (
        <TouchableOpacity
          role="button"
          accessibilityLabel={value ? `${title}: ${value}` : title}
          onPress={onPress}
          onFocus={onFocusHandle}
          onBlur={onBlurHandle}
          style={[layout.button, focusRing(focused)]}
        >
          <View aria-hidden style={layout.untouchable}>
            <KsTextInput {...field} editable={false} tabIndex={-1} />
          </View>
          <View style={layout.icon}>
            <KsIcon iconName={icon} size={iconSize} />
          </View>
        </TouchableOpacity>
      ) : (
        <KsTextInput
          {...field}
          accessibilityLabel={title}
          onChangeText={onChangeText}
          onBlur={onBlur}
          keyboardType={keyboardType}
        />
      )}
    </View>
  );
}

/**
 * The icon lies over the right end of the field and takes its full height, which centres it
 * vertically without narrowing the input.
 */
const layout = StyleSheet.create({
  button: { flexDirection: 'row' },
  // The press is for the whole row.
  untouchable: { width: '100%', pointerEvents: 'none' },
  icon: { position: 'absolute', right: 16, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
