import { type Ref, useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import type { FocusGuideProps } from 'react-native';
import { View } from 'react-native-web';
import { device } from '../../device';
import { passRef } from '../../host/pass-ref';
import { focusElement, settleSoon, startFocusEngine } from './engine';
import type { Direction } from './geometry';
import { setGuideOptions } from './registry';

type Destinations = FocusGuideProps['destinations'];
const elementsOf = (destinations: Destinations) =>
  (destinations ?? []).filter((one) => one instanceof HTMLElement) as unknown as HTMLElement[];

const GUIDE = { focusGuide: '' };
const CLOSED = { display: 'none' } as const;
const GUIDE_STYLE = { minWidth: 1, minHeight: 1 };

interface Props extends FocusGuideProps {
  ref?: Ref<unknown>;
}

/** A part of the page that decides where focus goes when it arrives, and on which sides it may leave. */
export function FocusGuide(props: Props) {
  const { enabled = true, destinations, autoFocus, focusable, style, ref, ...view } = props;
  const { trapFocusUp, trapFocusDown, trapFocusLeft, trapFocusRight, ...viewProps } = view;
  const node = useRef<HTMLElement | null>(null);
  const later = useRef<Destinations>(undefined);

  const register = useCallback(
    (to: Destinations) => {
      if (!node.current) return;
      const traps = new Set<Direction>();
      if (trapFocusUp) traps.add('up');
      if (trapFocusDown) traps.add('down');
      if (trapFocusLeft) traps.add('left');
      if (trapFocusRight) traps.add('right');
      setGuideOptions(node.current, {
        autoFocus: !!autoFocus,
        traps,
        destinations: elementsOf(to),
        focusable: focusable !== false,
      });
    },
    [trapFocusUp, trapFocusDown, trapFocusLeft, trapFocusRight, autoFocus, focusable],
  );
  useLayoutEffect(() => register(destinations ?? later.current), [register, destinations]);
  useEffect(() => {
    if (device.isTV) startFocusEngine();
  }, []);
  useEffect(() => {
    if (device.isTV && focusable !== undefined) settleSoon();
  }, [focusable]);

  const setNode = useCallback(
    (element: HTMLElement | null) => {
      node.current = element;
      if (element) {
        Object.assign(element, {
          requestTVFocus: () => focusElement(element),
          setDestinations: (to: Destinations) => {
            later.current = to;
            register(to);
          },
        });
      }
      passRef(ref, element);
    },
    [ref, register],
  );
  return (
    <View
      {...viewProps}
      {...({ dataSet: GUIDE } as object)}
      ref={setNode as never}
      style={[GUIDE_STYLE, style, !enabled && CLOSED]}
    />
  );
}
