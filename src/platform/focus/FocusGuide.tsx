import { type Ref, useCallback, useEffect, useRef } from 'react';
import { type FocusGuideMethods, type FocusGuideProps, TVFocusGuideView, type View } from 'react-native';
import { passRef } from '../host/pass-ref';
import { runBeforeNextMove } from './use-remote-events';

type Guide = View & FocusGuideMethods;

/**
 * A part of the page that decides where the focus goes when it arrives, and on which sides it may leave. Televisions
 * look at a guide anew only when they're told its destinations: without that it would stay closed after `focusable` has
 * turned true, and lead for ever to views that are gone.
 */
export function FocusGuide({ ref, onFocus, onBlur, ...props }: FocusGuideProps & { ref?: Ref<Guide> }) {
  const guide = useRef<Guide>(null);
  /** What has the focus here. It may be gone without a word. */
  const focused = useRef<{ isConnected: boolean }>(null);
  const cancelRequest = useRef<() => void>(undefined);
  useEffect(() => () => cancelRequest.current?.(), []);
  const setGuide = useCallback(
    (view: Guide | null) => {
      guide.current = view;
      if (view) {
        const { requestTVFocus } = view;
        // An Apple television would send a focus that is here already back to where it came from. It may have just come:
        // then that is heard first. The viewer may have gone elsewhere meanwhile, to the menu for example.
        view.requestTVFocus = () => {
          cancelRequest.current?.();
          cancelRequest.current = runBeforeNextMove(() => {
            if (!focused.current?.isConnected) requestTVFocus();
          });
        };
      }
      passRef(ref, view);
    },
    [ref],
  );
  const isOpen = props.focusable !== false;
  const hasDestinations = !!props.destinations;
  useEffect(() => {
    if (isOpen && !hasDestinations) guide.current?.setDestinations([]);
  }, [isOpen, hasDestinations]);
  return (
    <TVFocusGuideView
      {...props}
      ref={setGuide}
      onFocus={(event) => {
        focused.current = event.target as unknown as { isConnected: boolean };
        onFocus?.(event);
      }}
      onBlur={(event) => {
        focused.current = null;
        onBlur?.(event);
      }}
    />
  );
}
