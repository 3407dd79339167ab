/*
 * Covers the ended picture with an opaque layer that offers two ways on: back, or a large button
 * that plays the same record again. It keeps no state; the restart itself is left to the player's
 * RestartButton, and the parent decides when this layer is due.
 */
import { View } from 'react-native';
import { themedStyles, useIcons, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { PlayerWidgets, RestartMethod } from '../../../player';
import { LayerBackButton } from '../../../screens';
import { useLayerStyles } from './layer-styles';

/** In place of what has ended and has nothing to follow. */
export function VODPlaybackEnd({ onBackPress }: { onBackPress?: () => void }) {
  const text = useText();
  const icons = useIcons();
  const { scale, selectDeviceType } = useTheme();
  const layers = useLayerStyles();
  const styles = useStyles();
  return (
    <View style={[layers.layer, layers.opaque]}>
      <LayerBackButton onPress={onBackPress} />
      <View style={styles.middle}>
        <PlayerWidgets.RestartButton
          defaultIcon={icons.replay}
          buttonStyle="playerControlIconButton"
          iconSize={scale(selectDeviceType({ Medium: 72, Large: 72 }, 56))}
          width={scale(selectDeviceType({ Small: 96 }, 120))}
          restartMethod={RestartMethod.RESTART}
          overrideOnPress
          accessibilityLabel={text('player.restart')}
        />
      </View>
    </View>
  );
}

/**
 * A percentage in marginTop is taken of the parent's width, not its height: in a parent 900 wide,
 * 15% makes 135.
 */
const useStyles = themedStyles(({ selectDeviceType }) => ({
  middle: { alignItems: 'center', marginTop: selectDeviceType({ Small: '15%' } as const, '20%') },
}));
