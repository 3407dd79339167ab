import { View } from 'react-native';
import { AudioDescTag, CCTag, RatingTag } from '../../../application';
import { Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import type { ResourceRecord } from '../../../types';
import { getEpisodeLine, getProgramTime } from './program-texts';

/** What the programme is, and when. */
export function ProgramMetaData({ resource }: { resource: ResourceRecord }) {
  const text = useText();
  const styles = useStyles();
  const { scale, selectDeviceType } = useTheme();
  const isPhone = selectDeviceType({ Small: true }, false);
  const { programInfo } = resource;
  const programTime = getProgramTime(resource);
  const episodeTitle = getEpisodeLine(resource, text);
  const description = programInfo?.getDescription?.() || resource.getDescription();
  return (
    <View style={styles.column}>
      <Text typographyToken="display.xSmall" textColorToken="highlight4" numberOfLines={3}>
        {programInfo?.getTitle() || resource.getTitle() || ''}
      </Text>
      <View style={styles.row}>
        <RatingTag
          rating={resource.rating || programInfo?.rating}
          advisory={resource.advisory || programInfo?.advisory}
        />
        <CCTag ccEnabled={programInfo?.closedCaptioning} />
        <AudioDescTag audioDescription={resource.audDesc || programInfo?.audioDescription} />
        {programTime ? (
          <Text
            typographyToken={isPhone ? 'title.xSmall' : 'label.xLarge'}
            textColorToken="whiteAlpha80"
            letterSpacing={0.7}
          >
            {programTime}
          </Text>
        ) : null}
      </View>
      {episodeTitle ? (
        <Text
          typographyToken={isPhone ? 'display.xSmall' : 'body.xLarge'}
          textSizeToken={isPhone ? 'msm' : 'xs'}
          textColorToken="highlight4"
          numberOfLines={isPhone ? 2 : 3}
        >
          {episodeTitle}
        </Text>
      ) : null}
      {description ? (
        <Text
          typographyToken={isPhone ? 'title.xLarge' : 'headline.large'}
          textSizeToken={isPhone ? 'sm' : 'xs'}
          lineHeight={isPhone ? undefined : scale(24)}
          textColorToken="highlight4"
          numberOfLines={isPhone ? 5 : 8}
        >
          {description}
        </Text>
      ) : null}
    </View>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  column: { gap: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.xxs },
}));
