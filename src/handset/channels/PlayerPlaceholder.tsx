import { View } from 'react-native';
import { BackgroundPicture } from '../../application';
import { KsSvg, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { usePlayerStore } from '../../player';
import { useInlinePlayer } from './PortraitPlayer';

const LOGO_WIDTH = 141;
const LOGO_HEIGHT = 48;

/** Keeps the player's place, and says so when the picture is on another display. */
export function PlayerPlaceholder() {
  const text = useText();
  const styles = useStyles();
  const { scale, selectDeviceType } = useTheme();
  const isCasting = usePlayerStore((state) => state.isCastSessionActive && !!state.hasOngoingCastPlayback);
  const size = (points: number) => selectDeviceType({ Medium: points, Large: points }, scale(points));
  return (
    <View style={[useInlinePlayer(), styles.box]}>
      {isCasting && (
        <>
          <BackgroundPicture />
          {/* a drawing alone would lie below the background */}
          <View>
            <KsSvg svgName="logo" width={size(LOGO_WIDTH)} height={size(LOGO_HEIGHT)} />
          </View>
          <Text typographyToken="body.xLarge" textColorToken="text1" textAlign="center">
            {text('epg.connectedToChromecast')}
          </Text>
        </>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacings }) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.xs,
    overflow: 'hidden',
    backgroundColor: colors.background2 ?? colors.background,
  },
}));
