import { type Ref, useCallback } from 'react';
import { focusElement } from '../../focus/browser/engine';
import { FocusGuide } from '../../focus/browser/FocusGuide';
import { forgetFocusIn, rememberedIn } from '../../focus/browser/registry';
import { usableIn } from '../../focus/browser/search';
import { useFocusWithin } from '../../focus/use-focus-within';
import { passRef } from '../../host/pass-ref';
import type { NativeViewProps } from '../types';

type Answer = (value: unknown) => void;

type Props = NativeViewProps<'RNCatalogWrapperView'> & { ref?: Ref<unknown> };

/** The browser's "RNCatalogWrapperView": sends focus that arrives to where it was last. */
export function CatalogWrapper({ children, style, enableFocusGuide, onFocusRedirect, ref }: Props) {
  const within = useFocusWithin(() => onFocusRedirect?.({ nativeEvent: {} }));
  const setNode = useCallback(
    (element: HTMLElement | null) => {
      if (element) {
        Object.assign(element, {
          focusLastElement: (done: Answer, fail: Answer) => {
            const last = rememberedIn(element);
            if (last && element.contains(last) && focusElement(last)) done(true);
            else fail('Nothing had the focus');
          },
          getLastFocusedInfo: (done: Answer) => {
            const last = rememberedIn(element);
            done(last ? { index: usableIn(element).indexOf(last) } : null);
          },
          clearLastFocused: () => forgetFocusIn(element),
        });
      }
      passRef(ref, element);
    },
    [ref],
  );
  return (
    <FocusGuide {...within} autoFocus={enableFocusGuide} ref={setNode as never} style={style}>
      {children}
    </FocusGuide>
  );
}
