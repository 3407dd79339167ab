/*
 * Renders a text and measures its lines in the DOM after each render, layout change and late font
 * load. All three go through `report`, which calls the listener only when the lines differ from
 * the last reported ones.
 */
import { type Ref, useCallback, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, Text, type TextLayoutEvent, type TextProps } from 'react-native';
import { passRef } from '../host/pass-ref';
import { measureLines } from './measure-lines';

/** A text that reports its laid-out lines through `onTextLayout`, after every change of them. */
export function MeasuredText({ onTextLayout, onLayout, ...props }: TextProps & { ref?: Ref<Text> }) {
  const { ref } = props;
  const element = useRef<Element | null>(null);
  const reported = useRef('');
  // Holds the current listener, so that `report` can stay the same function and the font
  // subscription needn't be renewed with each render.
  const latest = useRef(onTextLayout);
  const report = useCallback(() => {
    if (!element.current) return;
    const lines = measureLines(element.current);
    if (!lines.length && element.current.textContent) return; // below another page nothing is laid out
    const now = JSON.stringify(lines);
    if (now === reported.current) return;
    reported.current = now;
    latest.current?.({ nativeEvent: { lines } } as unknown as TextLayoutEvent);
  }, []);

  // Without dependencies on purpose: new content can break differently in a box of the same size,
  // which brings no layout event.
  useLayoutEffect(() => {
    latest.current = onTextLayout;
    report();
  });
  useLayoutEffect(() => {
    // a typeface that arrives late breaks the lines anew
    document.fonts?.addEventListener('loadingdone', report);
    return () => document.fonts?.removeEventListener('loadingdone', report);
  }, [report]);

  const setElement = useCallback(
    (node: Text | null) => {
      element.current = node as unknown as Element | null;
      passRef(ref, node);
    },
    [ref],
  );
  const layout = (event: LayoutChangeEvent) => {
    report();
    onLayout?.(event);
  };
  return <Text {...props} ref={setElement} onLayout={layout} />;
}
