import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { AlertButton, AlertOptions } from 'react-native';
import { StyleSheet, Text, View } from 'react-native-web';
import { device } from '../../device';
import { Modal } from './Modal';
import { Pressable } from './pressables';

interface Props {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options?: AlertOptions;
  onClosed(): void;
}

function AlertDialog({ title, message, buttons, options, onClosed }: Props) {
  const [open, setOpen] = useState(true);
  const close = (button?: AlertButton) => {
    setOpen(false);
    if (button) button.onPress?.();
    else options?.onDismiss?.();
  };
  const cancel = buttons.find(({ style }) => style === 'cancel');
  return (
    <Modal
      transparent
      visible={open}
      aria-label={title}
      onDismiss={onClosed}
      onRequestClose={() => (cancel || options?.cancelable) && close(cancel)}
    >
      <View style={styles.shade}>
        <View role="alertdialog" aria-label={title} style={[styles.box, device.isTV && styles.farAway]}>
          <Text style={styles.title}>{title}</Text>
          {message ? <Text style={styles.message}>{message}</Text> : null}
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Pressable
                key={button.text ?? index}
                role="button"
                onPress={() => close(button)}
                style={({ focused }: { focused?: boolean }) => [styles.button, focused && styles.focused]}
              >
                <Text style={[styles.label, button.style === 'destructive' && styles.destructive]}>
                  {button.text ?? 'OK'}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: { width: '100%', maxWidth: 420, padding: 24, gap: 12, borderRadius: 12, backgroundColor: '#2b2b2e' },
  farAway: { transform: [{ scale: 1.75 }] },
  title: { color: '#fff', fontFamily: 'system-ui, sans-serif', fontSize: 20, fontWeight: '600' },
  message: { color: '#d8d8dc', fontFamily: 'system-ui, sans-serif', fontSize: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  button: { paddingHorizontal: 16, paddingVertical: 10, borderRadius: 8, borderWidth: 2, borderColor: 'transparent' },
  focused: { borderColor: '#fff' },
  label: { color: '#8ab4ff', fontFamily: 'system-ui, sans-serif', fontSize: 16, fontWeight: '600' },
  destructive: { color: '#ff8a80' },
});

/** The system's alert, drawn by the page. */
export const Alert = {
  alert: (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => {
    const place = document.body.appendChild(document.createElement('div'));
    const root = createRoot(place);
    const onClosed = () => {
      // React is still drawing the end of the dialog
      setTimeout(() => {
        root.unmount();
        place.remove();
      }, 0);
    };
    const shown = buttons?.length ? buttons : [{ text: 'OK' }];
    root.render(<AlertDialog title={title} message={message} buttons={shown} options={options} onClosed={onClosed} />);
  },
};
