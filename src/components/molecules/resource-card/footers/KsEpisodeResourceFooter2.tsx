import { useState } from 'react';
import { type TextLayoutEvent, View } from 'react-native';
import { isSportsEvent, isSportsHighlight, isSubtitlesAvailable } from '../../../../utils';
import { Text } from '../../../atoms/Text';
import KsResourceInfoTag from '../../../atoms/tag/KsResourceInfoTag';
import { KsTag } from '../../../atoms/tag/KsTag';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { type CardFooterStyle, useTheme } from '../../../theme';
import { KsCollapsibleAnimatedText } from '../../collapsible-animated-text/KsCollapsibleAnimatedText';
import { KsRatingMetadata } from '../../rating-metadata/KsRatingMetadata';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { FULL_WIDTH, focusColor, getFooterStyle } from './footer-style';
import { RatingsContainer } from './RatingsContainer';
import { useFocusExpansion } from './use-focus-expansion';

type Line = Pick<ResourceFooterProps, 'resource' | 'focused'> & { style: CardFooterStyle };

/** An episode with its tags, and a description that opens while the card has the focus. */
export function KsEpisodeResourceFooter2({ resource, footerTemplate, focused }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { opacity = 1, bluredOpacity = opacity, titleStyle, showRatings = true } = style;
  const line = { resource, focused, style };
  return (
    <Wrapper
      padding={style.padding}
      margin={style.margin}
      gap={style.gap}
      justifyContent={style.justifyContent}
      alignItems={style.alignItems}
      opacity={focused ? opacity : bluredOpacity}
    >
      {titleStyle ? (
        <Text {...titleStyle} textColorToken={focusColor(titleStyle, focused)}>
          {resource.getTitle?.()}
        </Text>
      ) : null}
      <DateLine {...line} />
      {showRatings ? <TagRow {...line} /> : null}
      <DescriptionAndWarning {...line} />
    </Wrapper>
  );
}

function DateLine({ resource, style }: Line) {
  const subtitle = resource.getSubtitle?.();
  const { text: expiry, colorCode } = resource.pdpExpiryText ?? {};
  if (!style.dateStyle || !(subtitle || expiry)) return null;
  return (
    <Text {...style.dateStyle}>
      {subtitle ? <Text>{expiry ? `${subtitle} • ` : subtitle}</Text> : null}
      {expiry ? (
        <Text {...style.expiryStyle} style={{ color: colorCode }}>
          {expiry}
        </Text>
      ) : null}
    </Text>
  );
}

function TagRow({ resource, style }: Line) {
  const { getString } = useLocalizedTexts();
  const tagText = isSportsEvent(resource)
    ? getString('uiLibrary', 'replay')
    : isSportsHighlight(resource)
      ? getString('uiLibrary', 'highlights')
      : (resource.getTags?.()?.[0] ?? resource.getDisplayTags?.()?.[0]);
  return (
    <RatingsContainer>
      <KsResourceInfoTag tagText={tagText} />
      <KsRatingMetadata getRatingMetadata={resource.getRatingMetadata} isAgeRating />
      {isSubtitlesAvailable(resource.supportedSubtitleLanguages) ? (
        <KsTag styleKey={style.tagStyleKey} text={getString('uiLibrary', 'ccText')} />
      ) : null}
    </RatingsContainer>
  );
}

function DescriptionAndWarning({ resource, focused, style }: Line) {
  const { descStyle, warnStyle } = style;
  // Devices leave room for a line where a text is empty.
  const warning = warnStyle && resource.getCustomTag1?.();
  const [warningLines, setWarningLines] = useState(0);
  const expansion = useFocusExpansion(focused, style);

  const descriptionLimit = descStyle?.numberOfLines;
  const warningLimit = warnStyle?.numberOfLines ?? Number.POSITIVE_INFINITY;
  // Both share the room of the description.
  const descriptionLines = descriptionLimit && descriptionLimit - (warning ? Math.min(warningLines, warningLimit) : 0);
  const countLines = ({ nativeEvent }: TextLayoutEvent) => setWarningLines(nativeEvent.lines?.length ?? 0);
  const hasRoom = descriptionLines === undefined || descriptionLines > 0;
  return (
    <View style={FULL_WIDTH}>
      {descStyle && (expansion.expanded || hasRoom) ? (
        <KsCollapsibleAnimatedText
          {...descStyle}
          {...expansion}
          textColorToken={focusColor(descStyle, focused)}
          numberOfLines={descriptionLines}
        >
          {resource.getDescription?.()}
        </KsCollapsibleAnimatedText>
      ) : null}
      {warning ? (
        <KsCollapsibleAnimatedText
          {...warnStyle}
          {...expansion}
          textColorToken={focusColor(warnStyle, focused)}
          onTextLayout={descriptionLimit ? countLines : undefined}
        >
          {warning}
        </KsCollapsibleAnimatedText>
      ) : null}
    </View>
  );
}
