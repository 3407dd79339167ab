import { StyleSheet, View } from 'react-native';
import type { CardTemplateProps } from '../types';

/** The texts that the list's owner draws over the lower end of the picture. */
export function MetadataLayer({ card, layer }: { card: CardTemplateProps; layer: number }) {
  return <View style={[styles.bottom, { zIndex: layer }]}>{drawMetadata(card)}</View>;
}

export const drawMetadata = (card: CardTemplateProps) =>
  card.renderResourceMeta?.(card.cardStyle.cardTemplate ?? '', card);

const styles = StyleSheet.create({
  bottom: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'flex-end' },
});
