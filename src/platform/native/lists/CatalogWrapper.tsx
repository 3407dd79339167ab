/*
 * Wraps the children in a focus guide that enableFocusGuide switches, and passes on what
 * useFocusWithin reports as an event without data.
 */
import type { Ref } from 'react';
import { FocusGuide } from '../../focus/browser/FocusGuide';
import { useFocusWithin } from '../../focus/use-focus-within';
import type { NativeViewProps } from '../types';

type Props = NativeViewProps<'RNCatalogWrapperView'> & { ref?: Ref<unknown> };

/** The browser's "RNCatalogWrapperView": sends focus that arrives to where it was last. */
export function CatalogWrapper({ children, style, enableFocusGuide, onFocusRedirect, ref }: Props) {
  const within = useFocusWithin(() => onFocusRedirect?.({ nativeEvent: {} }));
  // What follows the spread wins over props of the same name in it.
  return (
    <FocusGuide {...within} autoFocus={enableFocusGuide} ref={ref} style={style}>
      {children}
    </FocusGuide>
  );
}
