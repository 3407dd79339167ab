import { View } from 'react-native';
import { ContentBadgeContext } from '../../../../types';
import { getRatingAdvisory, isSubtitlesAvailable } from '../../../../utils';
import { Text } from '../../../atoms/Text';
import { KsTag } from '../../../atoms/tag/KsTag';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { type CardFooterStyle, themedStyles, useTheme } from '../../../theme';
import { useContentBadgeMap } from '../overlays/content-badge';
import type { CardRecord, ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getSeasonEpisodeTitle } from './episode-title';
import { focusedTextStyle, getFooterStyle, plainTextStyle } from './footer-style';
import type { TextLookup } from './metadata-formatters';

const useStyles = themedStyles((theme) => ({
  tags: { flexDirection: 'row', paddingVertical: theme.spacings.xxxxs },
}));

function getTitle({ seriesInfo, programInfo, getTitle: getOwnTitle }: CardRecord, text: TextLookup): string {
  const title = getOwnTitle?.() || programInfo?.getTitle?.() || '';
  if (!seriesInfo) return title;
  const seasonNumber = Number(seriesInfo.seasonNumber || programInfo?.seasonNumber) || undefined;
  const episodeNumber = Number(seriesInfo.episodeNumber || programInfo?.episodeNumber) || undefined;
  if (seasonNumber) return getSeasonEpisodeTitle({ seasonNumber, episodeNumber }, text);
  return episodeNumber ? `${episodeNumber}. ${title}` : title;
}

const hasCaptions = ({ supportedSubtitleLanguages, programInfo }: CardRecord) =>
  supportedSubtitleLanguages ? isSubtitlesAvailable(supportedSubtitleLanguages) : !!programInfo?.closedCaptioning;

/** An episode, or a programme of one, with everything a viewer may want to know before starting it. */
export function KsResourceFooter6({ resource, footerTemplate, focused }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { getString } = useLocalizedTexts();
  const { titleStyle, metaStyle, expiryMessageStyle, descMetaStyleConfig, warningMetaStyleConfig } = style;
  const subtitle = resource.getSubtitle?.();
  const description = resource.getDescription?.() || resource.programInfo?.getDescription?.();
  const warning = resource.getCustomTag1?.();
  const { text: expiry, colorCode } = resource.pdpExpiryText ?? {};
  return (
    <Wrapper
      padding={style.padding}
      margin={style.margin}
      gap={style.gap}
      justifyContent={style.justifyContent ?? 'center'}
      flex={1}
    >
      <Text {...plainTextStyle(titleStyle)} textSizeToken={titleStyle?.textSizeToken} textAlign="left">
        {getTitle(resource, (key) => getString('uiLibrary', key))}
      </Text>
      {subtitle ? (
        <Text textColorToken={metaStyle?.subtitleTextColor} typographyToken={metaStyle?.subtitleTypography}>
          {subtitle}
        </Text>
      ) : null}
      <Tags resource={resource} style={style} />
      {expiryMessageStyle?.showExpiryMessage && expiry ? (
        <Text {...expiryMessageStyle.expiryMessageTextStyle} textAlign="left" style={{ color: colorCode }}>
          {expiry}
        </Text>
      ) : null}
      {descMetaStyleConfig?.showDesc && description ? (
        <Text {...focusedTextStyle(descMetaStyleConfig.descStyle, focused)}>{description}</Text>
      ) : null}
      {warningMetaStyleConfig?.showWarning && warning ? (
        <Text
          {...plainTextStyle(warningMetaStyleConfig.metaWarningStyle)}
          textSizeToken={warningMetaStyleConfig.metaWarningStyle?.textSizeToken}
        >
          {warning}
        </Text>
      ) : null}
    </Wrapper>
  );
}

function Tags({ resource, style }: { resource: CardRecord; style: CardFooterStyle }) {
  const { tags } = useTheme().atoms;
  const styles = useStyles();
  const { getString } = useLocalizedTexts();
  const badge = useContentBadgeMap({ resource, context: ContentBadgeContext.Other });
  const { defaultFooterTagStyleKey = '', contentBadgeStyleKey = '', audioDescIconConfig } = style;
  const tagStyle = tags?.[defaultFooterTagStyleKey];
  const { programInfo } = resource;
  const rating = getRatingAdvisory(resource.rating || programInfo?.rating, resource.advisory || programInfo?.advisory);
  const captions = hasCaptions(resource) ? getString('uiLibrary', 'ccText') : '';
  return (
    <View style={styles.tags}>
      {badge ? <KsTag {...tagStyle} {...tags?.[contentBadgeStyleKey]} {...badge} /> : null}
      {rating ? <KsTag {...tagStyle} text={rating} /> : null}
      {captions ? <KsTag {...tagStyle} text={captions} /> : null}
      {resource.audDesc ? (
        <KsTag
          {...tagStyle}
          iconOnly
          enableIcon
          iconName={audioDescIconConfig?.iconName ?? 'ic_audio_desc'}
          iconWidth={audioDescIconConfig?.iconWidth ?? 22}
          iconHeight={audioDescIconConfig?.iconHeight ?? 10}
        />
      ) : null}
    </View>
  );
}
