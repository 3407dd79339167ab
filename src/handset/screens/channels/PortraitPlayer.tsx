import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../../store';
import { PlayerTemplate } from '../player/PlayerTemplate';

type Props = Pick<
  ComponentProps<typeof PlayerTemplate>,
  'resource' | 'muteAudioOnStart' | 'playerRef' | 'playbackAction' | 'playbackSource' | 'autoPreview'
>;

/** The player above the guide. Once it's there it changes channels through the player package, never by its properties. */
export const PortraitPlayer = memo(
  function PortraitPlayer(player: Props) {
    const isFullscreen = useAppSelector(({ browse }) => browse.isPlayerFullscreen);
    return (
      <View style={isFullscreen ? styles.fullscreen : styles.inline}>
        {player.resource && <PlayerTemplate {...player} playerType="portrait" allowNavigationGoBack={false} />}
      </View>
    );
  },
  () => true,
);

const styles = StyleSheet.create({
  inline: { width: '100%', aspectRatio: 16 / 9 },
  fullscreen: { ...StyleSheet.absoluteFill, zIndex: 10_000 },
});
