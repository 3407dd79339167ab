import { useEffect } from 'react';
import { View } from 'react-native';
import { KsButton, KsResourceImage, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import type { UpNextProps } from '../../player';
import { isNewClip } from '../../utils';

const IMAGE_WIDTH = 480;

/** The next episode or clip, which starts by itself when its seconds have run out. */
export function UpNext({
  upNextItem,
  countdown,
  onPressResource,
  onPressWatchCredits,
  setShowUpNext,
  visible,
  didFinishPlayback,
  exitPlayer,
  container,
}: UpNextProps) {
  const text = useText();
  const styles = useStyles();
  const { scale } = useTheme();
  useEffect(() => {
    // Once the episode is over there's nothing to go back to.
    if (!visible && didFinishPlayback) exitPlayer();
    else setShowUpNext(visible);
  }, [visible, didFinishPlayback, exitPlayer, setShowUpNext]);
  if (!visible) return null;

  const { seasonNumber, episodeNumber } = upNextItem.seriesInfo ?? {};
  const labels = isNewClip(upNextItem)
    ? {
        heading: `${text('uiLibrary.upNextInFormatted')} ${countdown}`,
        play: text('uiLibrary.playNow').toUpperCase(),
        stay: text('common.cancel').toUpperCase(),
      }
    : {
        heading: text('upNext.upNextTitle', [seasonNumber ?? '', episodeNumber ?? '']),
        play: text('upNext.wexa.playingNextTitle', [countdown]),
        stay: text('upNext.wexa.watchCreditsTitle'),
      };
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        <KsResourceImage
          id={upNextItem.id}
          resource={upNextItem}
          imageAspectRatio="16x9"
          resourceWidth={scale(IMAGE_WIDTH)}
        />
        <Text typographyToken="body.medium" textColorToken="onPrimary">
          {labels.heading}
        </Text>
        <Text typographyToken="title.large" textColorToken="onPrimary" numberOfLines={1}>
          {upNextItem.getTitle()}
        </Text>
        <KsButton
          styleKey="primary"
          hasTVPreferredFocus
          text={labels.play}
          padding={['sm', 'xl']}
          onPress={() => onPressResource(upNextItem, container)}
        />
        <KsButton
          styleKey="secondary"
          text={didFinishPlayback ? text('player.close') : labels.stay}
          padding={['sm', 'xl']}
          onPress={didFinishPlayback ? exitPlayer : onPressWatchCredits}
        />
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ spacings, scale }) => ({
  page: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end', padding: scale(64) },
  box: {
    width: scale(IMAGE_WIDTH + 64),
    gap: spacings.sm,
    padding: scale(32),
    borderRadius: scale(16),
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
}));
