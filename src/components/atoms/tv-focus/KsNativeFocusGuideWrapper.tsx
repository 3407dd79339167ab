/*
 * Wraps a native focus group and gives its parent a handle to move, clear or query the focus. Each
 * call on the handle finds the group's native handle and the native module anew and puts one
 * question to that module. Failures don't reach the caller: they end as false or undefined.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { findNodeHandle, View } from 'react-native';
import { type NativeModules, type NativeViewProps, nativeModule, nativeView } from '../../../platform/native';

export interface FocusGroupHandle {
  /** Whether focus was moved, which it isn't where there is nothing to move it to. */
  focusLastElement(): Promise<boolean>;
  focusFirstElement(): Promise<boolean>;
  clearLastFocused(): void;
  getLastFocusedInfo(): Promise<unknown>;
}

export type KsNativeFocusGuideWrapperProps = NativeViewProps<'RNFocusableWrapperView'> & {
  ref?: Ref<FocusGroupHandle>;
};

/** A focus group that remembers its last focused item and can send focus back there. */
export function KsNativeFocusGuideWrapper({ ref, defaultFocusIndex = 0, ...view }: KsNativeFocusGuideWrapperProps) {
  const group = useRef<View>(null);
  useImperativeHandle(ref, () => {
    // Being async, it also turns an error thrown directly by `question` into a rejection, which
    // the `catch` of each caller below takes up. Looking the module up per call lets one that is
    // offered after mounting still be found.
    async function ask<Answer>(
      question: (manager: NativeModules['RNFocusableWrapperViewManager'], handle: number) => Answer,
    ) {
      const handle = group.current && findNodeHandle(group.current);
      const manager = nativeModule('RNFocusableWrapperViewManager');
      return handle && manager ? question(manager, handle) : undefined;
    }
    const nothing = () => undefined;
    return {
      // The double negation makes false of the undefined that comes from a missing view, a missing
      // module or a failure.
      focusLastElement: async () => !!(await ask((manager, it) => manager.focusLastElement(it)).catch(nothing)),
      focusFirstElement: async () => !!(await ask((manager, it) => manager.focusFirstElement(it)).catch(nothing)),
      clearLastFocused: () => {
        ask((manager, it) => manager.clearLastFocused(it)).catch(nothing);
      },
      getLastFocusedInfo: () => ask((manager, it) => manager.getLastFocusedInfo(it)).catch(nothing),
    };
  }, []);

  // Looked up once, so the component type stays the same between drawings; a new type would make
  // React mount the group's content afresh.
  const [FocusGroup] = useState(() => nativeView('RNFocusableWrapperView'));
  // The plain view gets no ref, so `group.current` stays null and the handle answers false or
  // undefined.
  if (!FocusGroup) return <View style={view.style}>{view.children}</View>;
  return <FocusGroup {...view} ref={group} defaultFocusIndex={defaultFocusIndex} />;
}
KsNativeFocusGuideWrapper.displayName = 'KsNativeFocusGuideWrapper';
