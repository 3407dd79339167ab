import { Modal, StyleSheet, View } from 'react-native';
import { themedStyles } from '../../../components';
import { ConfirmationContent, type ConfirmationProps } from './ConfirmationContent';

interface Props extends ConfirmationProps {
  visible: boolean;
  /** The system's way back. */
  onCancel?: () => void;
}

/** A question in the middle of the screen, for tablets and larger ones. Only an answer closes it. */
export function ConfirmationModal({ visible, onCancel, ...question }: Props) {
  const styles = useStyles();
  return (
    <Modal transparent visible={visible} animationType="fade" aria-label={question.headline} onRequestClose={onCancel}>
      <View style={styles.backdrop} />
      <View style={styles.page}>
        <ConfirmationContent {...question} onCancel={question.onSecondaryButtonPress} />
      </View>
    </Modal>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000000', opacity: 0.5 },
  page: { flex: 1, justifyContent: 'center', padding: spacings.xl },
}));
