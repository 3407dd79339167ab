import type { ReactNode } from 'react';
import { Modal, type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whileHidden } from '../../platform/out-of-reach';

const ANY_ORIENTATION: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

interface Props {
  isVisible: boolean;
  /** What it is for. */
  accessibilityLabel?: string;
  /** The system's back action. */
  onRequestClose: () => void;
  transparent?: boolean;
  modalStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A window over the player. While it fades out it takes no more taps. */
export const ModalOverlay = ({
  isVisible,
  accessibilityLabel,
  onRequestClose,
  transparent = true,
  modalStyle,
  children,
}: Props) => (
  <Modal
    visible={isVisible}
    transparent={transparent}
    animationType="fade"
    aria-label={accessibilityLabel}
    supportedOrientations={ANY_ORIENTATION}
    onRequestClose={onRequestClose}
  >
    <View {...whileHidden(!isVisible)} style={[styles.content, modalStyle]}>
      {children}
    </View>
  </Modal>
);

const styles = StyleSheet.create({ content: { flex: 1 } });
