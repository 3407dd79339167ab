import { useEffect } from 'react';
import { View } from 'react-native';
import { KsButton, KsList, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { getRailSides, PLAYER_SIDE, type SuggestedNextProps } from '../../player';

/** What to watch next: below the end of the film, and in its place afterwards. */
export function SuggestedNext({
  visible,
  recommendations,
  setShowSuggestedNext,
  onPressReplay,
  onPressResource,
  didFinishPlayback,
  exitPlayer,
}: SuggestedNextProps) {
  const text = useText();
  const styles = useStyles();
  const { scale } = useTheme();
  useEffect(() => {
    // Once the film is over there's nothing to go back to.
    if (!visible && didFinishPlayback) exitPlayer();
    else setShowSuggestedNext(visible);
  }, [visible, didFinishPlayback, exitPlayer, setShowSuggestedNext]);
  if (!visible || !recommendations) return null;

  const play = ({ id }: { id?: string }) => {
    const picked = recommendations.resources.find((resource) => resource.id === id);
    if (picked) onPressResource(picked);
  };
  return (
    <View style={[styles.page, !didFinishPlayback && styles.band]}>
      <Text typographyToken="headline.large" textColorToken="onPrimary" style={styles.title}>
        {text('suggestedNext.title')}
      </Text>
      <KsList
        data={recommendations}
        hideSectionHeader
        enableFocusOnFirstItem
        containerIndex={0}
        listHorizontalPaddingOffset={getRailSides(scale)}
        onPressResource={play}
      />
      {didFinishPlayback && (
        <View style={styles.buttons}>
          <KsButton
            styleKey="primary"
            text={text('common.startOverBtn')}
            padding={['sm', 'xl']}
            onPress={onPressReplay}
          />
          <KsButton styleKey="secondary" text={text('player.close')} padding={['sm', 'xl']} onPress={exitPlayer} />
        </View>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ spacings, scale }) => ({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: spacings.lg,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  band: { justifyContent: 'flex-end', paddingBottom: scale(64) },
  title: { paddingHorizontal: scale(PLAYER_SIDE) },
  buttons: { flexDirection: 'row', gap: spacings.lg, paddingTop: spacings.lg, paddingHorizontal: scale(PLAYER_SIDE) },
}));
