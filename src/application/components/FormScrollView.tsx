import { type ReactNode, type RefObject, useRef } from 'react';
import {
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  type View,
} from 'react-native';
import { useTheme } from '../../components';
import { PageScrollView } from './PageScrollView';

interface Props extends Pick<ScrollViewProps, 'children' | 'style' | 'contentContainerStyle'> {
  /** Stays below the scrolling content. */
  footer?: ReactNode;
}

/** Between a field and the end of what is seen. */
const SPACE_BELOW = 16;

/** What is filled in. It ends where the keyboard begins, and the field that has the focus stays in view. */
export function FormScrollView({ children, footer, style, contentContainerStyle }: Props) {
  const { scale } = useTheme();
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  const showField = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!content.current) return; // browsers do this themselves
    const showEnd = (_left: number, top: number, _width: number, height: number) => {
      const hidden = top + height + scale(SPACE_BELOW) - layout.height;
      if (hidden > 0) list.current?.scrollTo({ y: hidden });
    };
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, showEnd);
  };
  return (
    <KeyboardAvoidingView style={styles.fill} behavior="padding">
      <PageScrollView
        ref={list}
        innerViewRef={content as RefObject<View>}
        style={style}
        contentContainerStyle={contentContainerStyle}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onLayout={showField}
      >
        {children}
      </PageScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
