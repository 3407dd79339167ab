import { type ComponentProps, memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { useAppSelector } from '../../store';
import { useDimensionsStore } from '../../utils';
import { PlayerTemplate } from '../player/PlayerTemplate';

type Props = Pick<
  ComponentProps<typeof PlayerTemplate>,
  'resource' | 'muteAudioOnStart' | 'playerRef' | 'playbackAction' | 'playbackSource' | 'autoPreview'
>;

/**
 * On a screen that lies on its side, half of it is left for the guide, in a browser's window a little more, and in a low
 * one what the guide can't do without.
 */
export function useInlinePlayer(): ViewStyle {
  const fillsWindow = useDimensionsStore(() => device.fillsWindow);
  return {
    width: '100%',
    aspectRatio: 16 / 9,
    maxHeight: fillsWindow ? '40%' : '50%',
    flexShrink: 1,
    alignSelf: 'center',
  };
}

/** The player above the guide. Once it plays it changes channels through the player package, never by its properties. */
export const PortraitPlayer = memo(
  function PortraitPlayer(player: Props) {
    const isFullscreen = useAppSelector(({ browse }) => browse.isPlayerFullscreen);
    const inline = useInlinePlayer();
    return (
      <View style={isFullscreen ? styles.fullscreen : inline}>
        {player.resource && (
          <PlayerTemplate key={player.resource.id} {...player} playerType="portrait" allowNavigationGoBack={false} />
        )}
      </View>
    );
  },
  // Before that, while it asks for leave to use mobile data, nobody else tells it of another channel.
  (shown, { resource, playerRef }) => !!playerRef?.current || shown.resource?.id === resource?.id,
);

const styles = StyleSheet.create({ fullscreen: { ...StyleSheet.absoluteFill, zIndex: 10_000 } });
