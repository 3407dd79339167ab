import { View } from 'react-native';
import { isSubtitlesAvailable } from '../../../../utils';
import { Text } from '../../../atoms/Text';
import { KsTag } from '../../../atoms/tag/KsTag';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { type TextStyle, useTheme } from '../../../theme';
import { KsRatingMetadata } from '../../rating-metadata/KsRatingMetadata';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getSeasonEpisodeTitle } from './episode-title';
import { FULL_WIDTH, getFooterStyle } from './footer-style';
import { RatingsContainer } from './RatingsContainer';

const DESCRIPTION_LINES = 3;

const colorOf = ({ focusedTextColorToken, textColorToken }: TextStyle, focused: boolean) =>
  focused ? focusedTextColorToken : textColorToken;

/** An episode under its numbers; a warning takes one line of the description. */
export function KsEpisodeResourceFooter3({ resource, footerTemplate, focused }: ResourceFooterProps) {
  const theme = useTheme();
  const { getString } = useLocalizedTexts();
  const style = getFooterStyle(theme, footerTemplate);
  const { titleStyle, subtitleStyle, descStyle, warnStyle, showRatings = true } = style;
  const ccTag = theme.atoms.tags?.ratingTag1;
  const isRated = resource.getRatingMetadata?.()?.some(({ ageRating }) => ageRating);
  const warning = isRated ? resource.getCustomTag1?.() : undefined;
  const descriptionLines = (descStyle?.numberOfLines ?? DESCRIPTION_LINES) - (warning ? 1 : 0);
  return (
    <Wrapper padding={style.padding} margin={style.margin} gap={style.gap}>
      {titleStyle ? (
        <Text {...titleStyle}>
          {resource.seriesInfo && getSeasonEpisodeTitle(resource.seriesInfo, (key) => getString('uiLibrary', key))}
        </Text>
      ) : null}
      <RatingsContainer>
        {showRatings ? <KsRatingMetadata getRatingMetadata={resource.getRatingMetadata} isAgeRating /> : null}
        {ccTag && isSubtitlesAvailable(resource.supportedSubtitleLanguages) ? (
          <KsTag {...ccTag} text={getString('uiLibrary', 'ccText')} />
        ) : null}
        {subtitleStyle ? <Text {...subtitleStyle}>{resource.getSubtitle?.()}</Text> : null}
      </RatingsContainer>
      <View style={FULL_WIDTH}>
        {descStyle ? (
          <Text
            {...descStyle}
            textColorToken={colorOf(descStyle, focused)}
            numberOfLines={Math.max(descriptionLines, 1)}
          >
            {resource.getDescription?.()}
          </Text>
        ) : null}
        {warnStyle ? (
          <Text {...warnStyle} textColorToken={colorOf(warnStyle, focused)}>
            {warning}
          </Text>
        ) : null}
      </View>
    </Wrapper>
  );
}
