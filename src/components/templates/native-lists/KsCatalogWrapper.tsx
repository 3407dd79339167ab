import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { dispatchViewCommand, nativeView, offersViewCommand } from '../../../platform/native';

const VIEW = 'RNCatalogWrapperView';

interface WrapperProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  enableFocusGuide?: boolean;
  focusGuideWidth?: number;
  onFocusRedirect?: (payload: unknown) => void;
}

interface CatalogWrapperHandle {
  focusLastElement: () => Promise<unknown>;
  getLastFocusedInfo: () => Promise<unknown>;
  clearLastFocused: () => void;
}

/** Sends the focus that arrives to the element that had it last. */
export function KsCatalogWrapper({
  children,
  style,
  enableFocusGuide = true,
  focusGuideWidth = 50,
  onFocusRedirect,
  ref,
}: WrapperProps & { ref?: Ref<CatalogWrapperHandle> }) {
  const wrapper = useRef<View>(null);
  useImperativeHandle(ref, () => {
    const ask = (command: 'focusLastElement' | 'getLastFocusedInfo') =>
      new Promise<unknown>((resolve, reject) => {
        if (!wrapper.current) throw new Error('Native view not found');
        if (!offersViewCommand(VIEW, wrapper.current, command)) throw new Error(`${command} command not available`);
        const fail = (reason: unknown) => reject(new Error(String(reason)));
        dispatchViewCommand(VIEW, wrapper.current, command, resolve, fail);
      });
    return {
      focusLastElement: () => ask('focusLastElement'),
      getLastFocusedInfo: () => ask('getLastFocusedInfo'),
      clearLastFocused: () => {
        const view = wrapper.current;
        if (view && offersViewCommand(VIEW, view, 'clearLastFocused'))
          dispatchViewCommand(VIEW, view, 'clearLastFocused');
      },
    };
  }, []);
  const [NativeWrapper] = useState(() => nativeView(VIEW));
  if (!NativeWrapper) return null;
  return (
    <NativeWrapper
      ref={wrapper}
      style={style}
      enableFocusGuide={enableFocusGuide}
      focusGuideWidth={focusGuideWidth}
      onFocusRedirect={({ nativeEvent }) => onFocusRedirect?.(nativeEvent)}
    >
      {children}
    </NativeWrapper>
  );
}
