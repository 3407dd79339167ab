/*
 * Draws a strip along the top of the player with a title, a hint and the lock button beside them.
 * The hint's text serves as the button's accessibility label, too, so both change together. No
 * state is kept here and no lock is checked: whoever renders the component decides when it's
 * there.
 */
import { StyleSheet, View } from 'react-native';
import { Text, themedStyles, useIcons, useTheme } from '../../components';
import { useText } from '../../localization';
import { PlayerWidgets } from '../../player';

/** Stands in place of all other controls while they're locked. */
export function PlayerUnlockComponent() {
  const text = useText();
  const icons = useIcons();
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.layer}>
      <View>
        <Text typographyToken="title.small" textSizeToken="sm" textColorToken="highlight4" numberOfLines={2}>
          {text('player.screenLocked')}
        </Text>
        <Text
          typographyToken="title.xLarge"
          textSizeToken="xs"
          textColorToken="text5"
          textAlign="right"
          numberOfLines={2}
        >
          {text('player.tapToUnlock')}
        </Text>
      </View>
      <PlayerWidgets.PlayerLockButton
        defaultIcon={icons.ic_unlock_player}
        buttonStyle="playerControlIconButton"
        backgroundColor="highlight4"
        radiusToken={['full']}
        iconSize={selectDeviceType({ Small: undefined }, 'xs')}
        padding={['xxs', 'xxs', 'xxs', 'xxs']}
        accessibilityLabel={text('player.tapToUnlock')}
      />
    </View>
  );
}

/**
 * Setting `bottom` to undefined after the spread leaves the layer tied to the top, left and right
 * edges, so it's only as high as its content. The spread has to come first, or its own `bottom` of
 * 0 would win and stretch the layer over the whole picture.
 */
const useStyles = themedStyles(({ spacings }) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    bottom: undefined,
    zIndex: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacings.xs,
    paddingTop: spacings.xxs,
    paddingRight: spacings.lg,
  },
}));
