import { useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as Dialog } from 'react-native-web';
import { BackHandler } from './BackHandler';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose?: () => void;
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
    const backPresses = BackHandler.addEventListener('hardwareBackPress', () => {
      requestClose.current?.();
      return true;
    });
    return backPresses.remove;
  }, [visible]);
  return <Dialog {...props} />;
}
