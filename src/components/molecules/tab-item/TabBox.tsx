import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import { useFocus } from '../../../utils';
import { innerFocusRing } from '../../atoms/focus-ring';
import { KsContainer, type TabItemStyle } from '../../theme';
import type { KsTabItemProps } from './types';

interface TabBoxProps {
  tab: KsTabItemProps;
  record: TabItemStyle;
  focus: ReturnType<typeof useTabFocus>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A click gives an item the page's focus, which only a television shows. */
export function useTabFocus() {
  const { focused, onFocusHandle, onBlurHandle } = useFocus(false, null, null, false, undefined, 'tab-item');
  return { isFocused: device.isTV && focused, onFocus: onFocusHandle, onBlur: onBlurHandle };
}

/** The pressable box of every tab item. */
export function TabBox({ tab, record, focus, style, children }: TabBoxProps) {
  const { id, name, onPress, showFocusBorder, selectedTab } = tab;
  const hasFocusedLook = record.focusedBackgroundColorToken || record.focusedTextColor || record.borderWidthToken;
  return (
    <KsContainer
      enableTouch
      role="tab"
      aria-selected={selectedTab?.id === id}
      focusedBorderColorToken="transparent"
      showFocusBorder={showFocusBorder}
      handleFocusOwn={false}
      {...focus}
      // The theme's word on the box comes last.
      {...record}
      // The box draws its border itself. A second one around it is for the television's focus.
      borderWidthToken={device.isTV ? record.borderWidthToken : undefined}
      style={[style, !hasFocusedLook && innerFocusRing(focus.isFocused), tab.style]}
      onPress={() => onPress?.({ id, name })}
    >
      {children}
    </KsContainer>
  );
}
