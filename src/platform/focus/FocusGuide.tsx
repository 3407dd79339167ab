import { type Ref, useCallback, useEffect, useRef } from 'react';
import { type FocusGuideMethods, type FocusGuideProps, TVFocusGuideView, type View } from 'react-native';
import { passRef } from '../host/pass-ref';

type Guide = View & FocusGuideMethods;

/**
 * A part of the page that decides where the focus goes when it arrives, and on which sides it may leave. Televisions
 * look at a guide anew only when they're told its destinations: without that it would stay closed after `focusable` has
 * turned true, and lead for ever to views that are gone.
 */
export function FocusGuide({ ref, ...props }: FocusGuideProps & { ref?: Ref<Guide> }) {
  const guide = useRef<Guide>(null);
  const setGuide = useCallback(
    (view: Guide | null) => {
      guide.current = view;
      passRef(ref, view);
    },
    [ref],
  );
  const isOpen = props.focusable !== false;
  const hasDestinations = !!props.destinations;
  useEffect(() => {
    if (isOpen && !hasDestinations) guide.current?.setDestinations([]);
  }, [isOpen, hasDestinations]);
  return <TVFocusGuideView {...props} ref={setGuide} />;
}
