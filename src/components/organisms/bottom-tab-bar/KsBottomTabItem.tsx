import { type ComponentType, createElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '../../../platform/focus';
import { hexToRgba, useDimensions } from '../../../utils';
import { Text } from '../../atoms/Text';
import { type BottomTabBarStyle, getPaddingStyle, type IconDrawing, type ScaledTheme, useTheme } from '../../theme';

const DEFAULT_ICON_SIZE = 32;
const DIMMED = 0.8;

/** Icons of the edition's map take their colour as a style, other drawings as a property. */
type TabIcon = IconDrawing | ComponentType<{ width?: number; height?: number; color?: string }>;

export interface BottomTab {
  name: string;
  text: string;
  defaultIcon?: TabIcon;
  /** `defaultIcon` when absent. */
  selectedIcon?: TabIcon;
}

export interface BottomTabItemProps extends BottomTab {
  index: number;
  selected: boolean;
  onSelectTab: (tab: BottomTab, index: number) => void;
  /** The bar's look. */
  tabItemStyle: BottomTabBarStyle;
  /** Drawn between icon and label. */
  renderCustomTabImage?: (index: number, name: string, selected: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

function tabColor({ colors }: ScaledTheme, { selectedColor, defaultColor }: BottomTabBarStyle, selected: boolean) {
  const ofSelected = selectedColor && colors[selectedColor];
  const ofOthers = defaultColor && colors[defaultColor];
  if (selected && ofSelected) return ofSelected;
  return ofOthers ?? (ofSelected && hexToRgba(ofSelected, DIMMED));
}

export function KsBottomTabItem(tab: BottomTabItemProps) {
  const { name, text, defaultIcon, selectedIcon, index, selected, tabItemStyle: look, renderCustomTabImage } = tab;
  const theme = useTheme();
  const { scale } = useDimensions();
  const color = tabColor(theme, look, selected);
  const sizeToken = selected ? look.selectedIconSize : look.iconSize;
  const size = (sizeToken && theme.iconSizes?.[sizeToken]) ?? scale(DEFAULT_ICON_SIZE);
  const icon = (selected && selectedIcon) || defaultIcon;
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      onPress={() => tab.onSelectTab(tab, index)}
      style={[
        {
          alignItems: 'center',
          justifyContent: 'center',
          alignContent: 'center',
          gap: theme.spacings[look.tabItemGap ?? 'xs'],
          ...getPaddingStyle(look.tabItemPadding, theme),
        },
        tab.style,
      ]}
    >
      {icon
        ? createElement(icon as ComponentType<Record<string, unknown>>, {
            width: size,
            height: size,
            color,
            style: { color },
          })
        : null}
      {renderCustomTabImage?.(index, name, selected)}
      <Text
        typographyToken={(selected && look.selectedTextStyle) || look.defaultTextStyle}
        fontWeight={selected ? look.selectedTextFontWeight : look.defaultTextFontWeight}
        numberOfLines={1}
        style={color ? { color } : undefined}
      >
        {text}
      </Text>
    </Pressable>
  );
}
