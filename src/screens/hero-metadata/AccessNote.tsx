/*
 * Draws a tick and a translated note side by side in the same colour token. The caller picks the
 * note's typography, which differs between the card and the tablet hero, while the tick keeps its
 * own size, scaled by the theme.
 */
import { View } from 'react-native';
import { KsIcon, Text, type TypographyToken, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';

const TICK_SIZE = 20;

/** Says that the viewer has the pass of a competition. */
export function AccessNote({ typographyToken }: { typographyToken: TypographyToken }) {
  const text = useText();
  const { scale } = useTheme();
  return (
    <View style={useStyles().note}>
      <KsIcon iconName="selected_tickmark" size={scale(TICK_SIZE)} color="yellowVar2" />
      <Text typographyToken={typographyToken} textColorToken="yellowVar2">
        {text('event.wexa.gotAccess')}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ scale }) => ({
  note: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scale(10) },
}));
