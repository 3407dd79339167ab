import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, View } from 'react-native-web';
import { Pressable } from '../../../host/browser/pressables';
import type { NativeViewProps } from '../../../native/types';
import { systemText } from '../../../system-texts';
import { ownFocusLook } from '../../own-focus-look';
import { FocusGuide } from '../FocusGuide';
import { useTVEventHandler } from '../remote-events';

const LETTERS = [[...'abcdefghijklm'], [...'nopqrstuvwxyz']];
const DIGITS = [...'1234567890'];

/** The browser's "KsKeyboardView": the television's lines of keys, over the content that follows the text. */
export function KeyboardView({
  children,
  style,
  placeholder,
  onTextChange,
  onBackPress,
}: NativeViewProps<'KsKeyboardView'>) {
  const [text, setText] = useState('');
  const root = useRef<HTMLElement>(null);
  const change = (next: string) => {
    setText(next);
    onTextChange?.({ nativeEvent: { text: next } });
  };
  useTVEventHandler(({ eventType }) => {
    const isHere = root.current?.contains(document.activeElement);
    if (eventType === 'menu' && isHere) onBackPress?.({ nativeEvent: { backPress: true } });
  });
  const key = (label: string, next: (before: string) => string, isWide = false) => (
    <Pressable
      {...ownFocusLook}
      key={label}
      aria-label={label}
      hasTVPreferredFocus={label === 'a'}
      onPress={() => change(next(text))}
      style={({ focused }: { focused?: boolean }) => [styles.key, isWide && styles.wide, focused && styles.focusedKey]}
    >
      {({ focused }: { focused?: boolean }) => (
        <Text style={[styles.label, focused && styles.focusedLabel]}>{label}</Text>
      )}
    </Pressable>
  );
  const type = (letter: string) => key(letter, (before) => before + letter);
  return (
    <View
      ref={root as never}
      style={[styles.root, style]}
      // Whoever hears of the key from here goes back: nobody else should, too.
      {...({
        onKeyUp: (event: KeyboardEvent) => event.key === 'Escape' && onBackPress && event.preventDefault(),
      } as object)}
    >
      <Text style={[styles.text, !text && styles.placeholder]}>{text || placeholder}</Text>
      <FocusGuide autoFocus>
        {LETTERS.map((line) => (
          <View key={line[0]} style={styles.line}>
            {line.map(type)}
          </View>
        ))}
        <View style={styles.line}>
          {DIGITS.map(type)}
          {key(systemText('space'), (before) => `${before} `, true)}
          {key(systemText('delete'), (before) => before.slice(0, -1), true)}
          {key(systemText('clear'), () => '', true)}
        </View>
      </FocusGuide>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  text: {
    color: '#fff',
    fontFamily: 'system-ui, sans-serif',
    fontSize: 40,
    textAlign: 'center',
    paddingTop: 48,
    paddingBottom: 24,
  },
  placeholder: { opacity: 0.5 },
  line: { flexDirection: 'row', justifyContent: 'center', gap: 4, paddingVertical: 4 },
  key: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  wide: { width: 'auto', paddingHorizontal: 16 },
  focusedKey: { backgroundColor: '#fff', transform: [{ scale: 1.15 }] },
  label: { color: '#fff', fontFamily: 'system-ui, sans-serif', fontSize: 28 },
  focusedLabel: { color: '#000' },
});
