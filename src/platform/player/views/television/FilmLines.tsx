/*
 * Puts the rating and the first line side by side and every further line below them. The transport
 * bar and the information panel both show it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useShell } from '../../modules/tv-shell/state';

/**
 * A literal in the selector would be a new array at every call; this one stays the same.
 */
const NO_LINES: string[] = [];

/** What the viewer wants to know besides the title: for whom it is, which episode, when it's on. */
export function FilmLines() {
  const rating = useShell((shell) => shell.metadata.rating);
  // Of ['a', 'b', 'c'], 'a' stands beside the rating, and 'b' and 'c' get rows of their own.
  const [first, ...others] = useShell((shell) => shell.metadata.lines ?? NO_LINES);
  if (!rating && !first) return null;
  return (
    <View style={styles.lines}>
      <View style={styles.row}>
        {rating ? <Text style={[styles.text, styles.rating]}>{rating}</Text> : null}
        <Text style={[styles.text, styles.line]} numberOfLines={1}>
          {first}
        </Text>
      </View>
      {others.map((line) => (
        <Text key={line} style={styles.text} numberOfLines={1}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { color: '#fff', fontFamily: 'system-ui, sans-serif', fontSize: 28, lineHeight: 36 },
  line: { flexShrink: 1 },
  rating: { paddingHorizontal: 12, borderRadius: 6, backgroundColor: 'rgba(255, 255, 255, 0.2)', fontSize: 24 },
});
