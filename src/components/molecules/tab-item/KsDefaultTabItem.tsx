/*
 * Draws a tab with its name and, while selected, an optional icon. One theme record feeds both the
 * style hook, which settles background and borders, and the text colours. Focus is read once here
 * and handed on to the pressable box, whose handlers update it.
 */
import { View } from 'react-native';
import { Text } from '../../atoms/Text';
import { getBorderRadiusStyle, KsIcon, type TabItemStyle, themedStyles, useTheme } from '../../theme';
import { TabBox, useTabFocus } from './TabBox';
import type { KsTabItemProps } from './types';

const NO_STYLE: TabItemStyle = {};

const useStyles = themedStyles((theme, tabItemStyle: string, isSelected: boolean, isFocused: boolean) => {
  const { colors, borders = {}, spacings } = theme;
  const record = theme.molecules.tabItems?.[tabItemStyle] ?? NO_STYLE;
  const { backgroundColorToken, focusedBackgroundColorToken, borderWidthToken } = record;
  // Stays undefined without a token, so a focused tab that is selected can fall back to the
  // selected background.
  const focusedBackground = focusedBackgroundColorToken && colors[focusedBackgroundColorToken];
  const selectedBackground = colors[record.selectedBackgroundColor ?? 'transparent'];
  // Later spreads win. The resting background is written only when the record has both the plain
  // and the focused token. A selected tab then overrides it: focused, it takes the focused
  // background if there is one, otherwise the selected one. Its bottom border remains under focus,
  // with the general border width standing in for a missing bottom width.
  return {
    box: {
      width: 'auto',
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      ...getBorderRadiusStyle(record.radiusToken ?? 'zero', theme),
      ...(borderWidthToken && { borderWidth: borders[borderWidthToken] }),
      ...(backgroundColorToken &&
        focusedBackgroundColorToken && {
          backgroundColor: isFocused ? focusedBackground : colors[backgroundColorToken],
        }),
      ...(isSelected && {
        borderBottomWidth: borders[record.borderBottomWidth ?? borderWidthToken ?? 'zero'],
        borderBottomColor: record.borderBottomColor && colors[record.borderBottomColor],
      }),
      ...(isSelected &&
        selectedBackground !== undefined && {
          backgroundColor: (isFocused && focusedBackground) || selectedBackground,
        }),
    },
    content: { flexDirection: 'row', alignItems: 'center', gap: spacings[record.iconGap ?? 'xxxs'] },
  };
});

export function KsDefaultTabItem(tab: KsTabItemProps) {
  // The default covers an absent key only. An unknown key finds no record and is drawn with the
  // empty one.
  const { id, name, selectedTab, tabItemStyle = 'tabItemStyle1' } = tab;
  const { molecules } = useTheme();
  const record = molecules.tabItems?.[tabItemStyle] ?? NO_STYLE;
  const isSelected = selectedTab?.id === id;
  const focus = useTabFocus();
  const styles = useStyles(tabItemStyle, isSelected, focus.isFocused);
  return (
    <TabBox tab={tab} record={record} focus={focus} style={styles.box}>
      <View style={styles.content}>
        {isSelected && record.iconName ? <KsIcon iconName={record.iconName} /> : null}
        <Text
          typographyToken={record.typography}
          textColorToken={isSelected ? record.selectedTextColor : record.textColor}
          isFocused={focus.isFocused}
          focusedTextColor={record.focusedTextColor}
        >
          {name}
        </Text>
      </View>
    </TabBox>
  );
}
