import { useEffect, useLayoutEffect, useRef } from 'react';
import type { ModalProps, View } from 'react-native';
import { Modal as Dialog } from 'react-native-web';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import { BackHandler, goBack } from './BackHandler';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  /** Answers false when Back isn't meant for the dialog any more. */
  onRequestClose?: () => unknown;
}

/** While a dialog is open, Back belongs to it, as on a device: the page below stays. */
export function Modal({ children, ...props }: Props) {
  const { visible = true, onRequestClose } = props;
  const requestClose = useRef(onRequestClose);
  useEffect(() => {
    requestClose.current = onRequestClose;
  });
  useEffect(() => {
    if (!visible) return;
    const backPresses = BackHandler.addEventListener('hardwareBackPress', () => requestClose.current?.() !== false);
    return backPresses.remove;
  }, [visible]);
  // While it goes, presses are meant for the page below. Its own box would take them, and covers the whole page.
  const content = useRef<View>(null);
  const isLeaving = !visible || !!props['aria-hidden'];
  useLayoutEffect(() => {
    const element = content.current as unknown as Element | null;
    element?.closest('body > div')?.toggleAttribute('inert', isLeaving);
  }, [isLeaving]);
  return (
    <Dialog {...props} ref={content} onRequestClose={goBack}>
      {/* A list in a dialog scrolls by itself, although the dialog may stand in another list. */}
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </Dialog>
  );
}
