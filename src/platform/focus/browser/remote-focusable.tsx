import {
  type ComponentType,
  type KeyboardEvent,
  type Ref,
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import { device } from '../../device';
import { passRef } from '../../host/pass-ref';
import { focusElement, settleSoon, startFocusEngine } from './engine';
import { setFocusableOptions } from './registry';

interface PressProps {
  ref?: Ref<unknown>;
  role?: string;
  accessibilityRole?: string;
  accessible?: boolean;
  focusable?: boolean;
  disabled?: boolean | null;
  hasTVPreferredFocus?: boolean;
  /** The first of its group to take focus. */
  isDefaultFocusableElement?: boolean;
  onPress?: ((event: never) => void) | null;
  onLongPress?: ((event: never) => void) | null;
}

/** The element, with what a device's view offers to callers that move focus. */
const useFocusableNode = (ref: Ref<unknown> | undefined) => {
  const node = useRef<HTMLElement | null>(null);
  const setNode = useCallback(
    (element: HTMLElement | null) => {
      node.current = element;
      if (element) Object.assign(element, { requestTVFocus: () => focusElement(element) });
      passRef(ref, element);
    },
    [ref],
  );
  return { node, setNode };
};

/** What a key went down on: it may come up on another element, which has taken the focus meanwhile. */
let held: EventTarget | null = null;

// A card may hold buttons of its own, whose keys pass it by.
const pressBy = (wanted: string) => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== wanted || event.target !== event.currentTarget) return;
    held = event.target;
    // the page would scroll
    if (wanted === ' ') event.preventDefault();
  },
  onKeyUp: ({ key, target, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key !== wanted || target !== currentTarget || target !== held) return;
    held = null;
    if (!(target instanceof HTMLAnchorElement)) currentTarget.click();
  },
});
// The runtime leaves Enter on a link to the browser, which presses only links that have an address.
const LINK_KEYS = pressBy('Enter');
// It knows Space for buttons alone.
const CHOICE_KEYS = pressBy(' ');
const KEYS: Record<string, object> = {
  link: LINK_KEYS,
  checkbox: CHOICE_KEYS,
  radio: CHOICE_KEYS,
  switch: CHOICE_KEYS,
  tab: CHOICE_KEYS,
};
const CLOSED = { tabIndex: -1 };
/** For fingers alone. A dialog that opens gives the focus to the first thing in it that takes it from a program. */
const UNSEEN = { tabIndex: null, focusable: undefined };

/** What the runtime's components lack beside a device's. */
const browserProps = ({ role, accessibilityRole, accessible, focusable }: PressProps) => ({
  ...KEYS[role ?? accessibilityRole ?? ''],
  ...(focusable === false && (accessible === false ? UNSEEN : CLOSED)),
});

/** A browser component that a remote control can focus and press, like its form on devices. */
export const remoteFocusable = <Props extends object>(Plain: ComponentType<Props>, name: string) => {
  const Inner = Plain as ComponentType<PressProps>;

  function OnTelevision({ ref, onPress, onLongPress, ...rest }: PressProps) {
    const { hasTVPreferredFocus, isDefaultFocusableElement, ...props } = rest;
    const { node, setNode } = useFocusableNode(ref);
    const longPressed = useRef(false);
    const isOff = !!props.disabled;
    const press = (event: never) => {
      if (isOff) return;
      // the key that made the long press is released
      if (longPressed.current) longPressed.current = false;
      else onPress?.(event);
    };
    useLayoutEffect(() => {
      if (!node.current) return;
      setFocusableOptions(node.current, {
        preferred: !!(hasTVPreferredFocus || isDefaultFocusableElement),
        disabled: isOff,
        longPress:
          onLongPress && !isOff
            ? () => {
                longPressed.current = true;
                onLongPress({ nativeEvent: {} } as never);
                return true;
              }
            : undefined,
      });
    });
    useEffect(() => {
      startFocusEngine();
      settleSoon();
      return settleSoon;
    }, []);
    useEffect(() => {
      if (hasTVPreferredFocus && node.current) focusElement(node.current);
    }, [hasTVPreferredFocus, node]);
    // The browser would take the focus from what it switches off itself.
    const off = isOff ? { disabled: false } : undefined;
    return (
      <Inner {...props} {...off} {...browserProps(props)} ref={setNode} onPress={press} onLongPress={onLongPress} />
    );
  }

  const Focusable = (props: PressProps) =>
    device.isTV ? <OnTelevision {...props} /> : <Inner {...props} {...browserProps(props)} />;
  Focusable.displayName = name;
  return Focusable as unknown as ComponentType<Props>;
};
