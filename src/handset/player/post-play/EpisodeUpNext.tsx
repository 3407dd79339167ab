/*
 * Lays two buttons over the end of an episode: one to stay with the credits, one that names the
 * seconds left and starts the next episode. It keeps no count of its own; the parent passes
 * secondsLeft anew and decides what cancelling does.
 */
import { View } from 'react-native';
import { KsContainer, themedStyles, useKsSafeAreaInsets, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { PlayerControlButton, PlayerWidgets } from '../../../player';
import { useLayerStyles } from './layer-styles';

/**
 * Shared by both buttons so that they look alike. It's spread first, so a prop written after it
 * would win.
 */
const BUTTON = {
  variant: 'filled',
  buttonStyle: 'primary',
  typographyToken: 'title.large',
  textSizeToken: 'msm',
  letterSpacing: 0.9,
  overrideOnPress: true,
} as const;

interface Props {
  secondsLeft: number;
  /** The viewer would rather see the credits. */
  onCancel: () => void;
}

/** Announces the next episode while the credits run. */
export function EpisodeUpNext({ secondsLeft, onCancel }: Props) {
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const layers = useLayerStyles();
  const styles = useStyles(insets.right, insets.bottom);
  return (
    <KsContainer backgroundGradient="episodePostPlayGradient" style={layers.layer}>
      <View style={styles.buttons}>
        <PlayerControlButton
          {...BUTTON}
          backgroundColor="whiteAlpha10"
          text={text('player.watchCredits')}
          onPress={onCancel}
        />
        <PlayerWidgets.PlayNextButton
          {...BUTTON}
          text={text('player.nextEpisodeIn', [secondsLeft])}
          style={{ minWidth: scale(selectDeviceType({ Small: 224 }, 234)) }}
        />
      </View>
    </KsContainer>
  );
}

/**
 * The insets are added to the spacing, which keeps the buttons clear of notches and system bars. A
 * spacing the theme lacks counts as 0.
 */
const useStyles = themedStyles(({ spacings }, right: number, bottom: number) => ({
  buttons: {
    position: 'absolute',
    right: right + (spacings.md ?? 0),
    bottom: bottom + (spacings.md ?? 0),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.sm,
  },
}));
