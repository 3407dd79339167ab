import { StyleSheet, View, type ViewProps } from 'react-native';
import { useShell } from '../../modules/tv-shell/state';
import { PlaybackView } from '../PlaybackView';
import { FilmControls } from './FilmControls';

interface Props extends ViewProps {
  playerID: number;
  hidden?: boolean;
}

/** The picture of a film on a television. One that has the whole screen brings its own controls. */
export function InlinePlaybackView({ playerID, hidden = false, style, ...rest }: Props) {
  const isOnScreen = useShell((shell) => shell.playerId === playerID);
  return (
    <View {...rest} style={[style, hidden && styles.hidden]}>
      <PlaybackView playerID={playerID} style={StyleSheet.absoluteFill} />
      {isOnScreen && <FilmControls />}
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
