/*
 * Shows a badge, the count within the ad break and, if the advertisement names an address, a link
 * to it. All of it is read from the ads and player stores, so the row follows the break without
 * props. A live stream gets no count. Pressing the link opens the address and also reports the
 * click through the player.
 */
import { TouchableOpacity, View } from 'react-native';
import { Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { openLink } from '../../../platform/links';
import { Path, Svg } from '../../../platform/vector';
import { useAdsStore, usePlayback, usePlayerStore } from '../../../player';

/** Which advertisement of the break is on, and the way to its advertiser. */
export function AdInfo() {
  const text = useText();
  const styles = useStyles();
  const isLive = usePlayerStore((state) => state.isLive);
  const { player } = usePlayback(usePlayerStore((state) => state.resource?.id) ?? '');
  // Counts the finished ones, so the current one is one more: with 1 of 3 done the text gets 2 and
  // 3. Once all 3 are done, Math.min holds the count at 3 and keeps it from reading 4 of 3. While
  // the break's info is missing, both numbers are 0.
  const completed = useAdsStore((state) => state.completedAdsInAdBreak) ?? 0;
  const total = useAdsStore((state) => state.adBreakInfo?.totalAds) ?? 0;
  const advertiser = useAdsStore((state) => state.adInfo?.vastProperties?.videoClickThroughURL);
  // Neither call waits for the other, so a link that can't be opened doesn't keep the click from
  // being reported. Both rejections are swallowed, and without a player the report is left out.
  const visit = () => {
    openLink(advertiser).catch(() => undefined);
    player?.sendAdClick().catch(() => undefined);
  };
  return (
    <View style={styles.row}>
      <View style={styles.group}>
        <View style={styles.badge}>
          <Text typographyToken="title.xSmall" textColorToken="text7">
            {text('player.adTag')}
          </Text>
        </View>
        {!isLive && (
          <Text typographyToken="title.xLarge" textColorToken="highlight4">
            {text('player.adCountdown', [Math.min(completed + 1, total), total])}
          </Text>
        )}
      </View>
      {advertiser ? (
        <TouchableOpacity role="link" style={styles.group} onPress={visit}>
          <Text typographyToken="label.large" textColorToken="highlight4">
            {text('player.advertiserLink')}
          </Text>
          <Arrow />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

function Arrow() {
  const { colors, selectDeviceType } = useTheme();
  // On Small the path is drawn at its own size. Elsewhere the height sets the scale, as SVG keeps
  // the proportions: 16 / 12 is about 1.33, so the arrow gets some 9.9 wide within the 11.4.
  const [width, height] = selectDeviceType({ Small: [7.4, 12] }, [11.4, 16]);
  return (
    <Svg width={width} height={height} viewBox="0 0 7.4 12" fill="none">
      <Path d="M1.4 0L0 1.4 4.6 6 0 10.6 1.4 12l6-6z" fill={colors.highlight4} />
    </Svg>
  );
}

const useStyles = themedStyles(({ colors, spacings }) => ({
  // taps between the two are meant for the picture
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', pointerEvents: 'box-none' },
  group: { flexDirection: 'row', alignItems: 'center', gap: spacings.xxs },
  badge: {
    paddingHorizontal: spacings.xxs,
    paddingVertical: spacings.xxxxs,
    borderRadius: 70,
    backgroundColor: colors.background17,
  },
}));
