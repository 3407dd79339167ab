import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KsSwiftUIKeyboard } from '../../components';

interface Props {
  placeholder?: string;
  handleChange: (text: string) => void;
  /** The keys stand in a grid from now on. */
  handleGridLayoutChange?: (isGrid: boolean) => void;
  handleBackPressChange?: (isPressed: boolean) => void;
  /** What the text finds. */
  children?: ReactNode;
}

/** The television's keys, over what they find. */
export const SearchKeyboard = ({
  placeholder,
  handleChange,
  handleGridLayoutChange,
  handleBackPressChange,
  children,
}: Props) => (
  <KsSwiftUIKeyboard
    placeholder={placeholder}
    onTextChange={({ nativeEvent }) => handleChange(nativeEvent.text)}
    onGridLayout={({ nativeEvent }) => {
      if (nativeEvent.gridLayout) handleGridLayoutChange?.(nativeEvent.gridLayout);
    }}
    onBackPress={
      handleBackPressChange &&
      (({ nativeEvent }) => {
        if (nativeEvent.backPress) handleBackPressChange(nativeEvent.backPress);
      })
    }
  >
    <View style={{ flex: 1 }}>{children}</View>
  </KsSwiftUIKeyboard>
);
