import { StyleSheet, View } from 'react-native';
import { Text } from '../../atoms/Text';
import {
  getBorderRadiusStyle,
  getBorderWidthStyle,
  getMarginStyle,
  getPaddingStyle,
  KsContainer,
  KsIcon,
  memoByTheme,
  type SpacingToken,
  type TokenShorthand,
  useTheme,
} from '../../theme';
import type { DrawerIcons, DrawerMenuItem } from './types';

/** The focus wins over the page shown. */
export const getDrawerIcon = (isActive: boolean, isFocused: boolean, icons?: DrawerIcons) =>
  icons?.[isFocused ? 'focused' : isActive ? 'active' : 'inactive'];

const looks = memoByTheme((theme) => {
  const { iconWrapper = {}, textStyle = {} } = theme.molecules.drawerItem ?? {};
  const { borderColor = 'background', borderWidthArray, radius, padding } = iconWrapper;
  return StyleSheet.create({
    activeIcon: {
      borderColor: theme.colors[borderColor],
      ...getBorderWidthStyle(borderWidthArray, theme),
      ...getBorderRadiusStyle(radius, theme),
      ...getPaddingStyle(padding, theme),
    },
    text: { ...getPaddingStyle(textStyle.padding, theme), ...getMarginStyle(textStyle.margin, theme) },
  });
});

interface Props {
  item: DrawerMenuItem;
  isFocused: boolean;
  isActive: boolean;
  showsText: boolean;
  enableActiveTextColor: boolean;
  iconTextGap?: SpacingToken;
  itemPadding?: TokenShorthand<SpacingToken>;
}

/** An icon, and beside it the item's name. */
export function IconDrawerItem(props: Props) {
  const { item, isFocused, isActive, showsText, enableActiveTextColor, iconTextGap, itemPadding } = props;
  const theme = useTheme();
  const { contentContainer = {}, iconConfig, iconWrapper, textStyle = {} } = theme.molecules.drawerItem ?? {};
  const { padding: _padding, margin: _margin, ...text } = textStyle;
  const { activeIcon, text: textBox } = looks(theme);
  const icon = getDrawerIcon(isActive, isFocused, item.icons);
  const gap = theme.spacings[iconTextGap ?? contentContainer.gap ?? 'zero'];
  return (
    <KsContainer
      padding={itemPadding ?? contentContainer.padding}
      margin={contentContainer.margin}
      style={[styles.row, { gap }]}
    >
      {icon && (
        <View style={isActive && iconWrapper?.showActiveTabBorder && activeIcon}>
          <KsIcon
            icon={icon}
            size={iconConfig?.size}
            // Where the focus can be seen, it may be as bright as the icon.
            color={isFocused && showsText ? textStyle.focusedTextColor : undefined}
          />
        </View>
      )}
      {showsText && (
        <Text
          {...text}
          numberOfLines={1}
          supportsFocusedTypography
          isFocused={isFocused || (isActive && enableActiveTextColor)}
          style={textBox}
        >
          {item.name}
        </Text>
      )}
    </KsContainer>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
