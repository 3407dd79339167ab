import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

interface WithChildren {
  children?: ReactNode;
}

/** A scrolling column of sections. */
export function Page({ children }: WithChildren) {
  return (
    <GestureHandlerRootView style={styles.page}>
      <ScrollView contentContainerStyle={styles.column}>{children}</ScrollView>
    </GestureHandlerRootView>
  );
}

/** A group of samples under a heading. */
export function Section({ title, children }: WithChildren & { title: string }) {
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

/** Samples side by side, in as many lines as they need. */
export function Row({ children }: WithChildren) {
  return <View style={styles.row}>{children}</View>;
}

/** A sample under its name. */
export function Labelled({ label, children }: WithChildren & { label: string }) {
  return (
    <View style={styles.labelled}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { padding: 16, gap: 32 },
  section: { gap: 12 },
  title: { color: 'white', fontSize: 18, fontWeight: 'bold' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  labelled: { gap: 4 },
  label: { color: '#9fb3c8', fontSize: 12 },
});
