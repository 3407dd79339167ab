/*
 * Draws each text in a row beside a small round View that serves as its bullet. The bullet's
 * diameter, its distance from the top and the gap to the text are worked out from the theme, so
 * they follow the chosen typography.
 */
import { View } from 'react-native';
import {
  type ColorToken,
  getTypography,
  type SpacingToken,
  Text,
  type TextSizeToken,
  type TypographyToken,
  useTheme,
} from '../../components';

const SMALLEST_BULLET = 4;

interface Props {
  /**
   * Each text is also the React key of its row, so no two may be the same.
   */
  items: readonly string[];
  typographyToken?: TypographyToken;
  textColorToken?: ColorToken;
  /** The typography's own size when absent. */
  textSizeToken?: TextSizeToken;
}

/** Texts with a bullet before each. */
export function UnsortedList({
  items,
  typographyToken = 'body.xSmall',
  textColorToken = 'text1',
  textSizeToken,
}: Props) {
  const theme = useTheme();
  const { fontSize, lineHeight } = getTypography(typographyToken, theme) ?? {};
  // The lookups below need the name of a size, so a typography with a numeric fontSize falls back
  // to "xxs".
  const size = textSizeToken ?? (typeof fontSize === 'string' ? fontSize : 'xxs');
  const textSize = theme.textSizes[size as TextSizeToken];
  // A quarter of the text's size: 20 gives a bullet 5 wide.
  const diameter = textSize ? textSize / 4 : SMALLEST_BULLET;
  const bullet = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    marginTop: lineHeight ? lineHeight / 2 - diameter / 4 : 0,
    backgroundColor: theme.colors[textColorToken],
  };
  // The size's name is looked up among the spacings too; without an entry there, the gap is 0.
  const gap = (theme.spacings[size as SpacingToken] ?? 0) / 1.5;
  return (
    <View>
      {items.map((item) => (
        <View key={item} style={{ flexDirection: 'row', gap }}>
          <View style={bullet} />
          <Text
            style={{ flex: 1 }}
            typographyToken={typographyToken}
            textColorToken={textColorToken}
            textSizeToken={textSizeToken}
          >
            {item}
          </Text>
        </View>
      ))}
    </View>
  );
}
