/*
 * Builds an episode's card from the shared resource card, an overlay on its picture and a footer
 * below, all fed from the same props. The press handler is given the whole card, so the list
 * learns which episode was chosen.
 */
import { View } from 'react-native';
import { KsResourceCard, type KsResourceCardProps, themedStyles } from '../../../components';
import { PlayerEpisodeResourceCardOverlay } from './PlayerEpisodeResourceCardOverlay';
import { PlayerEpisodeResourceFooter } from './PlayerEpisodeResourceFooter';

/** One episode of the player's list. */
export function PlayerEpisodeResourceCard(card: KsResourceCardProps) {
  const styles = useStyles();
  return (
    <View style={{ width: card.resourceWidth }}>
      <View style={styles.picture}>
        {/* Its own overlay would tell the length once more. */}
        <KsResourceCard {...card} runtime={undefined} onPress={() => card.onPress?.(card)} />
        <PlayerEpisodeResourceCardOverlay resource={card} runtime={card.runtime} progressOffset={card.progressOffset} />
      </View>
      <PlayerEpisodeResourceFooter resource={card} width={card.resourceWidth} />
    </View>
  );
}

/**
 * The clipping makes the overlay follow the rounded corners of the picture, too.
 */
const useStyles = themedStyles(({ radius }) => ({ picture: { borderRadius: radius.sm, overflow: 'hidden' } }));
