/*
 * Writes what stands below an episode's picture: its name, a row with the rating, the captions tag
 * and the subtitle, then the description and a warning. All of it is derived from the one resource
 * passed in. The name prefers season and episode numbers and falls back on the title.
 */
import { View } from 'react-native';
import { CCTag, RatingTag } from '../../../application';
import { type KsResourceCardProps, type KsTagProps, Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { getWarningText, isSubtitlesAvailable } from '../../../utils';

type Episode = Omit<KsResourceCardProps, 'cardStyle'>;

const TAG: KsTagProps = { backgroundColor: 'background14', textSize: 'xxxs' };

/**
 * Where a list of subtitle languages is given, it alone decides, even if it's empty.
 * `closedCaptioning` counts only without such a list.
 */
const hasCaptions = ({ supportedSubtitleLanguages, programInfo }: Episode) =>
  supportedSubtitleLanguages ? isSubtitlesAvailable(supportedSubtitleLanguages) : !!programInfo?.closedCaptioning;

/** "Season 2, Episode 3", or the title of an episode that isn't counted. */
function useEpisodeName({ seriesInfo, programInfo, getTitle }: Episode): string {
  // This makes the function a hook, so the footer has to call it on every render. It does so
  // within its JSX, outside any condition.
  const text = useText();
  const season = seriesInfo?.seasonNumber ?? programInfo?.seasonNumber;
  const episode = seriesInfo?.episodeNumber ?? programInfo?.episodeNumber;
  // Each number may come from either source: season 2 from `seriesInfo` and episode 3 from
  // `programInfo` still give both. Without `seriesInfo` the title is used even if `programInfo`
  // has the two numbers, and a number of 0 counts as missing.
  if (!seriesInfo || !season || !episode) return getTitle?.() ?? '';
  return `${text('uiLibrary.season')} ${season}, ${text('uiLibrary.episode')} ${episode}`;
}

/** Below the picture of an episode: which one it is, for whom, and what happens. */
export function PlayerEpisodeResourceFooter({ resource, width }: { resource: Episode; width?: number }) {
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const isSmall = selectDeviceType({ Small: true }, false);
  // The resource may lack either getter. A missing or empty text leaves its element out
  // altogether, so no gap is spent on it.
  const subtitle = resource.getSubtitle?.();
  const description = resource.getDescription?.();
  const warning = getWarningText(resource);
  return (
    <View style={[styles.footer, { width }]}>
      <Text typographyToken={isSmall ? 'title.xSmall' : 'label.xLarge'} textColorToken="text1">
        {useEpisodeName(resource)}
      </Text>
      <View style={styles.row}>
        <RatingTag rating={resource.rating} advisory={resource.advisory} overRideTagStyles={TAG} />
        <CCTag ccEnabled={hasCaptions(resource)} overRideTagStyles={TAG} />
        {subtitle ? (
          <Text
            typographyToken="body.xSmall"
            textSizeToken={isSmall ? undefined : 'xxxs'}
            textColorToken="text1"
            numberOfLines={4}
            style={styles.subtitle}
          >
            {subtitle}
          </Text>
        ) : null}
      </View>
      {description ? (
        <Text
          typographyToken="body.xSmall"
          textSizeToken={isSmall ? undefined : 'xxxs'}
          textColorToken="text1"
          numberOfLines={4}
        >
          {description}
        </Text>
      ) : null}
      {warning ? (
        <Text
          typographyToken={isSmall ? 'title.xSmall' : 'label.xSmall'}
          fontWeight="700"
          textColorToken="text5"
          numberOfLines={2}
        >
          {warning}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Without flexShrink a long subtitle would keep its full width beside the tags and run past the
 * edge, where now it wraps.
 */
const useStyles = themedStyles(({ spacings }) => ({
  footer: { gap: spacings.xxs, paddingTop: spacings.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.xxs },
  subtitle: { flexShrink: 1 },
}));
