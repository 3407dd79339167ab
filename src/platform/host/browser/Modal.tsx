import { useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as Dialog } from 'react-native-web';
import { BackHandler, goBack } from './BackHandler';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  /** Answers false when Back isn't meant for the dialog any more. */
  onRequestClose?: () => unknown;
}

/** While a dialog is open, Back belongs to it, as on a device: the page below stays. */
export function Modal(props: Props) {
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
  return <Dialog {...props} onRequestClose={goBack} />;
}
