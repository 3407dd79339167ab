import { View } from 'react-native';
import { themedStyles, useTheme } from '../../components';
import { getText } from '../../localization';
import { PlayerWidgets, useAdsStore } from '../../player';
import { PlayerMarkerType } from '../../types';

const TITLES = {
  [PlayerMarkerType.SkipIntro]: 'player.skip_intro',
  [PlayerMarkerType.SkipRecap]: 'player.skip_recap',
  [PlayerMarkerType.SkipCredit]: 'player.skip_credits',
  [PlayerMarkerType.SkipSong]: 'player.skip_song',
} as const;

export const getSkipName = (marker?: { type?: string }): string =>
  getText(TITLES[marker?.type as keyof typeof TITLES] ?? 'player.skip');

/** Jumps past an intro or the like while there's one to jump past. */
export function SkipButtonWrapper({ isPlayerControlsInLockState }: { isPlayerControlsInLockState: boolean }) {
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  if (isPlayerControlsInLockState || isAdPlaying) return null;
  return (
    <View style={styles.place}>
      <PlayerWidgets.SkipButton
        getTitle={getSkipName}
        style={styles.button}
        padding={selectDeviceType({ Small: ['sm', 'md'] }, ['xs', 'md'])}
        textSizeToken="xs"
        typographyToken="title.xSmall"
        textColorToken="highlight4"
      />
    </View>
  );
}

const useStyles = themedStyles(({ colors, scale }) => ({
  // around the button: a place in its own style would leave it a touch area as wide as the picture
  place: { alignSelf: 'flex-end' },
  button: { borderRadius: scale(45), backgroundColor: colors.primary },
}));
