import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import { fontStack } from '../../../platform/fonts';
import { LinearGradient, type LinearGradientProps } from '../../../platform/gradients';
import { useLocalizedTexts } from '../../shared/localized-texts';
import {
  type BorderToken,
  type ColorToken,
  getTextSize,
  getTypography,
  type RadiusToken,
  type SizeToken,
  type TextSizeToken,
  type TypographyToken,
  themedStyles,
} from '../../theme';
import { focusRing } from '../focus-ring';
import { defaultTextColor, Text } from '../Text';

/** What one cell of a code looks like. */
export interface OtpItemLook {
  /** Points, or a token of `sizes`. */
  width?: SizeToken | number;
  height?: SizeToken | number;
  /** Space after the cell. */
  separation?: SizeToken;
  type?: TypographyToken;
  /** Wins over the size of the typography. */
  textSizeToken?: TextSizeToken;
  color?: ColorToken;
  borderRadius?: RadiusToken;
  borderWidthToken?: BorderToken;
  borderColor?: ColorToken;
  focusedBorderColor?: ColorToken;
  filledBorderColor?: ColorToken;
  /** Draws the border as a gradient in place of a colour. */
  borderGradientProps?: LinearGradientProps;
  /** Laid over the cell's own background. */
  gradientProps?: LinearGradientProps;
  /** Of a filled cell; an empty one has the default. A colour that the edition lacks gives way to its "background3". */
  backgroundColor?: ColorToken;
  defaultBackgroundColor?: ColorToken;
}

export interface KsOtpItemProps extends OtpItemLook {
  index: number;
  value?: string;
  isFilled?: boolean;
  isFocused?: boolean;
  /** Gives the cell's own field the keyboard whenever it turns true. */
  autoFocus?: boolean;
  /** Whenever it changes, the cell with `autoFocus` takes the keyboard again: it may have gone elsewhere. */
  attempt?: number;
  /** The cell has a field of its own. */
  isMultiInput?: boolean;
  maxLength?: number;
  keyboardType?: TextInputProps['keyboardType'];
  autoComplete?: TextInputProps['autoComplete'];
  onMultiTextChange?: (text: string, index: number) => void;
  onKeyPress?: (key: string, index: number) => void;
  setFocusedInput?: (index: number) => void;
  onSubmit?: () => void;
}

const useStyles = themedStyles(
  (
    theme,
    width: SizeToken | number,
    height: SizeToken | number,
    separation: SizeToken | undefined,
    borderRadius: RadiusToken,
    borderWidthToken: BorderToken,
    borderToken: ColorToken | undefined,
    backgroundToken: ColorToken | undefined,
    isMarked: boolean,
    hasGradientBorder: boolean,
  ) => {
    const { colors, sizes } = theme;
    const points = (length: SizeToken | number) => (typeof length === 'number' ? length : sizes[length]);
    const cornerRadius = theme.radius[borderRadius];
    const borderWidth = theme.borders?.[borderWidthToken] ?? 0;
    const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
    return {
      frame: {
        ...centred,
        width: points(width),
        // A narrow window has room for all cells, if not for their whole width.
        flexShrink: 1,
        height: points(height),
        // Cells that touch can't be told apart.
        marginRight: separation ? (sizes[separation] ?? sizes.xs) : 0,
        borderRadius: cornerRadius,
        padding: hasGradientBorder ? borderWidth : 0,
        overflow: 'hidden',
      },
      cell: {
        ...centred,
        width: '100%',
        height: '100%',
        borderRadius: cornerRadius,
        backgroundColor: (backgroundToken && colors[backgroundToken]) ?? colors.background3,
        borderWidth: hasGradientBorder ? 0 : borderWidth,
        borderColor: hasGradientBorder
          ? 'transparent'
          : ((borderToken && colors[borderToken]) ?? (isMarked ? colors.primary : 'transparent')),
      },
    };
  },
);

