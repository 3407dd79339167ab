/*
 * Draws an icon that opens the list of displays when pressed, and draws nothing where canCast()
 * says no.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from '../../vector';
import { canCast, castModule } from '../cast/sender';

interface RouteButtonProps {
  tintColor?: string;
  accessibilityLabel?: string;
  /**
   * The icon takes the full width and height of the button, so its size has to come from here.
   */
  style?: StyleProp<ViewStyle>;
}

const chooseDisplay = () => {
  // The viewer may close the list, and without displays there's none.
  castModule()
    .showCastDevicePicker()
    .catch(() => {});
};

/** Lists the displays that can show the film. */
export function RouteButton({ tintColor = 'white', accessibilityLabel, style }: RouteButtonProps) {
  // Asked at each render and not watched: a later change shows with the next render.
  if (!canCast()) return null;
  return (
    <Pressable role="button" accessibilityLabel={accessibilityLabel} style={style} onPress={chooseDisplay}>
      <Svg viewBox="0 0 24 24" width="100%" height="100%" fill={tintColor}>
        <Path d="M21 3H3a2 2 0 0 0-2 2v3h2V5h18v14h-7v2h7a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2zM1 18v3h3a3 3 0 0 0-3-3zm0-4v2a5 5 0 0 1 5 5h2a7 7 0 0 0-7-7zm0-4v2a9 9 0 0 1 9 9h2A11 11 0 0 0 1 10z" />
      </Svg>
    </Pressable>
  );
}
