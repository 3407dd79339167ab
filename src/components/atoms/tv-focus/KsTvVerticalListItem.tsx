/*
 * Draws one row of a television list and marks it while it has the focus. The focus hook holds the
 * flag; the flag selects the style sheet, the text's look and whether the icon is drawn. The
 * theme's record supplies the tokens, with a fallback for most of what it leaves out. Events go
 * through the hook first and then to the caller, together with the row's item.
 */
import { StyleSheet, View } from 'react-native';
import { useFocus } from '../../../utils';
import { KsContainer, KsIcon, themedStyles, useTheme, type VerticalListItemStyle } from '../../theme';
import { Text } from '../Text';

/**
 * Generic, so that the handlers get back the caller's own item type; the row itself only reads
 * `title`.
 */
export interface KsTvVerticalListItemProps<Item extends { title?: string }> {
  item: Item;
  index: number;
  onPress?: (item: Item) => void;
  onFocus?: (item: Item, index: number) => void;
}

/**
 * This and the next constant are shared, so a missing record or spacing gives the same object at
 * every drawing.
 */
const EMPTY: VerticalListItemStyle = {};
const ZERO = ['zero'] as const;

const useStyles = themedStyles(({ atoms, colors, radius }, isFocused: boolean) => {
  const record = atoms.verticalListItem?.listItemStyle ?? EMPTY;
  // There is no step from one token to the other: a record with only a resting colour gives
  // 'transparent' here while focused.
  const backgroundToken = isFocused ? record.focusedBackgroundColorToken : record.backgroundColorToken;
  const barColor = (record.borderLeftColorToken && colors[record.borderLeftColorToken]) || '#0778D6';
  const iconSize = record.iconSize ?? 28;
  // The bar has its width in both states and only changes colour, so the title doesn't shift
  // sideways when focus comes. The icon's box likewise keeps its size, 28 unless the record says
  // otherwise, while it is empty.
  return {
    row: {
      backgroundColor: (backgroundToken && colors[backgroundToken]) ?? 'transparent',
      borderTopEndRadius: radius[record.borderLeftRadius ?? 'xs'],
      borderBottomEndRadius: radius[record.borderRightRadius ?? 'xs'],
      borderColor: 'transparent',
      borderLeftWidth: record.borderLeftWidth ?? 8,
      borderLeftColor: isFocused ? barColor : 'transparent',
    },
    icon: { width: iconSize, height: iconSize, alignItems: 'flex-end' },
  };
});

/** One row of the television's category list, with a bar and an icon while focused. */
export function KsTvVerticalListItem<Item extends { title?: string }>({
  item,
  index,
  onPress,
  onFocus,
}: KsTvVerticalListItemProps<Item>) {
  const { atoms } = useTheme();
  // Read again because the style sheet holds finished values, while the container, the text and
  // the icon below take tokens and names.
  const record = atoms.verticalListItem?.listItemStyle ?? EMPTY;
  const { focused, onFocusHandle, onBlurHandle } = useFocus();
  const styles = useStyles(focused);
  return (
    <KsContainer
      enableTouch
      role="button"
      showFocusBorder={false}
      isFocused={focused}
      onFocus={(event) => {
        // Keep this call: the hook's flag drives the whole look of the row, and the caller's
        // handler alone would leave it unmarked.
        onFocusHandle(event);
        onFocus?.(item, index);
      }}
      onBlur={onBlurHandle}
      onPress={() => onPress?.(item)}
      padding={record.padding ?? ZERO}
      margin={record.margin ?? ZERO}
      backgroundColorToken={record.backgroundColorToken}
      focusedBackgroundColorToken={record.focusedBackgroundColorToken}
      style={styles.row}
    >
      <View style={layout.content}>
        <Text
          fontWeight="500"
          textAlign="left"
          textColorToken={record.textColorToken ?? 'onSecondary'}
          textSizeToken={record.textSizeToken ?? 'xl'}
          typographyToken={record.typography}
          isFocused={focused}
          focusedTextColor={record.focusedTextColorToken ?? 'onSecondary'}
          focusedTypographyToken={record.focusedTypographyToken}
          supportsFocusedTypography={record.supportsFocusedTypography ?? true}
        >
          {item.title}
        </Text>
        <View style={styles.icon}>
          {focused && record.iconName && <KsIcon iconName={record.iconName} size={styles.icon.width} />}
        </View>
      </View>
    </KsContainer>
  );
}

/**
 * Needs nothing from the theme, so it is built once for all rows. The free space goes between
 * title and icon box, which keeps the icon at the far end.
 */
const layout = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
});
