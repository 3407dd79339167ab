import { StyleSheet, View } from 'react-native';
import {
  getLiveProgress,
  getProgress,
  KsIcon,
  KsProgressBar,
  type KsResourceCardProps,
  type KsTagProps,
  Text,
  themedStyles,
  useTheme,
} from '../../../components';
import { useText } from '../../../localization';
import { usePlayerStore } from '../../../player';
import { capitalizeText, isLiveContent } from '../../../utils';
import { RuntimeTag } from '../RuntimeTag';

const corner: KsTagProps = {
  position: 'absolute',
  xPosition: 'right',
  yPosition: 'bottom',
  margin: ['xxs'],
  padding: ['xxxs', 'xxs'],
  textColor: 'text1',
  backgroundColor: 'background2',
  additionalTextStyles: { letterSpacing: 0.48 },
};
const tabletRuntimeTag: KsTagProps = { ...corner, typography: 'label.xLarge', textSize: 'xxxs', radius: ['rad4'] };
const runtimeTag: KsTagProps = { ...corner, typography: 'title.xSmall', textSize: 'xxs', radius: ['xs'] };

interface Props {
  resource: Omit<KsResourceCardProps, 'cardStyle'>;
  /** Seconds. */
  runtime?: number;
  /** Milliseconds. */
  progressOffset?: number;
}

/** Over the picture of an episode: whether it's the one that plays, its length, and how much of it was seen. */
export function PlayerEpisodeResourceCardOverlay({ resource, runtime, progressOffset }: Props) {
  const text = useText();
  const { colors, scale } = useTheme();
  const styles = useStyles();
  const isPlaying = usePlayerStore((state) => state.resource?.id === resource.id);
  const live = isLiveContent(resource) ? getLiveProgress(resource) : undefined;
  const progress = live?.offset ? live.percent : getProgress(progressOffset, runtime);
  return (
    <View style={[styles.overlay, isPlaying && styles.dark]}>
      {isPlaying && (
        <View style={styles.playing}>
          <KsIcon iconName="playing" size="xs" />
          <Text typographyToken="label.xSmall" textSizeToken="xxs" textColorToken="highlight4">
            {capitalizeText(text('player.nowPlaying'))}
          </Text>
        </View>
      )}
      <RuntimeTag runtime={runtime} tabletLook={tabletRuntimeTag} look={runtimeTag} />
      {progress ? (
        <KsProgressBar
          progress={progress}
          position="absolute"
          yPosition="bottom"
          height={scale(4)}
          progressColor={live?.offset ? 'primary' : 'redVar2'}
          animatedProgressBar
          style={{ backgroundColor: colors.white35 }}
        />
      ) : null}
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacings }) => ({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // the mark has to be seen on bright pictures, too
  dark: { backgroundColor: colors.blackAlpha60 },
  playing: {
    position: 'absolute',
    // close to the edge and to each other: the length of the episode stands beside them
    left: spacings.xxxs,
    bottom: spacings.xxs,
    flexDirection: 'row',
    alignItems: 'center',
  },
}));
