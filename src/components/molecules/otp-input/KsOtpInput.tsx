import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { device } from '../../../platform/device';
import { focusRing } from '../../atoms/focus-ring';
import { KsOtpItem, type OtpItemLook } from '../../atoms/otp-item/KsOtpItem';
import type { TVosKeyboardHandle } from '../../atoms/tv-keyboard/KsTVosKeyboardWrapper';
import { useLocalizedTexts } from '../../shared/localized-texts';
import type { BorderToken } from '../../theme';
import { type TelevisionCodeProps, TVosOTP } from './TVosOTP';
import { useCodeCells } from './use-code-cells';

export interface KsOtpInputProps extends OtpItemLook, TelevisionCodeProps {
  amountOfNumbers: number;
  /** Of the field over the row. */
  accessibilityLabel?: string;
  /** Called with the code, complete or not, after every change. */
  onOtpChange?: (code: string) => void;
  /** Enter, with a character in every cell. */
  onSubmit?: () => void;
  /** Apple's television only; elsewhere the cells keep what is typed. */
  value?: string;
  /** A field for every cell in place of one over the whole row. */
  isMultiInput?: boolean;
  focusedBorderWidthToken?: BorderToken;
  keyboardType?: TextInputProps['keyboardType'];
  isCenter?: boolean;
  centerAlign?: boolean;
  enableAutoFocus?: boolean;
  /** Whenever it changes, the fields of the cells take the keyboard again. */
  attempt?: number;
  hideValues?: boolean;
  hidePlaceholder?: string;
  /** Lets a whole code be pasted or filled in at once. */
  autoComplete?: boolean;
  /** The characters that count. */
  inputFilter?: RegExp;
  /** Clears the cells whenever it turns true. */
  reset?: boolean;
  /** Given on Apple's television only. */
  ref?: Ref<TVosKeyboardHandle>;
}

const DIGIT = /\d/;
/** How much longer than its code a pasted text may be: some are written with spaces between the digits. */
const PASTED_LENGTH = 2;
/** The character that a cell holds already. */
const HELD_LENGTH = 1;

const ignore = () => undefined;

export function KsOtpInput(props: KsOtpInputProps) {
  if (!device.isTV || device.system !== 'ios') return <CodeRow {...props} />;
  return (
    <TVosOTP
      {...props}
      value={props.value ?? ''}
      onTextChange={props.onOtpChange ?? ignore}
      separation={!!props.separation}
    />
  );
}
KsOtpInput.displayName = 'KsOtpInput';

function CodeRow({
  amountOfNumbers,
  accessibilityLabel,
  onOtpChange,
  onSubmit,
  isMultiInput = false,
  keyboardType = 'number-pad',
  borderWidthToken,
  focusedBorderWidthToken = borderWidthToken,
  separation,
  isCenter,
  centerAlign,
  enableAutoFocus = true,
  attempt = 0,
  hideValues,
  hidePlaceholder = ' ',
  autoComplete = true,
  inputFilter = DIGIT,
  reset = false,
  ...look
}: KsOtpInputProps) {
  const { getString } = useLocalizedTexts();
  const [isRowFocused, setIsRowFocused] = useState(false);
  const code = useCodeCells({
    length: amountOfNumbers,
    inputFilter,
    autoComplete,
    reset,
    attempt,
    onChange: onOtpChange,
  });

  const submit = () => {
    if (code.cells.join('').length === amountOfNumbers) onSubmit?.();
  };

  const borderOf = (index: number): BorderToken | undefined => {
    const isCurrent = index === code.focusedIndex;
    if (borderWidthToken) return isCurrent ? focusedBorderWidthToken : borderWidthToken;
    return isCurrent && !isMultiInput ? 'xxxs' : 'zero';
  };
  return (
    <View
      style={[
        styles.row,
        { justifyContent: isCenter ? 'center' : centerAlign ? 'space-evenly' : 'space-between' },
        !separation && styles.wide,
        focusRing(isRowFocused),
      ]}
    >
      {Array.from({ length: amountOfNumbers }, (_, index) => {
        const character = code.cells[index] ?? '';
        const shown = character && hideValues ? hidePlaceholder : character;
        return (
          <KsOtpItem
            {...look}
            key={index}
            index={index}
            value={shown}
            isFilled={!isMultiInput && shown !== ''}
            autoFocus={enableAutoFocus && index === code.autoFocusIndex}
            attempt={attempt}
            isMultiInput={isMultiInput}
            maxLength={HELD_LENGTH + (autoComplete ? PASTED_LENGTH * amountOfNumbers : 1)}
            autoComplete={autoComplete && index === 0 ? 'one-time-code' : 'off'}
            keyboardType={keyboardType}
            separation={index < amountOfNumbers - 1 ? separation : undefined}
            borderWidthToken={borderOf(index)}
            onMultiTextChange={code.typeInCell}
            onKeyPress={code.pressKey}
            setFocusedInput={code.focusCell}
            onSubmit={submit}
          />
        );
      })}
      {!isMultiInput && (
        <TextInput
          accessibilityLabel={accessibilityLabel ?? getString('names', 'code')}
          style={styles.field}
          value={code.cells.join('')}
          onChangeText={code.typeInRow}
          maxLength={amountOfNumbers}
          keyboardType={keyboardType}
          autoComplete={autoComplete ? 'one-time-code' : 'off'}
          autoCorrect={false}
          autoFocus={enableAutoFocus}
          onFocus={() => setIsRowFocused(true)}
          onBlur={() => setIsRowFocused(false)}
          onSubmitEditing={submit}
          submitBehavior="submit"
          blurOnSubmit={false}
          disableFullscreenUI
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: '100%' },
  wide: { width: '100%' },
  // iOS gives no touches to what has an opacity below 0.01.
  field: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', zIndex: 1, opacity: 0.011 },
});
