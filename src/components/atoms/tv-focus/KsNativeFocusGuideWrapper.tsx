import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { findNodeHandle, View, type ViewProps } from 'react-native';
import { nativeModule, nativeView } from '../../../platform/native';

interface GroupManager {
  focusLastElement(handle: unknown): Promise<boolean>;
  focusFirstElement(handle: unknown): Promise<boolean>;
  clearLastFocused(handle: unknown): void;
  getLastFocusedInfo(handle: unknown): Promise<unknown>;
}

export interface FocusGroupHandle {
  /** Whether focus was moved, which it isn't where there is nothing to move it to. */
  focusLastElement(): Promise<boolean>;
  focusFirstElement(): Promise<boolean>;
  clearLastFocused(): void;
  getLastFocusedInfo(): Promise<unknown>;
}

export interface KsNativeFocusGuideWrapperProps extends ViewProps {
  ref?: Ref<FocusGroupHandle>;
  /** Focus has entered the group, left it, or gone back to its last item. */
  onWrapperFocus?: () => void;
  onWrapperBlur?: () => void;
  onLastElementFocused?: () => void;
  /** The item that takes focus when none had it before. */
  defaultFocusIndex?: number;
  children?: ReactNode;
}

type NativeGroupProps = Omit<KsNativeFocusGuideWrapperProps, 'ref'> & { ref?: Ref<View> };

/** A focus group that remembers its last focused item and can send focus back there. */
export function KsNativeFocusGuideWrapper({ ref, defaultFocusIndex = 0, ...view }: KsNativeFocusGuideWrapperProps) {
  const group = useRef<View>(null);
  useImperativeHandle(ref, () => {
    async function ask<Answer>(question: (manager: GroupManager, handle: unknown) => Answer) {
      const handle = group.current && findNodeHandle(group.current);
      const manager = nativeModule<GroupManager>('RNFocusableWrapperViewManager');
      return handle && manager ? question(manager, handle) : undefined;
    }
    const nothing = () => undefined;
    return {
      focusLastElement: async () => !!(await ask((manager, it) => manager.focusLastElement(it)).catch(nothing)),
      focusFirstElement: async () => !!(await ask((manager, it) => manager.focusFirstElement(it)).catch(nothing)),
      clearLastFocused: () => {
        ask((manager, it) => manager.clearLastFocused(it)).catch(nothing);
      },
      getLastFocusedInfo: () => ask((manager, it) => manager.getLastFocusedInfo(it)).catch(nothing),
    };
  }, []);

  const [FocusGroup] = useState(() => nativeView<NativeGroupProps>('RNFocusableWrapperView'));
  if (!FocusGroup) return <View style={view.style}>{view.children}</View>;
  return <FocusGroup {...view} ref={group} defaultFocusIndex={defaultFocusIndex} />;
}
KsNativeFocusGuideWrapper.displayName = 'KsNativeFocusGuideWrapper';
