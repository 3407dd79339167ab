import type { ReactNode } from 'react';
import { Modal, type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const ANY_ORIENTATION: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

interface Props {
  isVisible: boolean;
  /** The system's back action. */
  onRequestClose: () => void;
  transparent?: boolean;
  modalStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A window over the player. */
export const ModalOverlay = ({ isVisible, onRequestClose, transparent = true, modalStyle, children }: Props) => (
  <Modal
    visible={isVisible}
    transparent={transparent}
    animationType="fade"
    supportedOrientations={ANY_ORIENTATION}
    onRequestClose={onRequestClose}
  >
    <View style={[styles.content, modalStyle]}>{children}</View>
  </Modal>
);

const styles = StyleSheet.create({ content: { flex: 1 } });
