/*
 * Draws a text field in a themed box, with an optional label above it and room for content on
 * either side. Focus is kept in local state; together with the error message it selects one of
 * three states, and the style sheet is looked up by variant and state. The field's handlers update
 * that state or close the keyboard first and call the caller's handlers afterwards.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  Text,
  TextInput,
  type TextInputProps,
  type TextInputSubmitEditingEvent,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fontStack } from '../../../platform/fonts';
import { getTextSize, getTypography, themedStyles } from '../../theme';
import { focusRing } from '../focus-ring';

/**
 * The three names left out are declared anew below: `style` dresses the box instead of the field,
 * and the focus handlers get no event.
 */
export interface KsTextInputProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  /** Key of `atoms.textInputs`. */
  variant?: string;
  label?: string;
  /** Only colours the border: the form shows the message where it wants it. */
  errorMessage?: string;
  left?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the built-in styles of the field, so it wins over them.
   */
  customTextStyle?: StyleProp<TextStyle>;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Called once the keyboard has gone. */
  onSubmitEditing?: (event: TextInputSubmitEditingEvent) => void;
  ref?: Ref<TextInput>;
}

/** For editions whose fields name none. */
const DEFAULT_TYPOGRAPHY = 'body.medium';

type InputState = 'BLUR' | 'FOCUS' | 'ERROR';

const useStyles = themedStyles((theme, variant: string, state: InputState) => {
  const { colors, radius, borders, spacings } = theme;
  // An unknown variant isn't an error: the empty record lets the fallbacks below take over.
  const record = theme.atoms.textInputs?.[variant] ?? {};
  const typographyToken = record.typography ?? DEFAULT_TYPOGRAPHY;
  const typography = getTypography(typographyToken, theme);
  // The pair is vertical first, then horizontal. Without a record's padding both are undefined and
  // end as 12 and 16.
  const [vertical, horizontal] = record.padding ?? [];
  // At most one token comes out of this. If the record has no colour for the state, the next line
  // takes its resting `borderColor`, so a focused field without `borderColorFocus` keeps the
  // border it had; with no token at all the border is transparent.
  const stateToken = { BLUR: undefined, FOCUS: record.borderColorFocus, ERROR: record.borderColorError }[state];
  const borderToken = stateToken ?? record.borderColor;
  // Also the placeholder's colour. The grey covers both a record without a token and a token that
  // the theme has no colour for.
  const labelColor = (record.labelColor && colors[record.labelColor]) || '#888';
  // The record's own value goes before that of the typography. If neither gives one, the key is
  // left out of the style altogether.
  const lineHeight = record.lineHeight ?? typography?.lineHeight;
  return {
    box: {
      backgroundColor: (record.backgroundColor && colors[record.backgroundColor]) || '#fff',
      borderRadius: (record.borderRadius && radius[record.borderRadius]) || 12,
      borderWidth: (record.borderWidth && borders?.[record.borderWidth]) || 0,
      borderColor: (borderToken && colors[borderToken]) || 'transparent',
      paddingVertical: (vertical && spacings[vertical]) || 12,
      paddingHorizontal: (horizontal && spacings[horizontal]) || 16,
    },
    label: { color: labelColor, marginBottom: 4 },
    placeholder: { color: labelColor },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: '100%',
      gap: spacings.xxxs,
    },
    input: {
      flex: 1,
      // A browser's field keeps the width of twenty letters otherwise and pushes its neighbours out.
      minWidth: 0,
      color: (record.inputColor && colors[record.inputColor]) || '#000',
      fontFamily: typography && fontStack(typography.fontFamily),
      fontSize: getTextSize(theme, record.textSize, typographyToken),
      letterSpacing: record.letterSpacing ?? typography?.letterSpacing,
      ...(lineHeight && { lineHeight }),
      padding: 0,
      margin: 0,
      // The browser's own ring ignores the width.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    cursor: { color: colors.primary },
    // The browser's name for it; the runtime's types lack it.
    caret: { caretColor: colors.primary } as TextStyle,
  };
});

/**
 * What remains in `field` is spread last onto the input, so a caller can replace settings such as
 * `autoCorrect` or `placeholderTextColor`. The focus, blur and submit handlers are taken out by
 * name here; left in `field`, they would replace the ones below and the focus state would no
 * longer follow.
 */
export function KsTextInput({
  variant = 'filled',
  label,
  errorMessage,
  left,
  right,
  style,
  customTextStyle,
  autoCapitalize = 'none',
  onFocus,
  onBlur,
  onSubmitEditing,
  ref,
  ...field
}: KsTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // The error is tested before the focus, so a focused field with a message is in 'ERROR'. An
  // empty message counts as none.
  const styles = useStyles(variant, errorMessage ? 'ERROR' : isFocused ? 'FOCUS' : 'BLUR');
  // The ring follows the focus flag and not the combined state, so it is still told of the focus
  // while an error colours the border.
  return (
    <View style={[styles.box, focusRing(isFocused), style]}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <View style={styles.row}>
        {left}
        <TextInput
          ref={ref}
          accessibilityLabel={label}
          style={[styles.input, styles.caret, customTextStyle]}
          placeholderTextColor={styles.placeholder.color}
          autoCapitalize={autoCapitalize}
          autoCorrect={false}
          cursorColor={styles.cursor.color}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          onSubmitEditing={(event) => {
            // Has to stay before the caller's handler, which may rely on the keyboard having been
            // dismissed.
            Keyboard.dismiss();
            onSubmitEditing?.(event);
          }}
          {...field}
        />
        {right}
      </View>
    </View>
  );
}
