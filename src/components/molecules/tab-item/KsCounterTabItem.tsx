/*
 * Draws a tab as a row of an optional icon, its name, an optional separator bar and a second text.
 * The style key picks a record from the theme; the component takes text tokens from it, while the
 * style hook turns the same record into box and separator styles. Whether the tab is selected
 * follows from comparing ids, and the focus state is shared between the styles, the texts and the
 * surrounding box.
 */
import { View } from 'react-native';
import { Text } from '../../atoms/Text';
import { getBorderRadiusStyle, KsIcon, type TabItemStyle, themedStyles, useTheme } from '../../theme';
import { TabBox, useTabFocus } from './TabBox';
import type { KsTabItemProps } from './types';

const NO_STYLE: TabItemStyle = {};

const useStyles = themedStyles((theme, tabItemStyle: string, isSelected: boolean, isFocused: boolean) => {
  const { colors, borders = {}, spacings, scale } = theme;
  const record = theme.molecules.tabItems?.[tabItemStyle] ?? NO_STYLE;
  // Without a separator colour of its own the bar takes the colour of the name.
  const { borderColor = 'transparent', separatorColor = record.textColor } = record;
  const { selectedBorderColor = 'transparent', selectedBackgroundColor = 'transparent' } = record;
  // The focused colour counts only while the tab has the focus and the record names one; otherwise
  // the resting colour stays.
  const separator = (isFocused && record.focusedSeparatorColor) || separatorColor;
  // The focused look replaces the selected one.
  const showsSelection = isSelected && !isFocused;
  // The selected colours are spread last so that they replace the resting border. A token the
  // palette doesn't know adds no key, which leaves the earlier value in force.
  return {
    box: {
      width: 'auto',
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderWidth: borders[record.borderWidth ?? 'zero'],
      borderColor: colors[borderColor],
      ...getBorderRadiusStyle(record.radiusToken ?? 'zero', theme),
      ...(showsSelection && colors[selectedBorderColor] && { borderColor: colors[selectedBorderColor] }),
      ...(showsSelection && colors[selectedBackgroundColor] && { backgroundColor: colors[selectedBackgroundColor] }),
    },
    content: { flexDirection: 'row', alignItems: 'baseline', gap: spacings[record.iconGap ?? 'xxxs'] },
    separator: {
      width: record.separatorWidth ?? scale(1),
      height: record.separatorHeight ?? '100%',
      backgroundColor: separator && colors[separator],
      ...(record.spaceAroundSeparator && { marginHorizontal: spacings[record.spaceAroundSeparator] }),
      // A bar has no baseline of its own: it stands in the middle of the line.
      alignSelf: 'center',
    },
  };
});

/** A tab with a second text behind its name, such as a count. */
export function KsCounterTabItem(tab: KsTabItemProps) {
  const { id, name, selectedTab, secondaryText, tabItemStyle = 'tabItemStyle5' } = tab;
  const { molecules } = useTheme();
  const record = molecules.tabItems?.[tabItemStyle] ?? NO_STYLE;
  // The fallbacks build on each other: a record with nothing but a textColor gives that one token
  // to both texts, whether resting, selected or focused.
  const { textColor, focusedTextColor = textColor, secondaryTextColor = textColor } = record;
  const isSelected = selectedTab?.id === id;
  // Held here and not inside the box, because the styles and both texts need the same state that
  // the box's handlers change.
  const focus = useTabFocus();
  const { isFocused } = focus;
  const styles = useStyles(tabItemStyle, isSelected, isFocused);
  // The count 0 is falsy but still drawn; an absent or empty second text is left out.
  return (
    <TabBox tab={tab} record={record} focus={focus} style={styles.box}>
      <View style={styles.content}>
        {isSelected && record.iconName ? <KsIcon iconName={record.iconName} /> : null}
        <Text
          typographyToken={record.typography}
          textColorToken={(isSelected && record.selectedTextColor) || textColor}
          isFocused={isFocused}
          focusedTextColor={focusedTextColor}
          textSizeToken={record.textSizeToken}
          lineHeight={record.textLineHeight}
          fontWeight={record.fontWeight}
        >
          {name}
        </Text>
        {record.showSeparator ? <View style={styles.separator} /> : null}
        {secondaryText || secondaryText === 0 ? (
          <Text
            typographyToken={record.secondaryTextTypography}
            textColorToken={(isSelected && record.selectedSecondaryTextColor) || secondaryTextColor}
            isFocused={isFocused}
            focusedTextColor={record.focusedSecondaryTextColor ?? focusedTextColor}
            textSizeToken={record.secondaryTextSizeToken}
            lineHeight={record.secondaryTextLineHeight}
            fontWeight={record.secondaryTextFontWeight}
          >
            {secondaryText}
          </Text>
        ) : null}
      </View>
    </TabBox>
  );
}
