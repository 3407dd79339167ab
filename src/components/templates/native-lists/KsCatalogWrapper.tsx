/*
 * Wraps its children in a host view and offers focus operations through a ref. Each operation
 * turns the mounted view into a node handle and passes it to the `RNFocusableWrapperViewManager`
 * module; focus redirects come back as events whose payload goes to `onFocusRedirect` unwrapped.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { findNodeHandle, type StyleProp, type View, type ViewStyle } from 'react-native';
import { nativeModule, nativeView } from '../../../platform/native';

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
  // The handle can stay the same for good, as view and module are looked up at each call.
  useImperativeHandle(ref, () => {
    const ask = async (operation: 'focusLastElement' | 'getLastFocusedInfo') => {
      const view = wrapper.current && findNodeHandle(wrapper.current);
      // Inside an async function this rejects the promise instead of throwing at the caller.
      if (!view) throw new Error('Native view not found');
      const manager = nativeModule('RNFocusableWrapperViewManager');
      if (!manager) throw new Error(`${operation} command not available`);
      return manager[operation](view);
    };
    return {
      focusLastElement: () => ask('focusLastElement'),
      getLastFocusedInfo: () => ask('getLastFocusedInfo'),
      clearLastFocused: () => {
        // Unlike the other two operations, this one quietly does nothing without a view or module.
        const view = wrapper.current && findNodeHandle(wrapper.current);
        if (view) nativeModule('RNFocusableWrapperViewManager')?.clearLastFocused(view);
      },
    };
  }, []);
  const [NativeWrapper] = useState(() => nativeView('RNCatalogWrapperView'));
  // Without the host view the children aren't drawn either.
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
