import { StyleSheet } from 'react-native';
import type { NativePlayer } from '../../platform/player';
import { PlaybackView } from './views';

const NO_PLAYER = -1;

interface Props {
  player?: NativePlayer;
  hidden?: boolean;
}

/** The picture of one player, or the place where it will be. */
export const PlayerView = ({ player, hidden = false }: Props) =>
  PlaybackView && (
    <PlaybackView
      playerID={player?.getNativeID() ?? NO_PLAYER}
      hidden={hidden}
      style={[styles.view, hidden && styles.hidden]}
    />
  );

const styles = StyleSheet.create({
  view: { width: '100%', height: '100%', zIndex: 100, flexGrow: 2 },
  hidden: { display: 'none' },
});
