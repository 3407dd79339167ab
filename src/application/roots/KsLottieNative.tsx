/*
 * Draws an animation from its JSON text in a square box, which keeps its size but stays empty when
 * the text can't be used.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import type { HostedRoots } from '../../platform/native';
import { VectorAnimation } from '../../platform/vector-animation';

const parse = (source: string): object | null => {
  try {
    const document: unknown = JSON.parse(source);
    // The text "null" parses without an error and `typeof null` is 'object', hence the separate
    // check for a truthy value.
    return document && typeof document === 'object' ? document : null;
  } catch {
    return null; // its place stays empty
  }
};

export function KsLottieNative({ source, size }: HostedRoots['KsLottieNative']) {
  // Parsed again when the text changes, not at every render.
  const document = useMemo(() => parse(source), [source]);
  return (
    <View style={{ width: size, height: size }}>{document && <VectorAnimation source={document} size={size} />}</View>
  );
}
