/*
 * Draws a centred notice, with the name below it if one is given; colours and text are fixed here,
 * so it needs no theme, store or translations around it.
 */
import { StyleSheet, Text, View } from 'react-native';

/** Stands for every route whose screen isn't there yet. */
export function NotAvailableScreen({ name }: { name?: string }) {
  return (
    <View style={styles.page} testID="not-available">
      <Text style={styles.text}>This page isn't available yet.</Text>
      {name ? <Text style={styles.name}>{name}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0b0f1f', padding: 24 },
  text: { color: '#fff', fontSize: 18, textAlign: 'center' },
  name: { color: '#9aa3bd', fontSize: 14, marginTop: 8 },
});
