/*
 * Shows a code as a row of cells inside one keyboard wrapper, which does the typing for the whole
 * row. The text belongs to the caller: it comes in as the value, the wrapper reports changes
 * through the callback, and the cells are redrawn from the new value. The only state here is
 * whether the wrapper has focus, which drives the marked cell, the growth of the row, the ring and
 * the indicator beside it.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { focusRing } from '../../atoms/focus-ring';
import { KsOtpItem, type OtpItemLook } from '../../atoms/otp-item/KsOtpItem';
import {
  KsTVosKeyboardWrapper,
  type TextProcessing,
  type TVosKeyboardHandle,
} from '../../atoms/tv-keyboard/KsTVosKeyboardWrapper';
import { useLocalizedTexts } from '../../shared/localized-texts';
import { useTheme } from '../../theme';

/** What only the television's code entry knows. */
export interface TelevisionCodeProps {
  inputMode?: TextInputProps['inputMode'];
  textProcessing?: TextProcessing;
  placeholder?: string;
  /** Lets the row grow a little while it has focus; on unless false. */
  enableAnimation?: boolean;
  /** Stands beside the row while it has focus. */
  focusedIndicator?: ReactNode;
  focusedIndicatorSide?: 'left' | 'right';
  closeOnFilled?: boolean;
  onInputFilled?: () => void;
  onDonePress?: () => void;
}

/**
 * The look's own separation is left out because here it only says whether there is a gap; its
 * width is chosen below.
 */
interface TVosOTPProps extends TelevisionCodeProps, Omit<OtpItemLook, 'separation'> {
  ref?: Ref<TVosKeyboardHandle>;
  amountOfNumbers: number;
  accessibilityLabel?: string;
  /**
   * Its length alone decides which cells count as filled and which one is marked.
   */
  value: string;
  onTextChange: (code: string) => void;
  separation: boolean;
  centerAlign?: boolean;
  hideValues?: boolean;
  hidePlaceholder?: string;
}

const FOCUSED_SCALE = 1.05;

/** A code typed on the television's keyboard: one field behind a row of cells. */
export function TVosOTP({
  ref,
  amountOfNumbers,
  accessibilityLabel,
  value,
  onTextChange,
  separation,
  centerAlign,
  hideValues,
  hidePlaceholder = ' ',
  inputMode = 'numeric',
  enableAnimation = true,
  focusedIndicator,
  focusedIndicatorSide = 'right',
  placeholder,
  textProcessing,
  closeOnFilled,
  onInputFilled,
  onDonePress,
  ...look
}: TVosOTPProps) {
  const { getString } = useLocalizedTexts();
  const theme = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  // The ring is drawn only when nothing else shows the focus. A border token without a colour in
  // the theme doesn't count, so the ring stays in that case.
  const marksFocus = !!focusedIndicator || !!(look.focusedBorderColor && theme.colors[look.focusedBorderColor]);
  // Cells that touch can't be told apart.
  const gap = separation ? 'xs' : 'xxxs';
  // With four cells, "12" marks index 2. A full code would give index 4, past the row, so the last
  // cell stays marked.
  const nextIndex = Math.min(value.length, amountOfNumbers - 1);
  // Hidden by opacity and not taken out, so that the row keeps its place when the focus comes and
  // goes.
  const indicator = focusedIndicator ? <View style={{ opacity: isFocused ? 1 : 0 }}>{focusedIndicator}</View> : null;
  // A placeholder fills the cells not yet typed, position by position: "12" over "0000" shows 1,
  // 2, 0, 0. Those cells still don't count as filled.
  return (
    <View style={styles.row}>
      {focusedIndicatorSide === 'left' && indicator}
      <KsTVosKeyboardWrapper
        ref={ref}
        accessibilityLabel={accessibilityLabel ?? getString('names', 'code')}
        value={value}
        onTextChange={onTextChange}
        maxLength={amountOfNumbers}
        secureTextEntry={hideValues}
        keyboardType={inputMode === 'numeric' ? 'number-pad' : 'default'}
        textProcessing={textProcessing}
        closeOnFilled={closeOnFilled}
        onInputFilled={onInputFilled}
        onDonePress={onDonePress}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[
          isFocused && enableAnimation && { transform: [{ scale: FOCUSED_SCALE }] },
          !marksFocus && focusRing(isFocused),
        ]}
      >
        <View style={[styles.cells, centerAlign && styles.spread]}>
          {Array.from({ length: amountOfNumbers }, (_, index) => (
            <KsOtpItem
              {...look}
              key={index}
              index={index}
              isMultiInput={false}
              value={index < value.length && hideValues ? hidePlaceholder : (value[index] ?? placeholder?.[index])}
              isFilled={index < value.length}
              isFocused={isFocused && index === nextIndex}
              separation={index < amountOfNumbers - 1 ? gap : undefined}
            />
          ))}
        </View>
      </KsTVosKeyboardWrapper>
      {focusedIndicatorSide === 'right' && indicator}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  cells: { flexDirection: 'row' },
  spread: { justifyContent: 'space-evenly' },
});
