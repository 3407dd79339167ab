import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../store';
import { PlayerTemplate } from '../player/PlayerTemplate';

type Props = Pick<
  ComponentProps<typeof PlayerTemplate>,
  'resource' | 'muteAudioOnStart' | 'playerRef' | 'playbackAction' | 'playbackSource' | 'autoPreview'
>;

/** On a screen that lies on its side, half of it is left for the guide, and in a low window what that can't do without. */
export const INLINE_PLAYER = {
  width: '100%',
  aspectRatio: 16 / 9,
  maxHeight: '50%',
  flexShrink: 1,
  alignSelf: 'center',
} as const;

/** The player above the guide. Once it plays it changes channels through the player package, never by its properties. */
export const PortraitPlayer = memo(
  function PortraitPlayer(player: Props) {
    const isFullscreen = useAppSelector(({ browse }) => browse.isPlayerFullscreen);
    return (
      <View style={isFullscreen ? styles.fullscreen : styles.inline}>
        {player.resource && (
          <PlayerTemplate key={player.resource.id} {...player} playerType="portrait" allowNavigationGoBack={false} />
        )}
      </View>
    );
  },
  // Before that, while it asks for leave to use mobile data, nobody else tells it of another channel.
  (shown, { resource, playerRef }) => !!playerRef?.current || shown.resource?.id === resource?.id,
);

const styles = StyleSheet.create({
  inline: INLINE_PLAYER,
  fullscreen: { ...StyleSheet.absoluteFill, zIndex: 10_000 },
});
