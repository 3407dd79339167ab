/*
 * Renders a focus guide that takes the focus back to its last item, and offers calls that move the
 * focus into such a group from outside. Both sides meet in a map from element to options: the
 * component fills it, the calls read it. The last item itself is kept by the registry.
 */
import { type Ref, useCallback, useLayoutEffect, useRef } from 'react';
import { passRef } from '../../../host/pass-ref';
import type { NativeViewProps } from '../../../native/types';
import { useFocusWithin } from '../../use-focus-within';
import { focusElement } from '../engine';
import { FocusGuide } from '../FocusGuide';
import { forgetFocusIn, rememberedIn } from '../registry';
import { isUsable, usableIn } from '../search';

interface Group {
  defaultFocusIndex: number;
  onLastElementFocused?: () => void;
}
/**
 * Weak keys let an entry go together with its element.
 */
const groups = new WeakMap<Element, Group>();

type Props = NativeViewProps<'RNFocusableWrapperView'> & { ref?: Ref<unknown> };

/** The browser's "RNFocusableWrapperView": a group that remembers which of its items had focus last. */
export function FocusableGroup(props: Props) {
  const { ref, defaultFocusIndex = 0, onWrapperFocus, onWrapperBlur, onLastElementFocused, ...view } = props;
  const within = useFocusWithin(onWrapperFocus, onWrapperBlur);
  const node = useRef<HTMLElement | null>(null);
  const setNode = useCallback(
    (element: HTMLElement | null) => {
      node.current = element;
      passRef(ref, element);
    },
    [ref],
  );
  useLayoutEffect(() => {
    // React attaches refs before layout effects run, so the node is already there on mounting.
    if (node.current) groups.set(node.current, { defaultFocusIndex, onLastElementFocused });
  }, [defaultFocusIndex, onLastElementFocused]);
  return <FocusGuide {...view} {...within} autoFocus ref={setNode as never} />;
}

/** The browser's "RNFocusableWrapperViewManager". Here a view's handle is the view itself. */
export const focusableGroupManager = () => ({
  focusLastElement: async (view: Element) => {
    const last = rememberedIn(view);
    // The remembered item may have been removed, hidden or switched off since. The callback runs
    // only once the focus has moved.
    if (!last || !view.contains(last) || !isUsable(last) || !focusElement(last)) return false;
    groups.get(view)?.onLastElementFocused?.();
    return true;
  },
  focusFirstElement: async (view: Element) => {
    const items = usableIn(view);
    // The index counts usable items only. Index 5 among three items falls back to the first, and
    // an empty group gives false.
    const first = items[groups.get(view)?.defaultFocusIndex ?? 0] ?? items[0];
    return first ? focusElement(first) : false;
  },
  clearLastFocused: (view: Element) => {
    forgetFocusIn(view);
  },
  getLastFocusedInfo: async (view: Element) => {
    const last = rememberedIn(view);
    // The index is -1 when the remembered item isn't usable at present.
    return last ? { index: usableIn(view).indexOf(last), testID: last.dataset.testid } : null;
  },
});
