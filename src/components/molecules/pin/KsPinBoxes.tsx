/*
 * Draws a row of boxes from the code it is given and holds no state, so a change shows only when
 * the caller passes a new code. Sizes and colours come from the theme, with defaults where it
 * names none.
 */
import { View } from 'react-native';
import { FocusGuide } from '../../../platform/focus';
import { Text } from '../../atoms/Text';
import { themedStyles, useTheme } from '../../theme';

interface KsPinBoxesProps {
  /** The number of boxes. */
  maxLength: number;
  /** What has been entered so far. */
  code?: string;
  /** Hides the characters. */
  secureCode?: boolean;
}

const MASK = '✱';

const useStyles = themedStyles(({ molecules, colors, radius }) => {
  // A theme without a PIN keyboard still gets boxes, 40 by 40 and without a border.
  const box = molecules.pinKeyboard?.pinBoxStyle ?? {};
  return {
    row: { flexDirection: 'row', gap: box.gap ?? 0 },
    box: {
      width: box.width ?? 40,
      height: box.height ?? 40,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: radius[box.radiusToken ?? 'xs'],
      // The handset theme has no "onPrimary".
      backgroundColor: colors[box.backgroundColorToken ?? 'onPrimary'] ?? colors.surfaceTint,
      borderWidth: box.borderWidth ?? 0,
      ...(box.borderColorToken && { borderColor: colors[box.borderColorToken] }),
    },
  };
});

/** A PIN as far as it has been entered, a box for each character. */
export function KsPinBoxes({ maxLength, code = '', secureCode = false }: KsPinBoxesProps) {
  const { molecules } = useTheme();
  const styles = useStyles();
  // With "12" in four boxes, a secret code gives two masks and two boxes without text, an open one
  // gives 1, 2 and two spaces. Characters beyond the last box aren't drawn.
  const shown = (character?: string) => (secureCode ? character && MASK : (character ?? ' '));
  return (
    <FocusGuide autoFocus style={styles.row}>
      {Array.from({ length: maxLength }, (_, index) => (
        <View key={index} style={styles.box}>
          <Text
            typographyToken="body.medium"
            textColorToken={molecules.pinKeyboard?.pinBoxStyle?.textColor}
            textAlign="center"
          >
            {shown(code[index])}
          </Text>
        </View>
      ))}
    </FocusGuide>
  );
}
