/*
 * Lays out a fixed table of keys in rows and hands the pressed key's record to the caller, who
 * keeps the PIN. Each key tracks its own focus, so moving between keys changes no state in the pad
 * itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { device } from '../../../platform/device';
import { FocusGuide } from '../../../platform/focus';
import { useFocus } from '../../../utils';
import { Text } from '../../atoms/Text';
import { useLocalizedTexts } from '../../shared/localized-texts';
import { KsContainer, KsIcon, useTheme } from '../../theme';

/**
 * The whole record is what the caller receives, so its value tells a digit from the key that
 * deletes.
 */
export interface PinKey {
  key: string;
  /** The digit, or "d" for the key that takes one back. */
  value: string;
  icon?: string;
  /** How many columns it takes. */
  flex?: number;
}

interface KsPinKeyboardProps {
  /**
   * The pad is memoised: a new function on every render of the caller would draw all the keys
   * again.
   */
  onEnterPin?: (key: PinKey) => void;
  /** Of every key but "0", which takes two columns. */
  width: number;
  height: number;
  /**
   * Used between the rows as well as between the keys of a row.
   */
  gap?: number;
}

const digit = (value: string): PinKey => ({ key: value, value });
/**
 * The columns of every row add up to three; the last one has 2 + 1.
 */
const ROWS: readonly PinKey[][] = [
  ['1', '2', '3'].map(digit),
  ['4', '5', '6'].map(digit),
  ['7', '8', '9'].map(digit),
  [
    { ...digit('0'), flex: 2 },
    { key: 'backSpace', value: 'd', icon: 'backspace' },
  ],
];

/** The keypad for a PIN. It reports every key and remembers none. */
export const KsPinKeyboard = memo(function KsPinKeyboard({ onEnterPin, width, height, gap = 0 }: KsPinKeyboardProps) {
  return (
    <FocusGuide autoFocus style={styles.pad}>
      <View style={{ gap }}>
        {ROWS.map((row) => (
          <View key={row[0].key} style={{ flexDirection: 'row', gap }}>
            {row.map((pinKey) => {
              // A wide key also covers the gaps it spans, which keeps the rows equally long. With
              // a width of 50 and a gap of 6, "0" takes 2 * 50 + 6 = 106, and its row 106 + 6 + 50
              // = 162, the same as 3 * 50 + 2 * 6.
              const { flex = 1 } = pinKey;
              return (
                <View key={pinKey.key} style={{ width: flex * width + (flex - 1) * gap, height }}>
                  <Key pinKey={pinKey} height={height} onPress={() => onEnterPin?.(pinKey)} />
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </FocusGuide>
  );
});

const FOCUS_BORDER_WIDTH = 4;

/**
 * The icon has no text to be read out, so a key with one gets a label; a digit is named by its own
 * text.
 */
function Key({ pinKey, height, onPress }: { pinKey: PinKey; height: number; onPress: () => void }) {
  const { molecules, colors } = useTheme();
  const { getString } = useLocalizedTexts();
  const look = molecules.pinKeyboard?.keyboardStyle ?? {};
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  const { focusedBorderColorToken = 'onFocus' } = look;
  // The border keeps its width and only changes colour, so the content of a key doesn't shift with
  // the focus. Off the television it stays transparent even on a focused key.
  const borderColor = device.isTV && focused ? colors[focusedBorderColorToken] : 'transparent';
  return (
    <KsContainer
      enableTouch
      role="button"
      aria-label={pinKey.icon && getString('common', 'delete')}
      onPress={onPress}
      isFocused={focused}
      onFocus={onFocusHandle}
      onBlur={onBlurHandle}
      backgroundColorToken={look.backgroundColorToken}
      focusedBackgroundColorToken={look.focusedBackgroundColorToken}
      showFocusBorder={false}
      radiusToken={look.radiusToken}
      style={[styles.key, { height, borderColor }]}
    >
      {pinKey.icon ? (
        <KsIcon iconName={pinKey.icon} size={look.iconSize} />
      ) : (
        <Text typographyToken={look.typography} textColorToken={look.textColor} textAlign="center">
          {pinKey.value}
        </Text>
      )}
    </KsContainer>
  );
}

const styles = StyleSheet.create({
  pad: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // A width of its own: not every edition has border tokens.
  key: { alignItems: 'center', justifyContent: 'center', borderWidth: FOCUS_BORDER_WIDTH },
});
