import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { useIsWide, useResourceEntitled } from '../../application';
import { KsButton, KsIcon, themedStyles, useTheme } from '../../components';
import { usePlaybackButtons } from '../../details';
import { useText } from '../../localization';
import { type ContainerIdName, navigationSDK } from '../../navigation';
import { isLiveContentType, isSeries } from '../../utils';
import { getPlayButtonText } from './play-button';

interface Props {
  resource: ResourceRecord;
  /** What is played, and from where: for a series one of its episodes. */
  playable?: ResourceRecord;
  container?: ContainerIdName;
}

/** Plays the title, or leads to the pass that it needs. */
export function PlayButtons({ resource, playable = resource, container }: Props) {
  const text = useText();
  const { scale } = useTheme();
  const styles = useStyles();
  const isWide = useIsWide();
  const { isEntitled } = useResourceEntitled(resource);
  const { progressOffset } = playable;
  const { onPressPlay, onPlayFromStart } = usePlaybackButtons(playable, container, progressOffset);

  if (!isEntitled) {
    return (
      <View style={styles.buttons}>
        <KsButton
          styleKey="primaryGradient"
          text={text('event.wexa.getYourPass')}
          onPress={() => navigationSDK.navigate('EventAccess', { resource })}
        />
      </View>
    );
  }
  const label = getPlayButtonText(resource, playable);
  const canStartOver = !!label && !!progressOffset && !isLiveContentType(playable) && !isSeries(playable);
  return (
    <View style={styles.buttons}>
      <KsButton
        styleKey="primary"
        text={label ? text(label.path, label.values) : text('uiLibrary.comingSoon')}
        textTransformStyle="uppercase"
        icon={label && <KsIcon iconName="play" size={scale(18)} />}
        disabled={!label}
        justifyContent="center"
        onPress={onPressPlay}
      />
      {canStartOver && (
        <KsButton
          styleKey="secondary"
          padding={isWide ? ['xxs', 'sm'] : undefined}
          text={text('details.playAgain')}
          icon={<KsIcon iconName="ic_play_again" size={scale(18)} />}
          justifyContent="center"
          onPress={onPlayFromStart}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => ({
  buttons: {
    flexDirection: selectDeviceType<'column' | 'row'>({ Small: 'column' }, 'row'),
    gap: spacings.xs,
  },
}));
