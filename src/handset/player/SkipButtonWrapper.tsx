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
  const { skipIntroContainerStyle } = useStyles();
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  if (isPlayerControlsInLockState || isAdPlaying) return null;
  return (
    <PlayerWidgets.SkipButton
      getTitle={getSkipName}
      style={skipIntroContainerStyle}
      padding={selectDeviceType({ Small: ['sm', 'md'] }, ['xs', 'md'])}
      textSizeToken="xs"
      typographyToken="title.xSmall"
      textColorToken="highlight4"
    />
  );
}

const useStyles = themedStyles(({ colors, scale }) => ({
  skipIntroContainerStyle: { alignSelf: 'flex-end', borderRadius: scale(45), backgroundColor: colors.primary },
}));