const useFieldStyles = themedStyles(
  (theme, type?: TypographyToken, textSizeToken?: TextSizeToken, color?: ColorToken) => {
    const typography = getTypography(type, theme);
    return {
      field: {
        ...StyleSheet.absoluteFill,
        width: '100%',
        height: '100%',
        zIndex: 1,
        padding: 0,
        textAlign: 'center',
        backgroundColor: 'transparent',
        // The cell's border shows where the keyboard types.
        // The browser's own ring ignores the width.
        outlineStyle: 'solid',
        outlineWidth: 0,
        color: (color && theme.colors[color]) ?? defaultTextColor(theme),
        fontSize: getTextSize(theme, textSizeToken, type) ?? theme.textSizes.sm,
        fontFamily: typography && fontStack(typography.fontFamily),
        letterSpacing: typography?.letterSpacing,
        lineHeight: typography?.lineHeight,
      },
      selection: { color: theme.colors.primary },
    };
  },
);

function Layer({
  gradient,
  ...view
}: {
  gradient?: LinearGradientProps;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  return gradient ? <LinearGradient {...gradient} {...view} /> : <View {...view} />;
}

function CellField({ setIsFocused, ...item }: KsOtpItemProps & { setIsFocused: (isFocused: boolean) => void }) {
  const { index, value = '', autoFocus = false, maxLength = 1, keyboardType = 'numeric', autoComplete = 'off' } = item;
  const { getString } = useLocalizedTexts();
  const styles = useFieldStyles(item.type, item.textSizeToken, item.color);
  const field = useRef<TextInput>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt takes the keyboard, too.
  useEffect(() => {
    if (autoFocus) field.current?.focus();
  }, [autoFocus, item.attempt]);
  return (
    <TextInput
      ref={field}
      testID="OTPInputGradient"
      accessibilityLabel={getString('names', 'digit').replace('{0}', String(index + 1))}
      style={styles.field}
      value={value}
      maxLength={maxLength}
      keyboardType={keyboardType}
      autoComplete={autoComplete}
      autoCorrect={false}
      disableFullscreenUI
      selectionColor={styles.selection.color}
      // A new digit replaces the old one. On television the arrow keys would have to leave the selection first.
      selectTextOnFocus={!device.isTV}
      onFocus={() => {
        item.setFocusedInput?.(index);
        setIsFocused(true);
      }}
      onBlur={() => setIsFocused(false)}
      onSubmitEditing={item.onSubmit}
      submitBehavior="submit"
      blurOnSubmit={false}
      onChangeText={(text) => item.onMultiTextChange?.(text, index)}
      onKeyPress={(event) => item.onKeyPress?.(event.nativeEvent.key, index)}
    />
  );
}

/** One cell of a code: a character, or a field for one. */
export function KsOtpItem(item: KsOtpItemProps) {
  const { value = '', isFilled = false, isMultiInput, borderGradientProps, gradientProps } = item;
  const { borderColor, focusedBorderColor = borderColor, filledBorderColor = borderColor } = item;
  const { defaultBackgroundColor, backgroundColor = defaultBackgroundColor } = item;

  const [isFocused, setIsFocused] = useState(item.isFocused ?? false);
  const [givenFocus, setGivenFocus] = useState(item.isFocused);
  if (givenFocus !== item.isFocused) {
    setGivenFocus(item.isFocused);
    if (item.isFocused !== undefined) setIsFocused(item.isFocused);
  }

  const styles = useStyles(
    item.width ?? 'xl',
    item.height ?? 'xl',
    item.separation,
    item.borderRadius ?? 'zero',
    item.borderWidthToken ?? 'xxxs',
    isFocused ? focusedBorderColor : isFilled ? filledBorderColor : borderColor,
    isFilled ? backgroundColor : defaultBackgroundColor,
    isFilled || isFocused,
    !!borderGradientProps,
  );
  return (
    <Layer gradient={borderGradientProps} style={[styles.frame, isMultiInput && focusRing(isFocused)]}>
      <Layer gradient={gradientProps} style={styles.cell}>
        {isMultiInput ? (
          <CellField {...item} setIsFocused={setIsFocused} />
        ) : (
          <Text
            typographyToken={item.type ?? 'headline.small'}
            textSizeToken={item.textSizeToken}
            textColorToken={item.color}
          >
            {value}
          </Text>
        )}
      </Layer>
    </Layer>
  );
}
