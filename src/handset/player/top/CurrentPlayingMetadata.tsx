import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RatingTag } from '../../../application';
import { type KsTagProps, Text, themedStyles, useTheme } from '../../../components';
import { usePlayerStore } from '../../../player';
import { useCurrentPlayingDetails } from '../../../store';
import { isAiringContent, isNewClip } from '../../../utils';
import { PlaybackSource } from '../player-rules';

type Padding = KsTagProps['padding'];

interface Props {
  style?: StyleProp<ViewStyle>;
  playbackSource?: PlaybackSource;
}

/** Says what is playing. For a channel that's the programme on air. */
export function CurrentPlayingMetadata({ style, playbackSource }: Props) {
  const styles = useStyles();
  const { selectDeviceType } = useTheme();
  const resource = usePlayerStore((state) => state.programResource ?? state.resource);
  const livePlaybackMode = usePlayerStore((state) => state.livePlaybackMode);
  const isLiveAiringEpisode = playbackSource === PlaybackSource.FromSeries && isAiringContent(resource);
  const details = useCurrentPlayingDetails({ resource, livePlaybackMode, isLiveAiringEpisode });
  if (!resource) return null;

  const { title, result, programSubtitle, warningText } = details;
  const tagPadding = selectDeviceType<Padding>({ Small: ['xxxxs', 'xxs', 'space2', 'xxs'] }, [
    'space2',
    'xxxxs',
    'space2',
    'xxxxs',
  ]);
  return (
    <View style={[styles.column, style]}>
      {title ? (
        <Text textColorToken="highlight4" textSizeToken="md" typographyToken="headline.xLarge" numberOfLines={2}>
          {title}
        </Text>
      ) : null}
      <Line text={programSubtitle} />
      <View style={styles.subtitles}>
        {!isNewClip(resource) && (
          <View style={styles.row}>
            <RatingTag
              key={resource.id}
              rating={resource.rating || resource.programInfo?.rating}
              advisory={resource.advisory || resource.programInfo?.advisory}
              overRideTagStyles={{ padding: tagPadding }}
            />
            <Line text={result} />
          </View>
        )}
        <Line text={warningText} />
      </View>
    </View>
  );
}

const Line = ({ text }: { text?: string }) =>
  text ? (
    <Text textColorToken="highlight4" typographyToken="title.xLarge" numberOfLines={1} style={{ flexShrink: 1 }}>
      {text}
    </Text>
  ) : null;

const useStyles = themedStyles(({ selectDeviceType, sizes, spacings }) => ({
  column: {
    flex: 1,
    alignItems: 'flex-start',
    gap: selectDeviceType({ Small: spacings.xxxs }, spacings.xxxxs),
    paddingTop: spacings.xs,
    paddingHorizontal: sizes.msm,
  },
  subtitles: { alignSelf: 'stretch', gap: spacings.xxxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.xxs },
}));
