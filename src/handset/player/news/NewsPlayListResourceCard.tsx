/*
 * Lays out one pressable row of a news playlist and marks the clip that is playing. The whole row
 * takes the press and hands the card's own props to onPress, while the picture inside it has touch
 * switched off. The overlay over the picture compares its id with the resource in the player
 * store; on a match it darkens the picture and runs the bars animation, and the runtime tag shows
 * either way.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { KsResourceCard, type KsResourceCardProps, Text, themedStyles, useTheme } from '../../../components';
import { VectorAnimation } from '../../../platform/vector-animation';
import { usePlayerStore } from '../../../player';
import { RuntimeTag } from '../RuntimeTag';
import { nowPlayingAnimation } from './now-playing-animation';
import { useClipWidth } from './use-clip-width';

/**
 * The row around the picture takes the press, so the card in it is told not to.
 */
const CARD_STYLE = { cardTemplate: 'baseCardTemplate', enableTouch: false };
/**
 * Passed to RuntimeTag next to runtimeTag below; this card doesn't choose between the two looks.
 */
const tabletRuntimeTag = {
  position: 'absolute',
  xPosition: 'right',
  yPosition: 'bottom',
  margin: ['xxs'],
  padding: ['xxxs', 'xxs'],
  radius: ['rad4'],
  textColor: 'text1',
  backgroundColor: 'background2',
  textSize: 'text12',
  typography: 'label.small',
} as const;
const runtimeTag = { styleKey: 'runtimeTag' };

/** A clip of the playlist: its picture, and its title beside that. */
export function NewsPlayListResourceCard(card: KsResourceCardProps) {
  // One width goes to both the rounded frame and the card inside it, so the picture fills its
  // frame exactly.
  const width = useClipWidth();
  const styles = useStyles();
  // A card without getTitle gets an empty title, both as label and as text.
  const title = card.getTitle?.() ?? '';
  return (
    <TouchableOpacity role="button" aria-label={title} style={styles.row} onPress={() => card.onPress?.(card)}>
      <View style={[styles.picture, { width }]}>
        <KsResourceCard
          {...card}
          // The list's look is that of a card without a row around it.
          cardStyle={CARD_STYLE}
          CardComponent={undefined}
          preComputedStyle={undefined}
          resourceWidth={width}
        />
        <NewsPlayListResourceCardOverlay id={card.id} runtime={card.runtime} />
      </View>
      <Text typographyToken="title.xLarge" textColorToken="highlight4" numberOfLines={4} style={styles.title}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

function NewsPlayListResourceCardOverlay({ id, runtime }: Pick<KsResourceCardProps, 'id' | 'runtime'>) {
  const { iconSizes } = useTheme();
  const styles = useStyles();
  // Selects a boolean rather than the resource itself. With no resource loaded it is false for a
  // card that has an id.
  const isPlaying = usePlayerStore((state) => state.resource?.id === id);
  return (
    <View style={[styles.overlay, isPlaying && styles.playing]}>
      {isPlaying && <VectorAnimation source={nowPlayingAnimation} size={iconSizes.sm ?? 0} />}
      <RuntimeTag runtime={runtime} tabletLook={tabletRuntimeTag} look={runtimeTag} />
    </View>
  );
}

/**
 * The picture's hidden overflow also cuts the overlay to the rounded corners. The title's flex
 * gives it the width the picture leaves, so long titles wrap there.
 */
const useStyles = themedStyles(({ colors, radius, spacings }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.xs },
  picture: { borderRadius: radius.sm, overflow: 'hidden' },
  title: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  playing: { backgroundColor: colors.blackAlpha60 },
}));
