import { Text } from '../../../atoms/Text';
import { useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getFooterStyle, plainTextStyle } from './footer-style';

/** "S2 E5 | 45m" */
function getEpisodeLine({ seriesInfo, formattedRuntime }: ResourceFooterProps['resource']): string {
  const { seasonNumber, episodeNumber } = seriesInfo ?? {};
  const code = seasonNumber && episodeNumber ? `S${seasonNumber} E${episodeNumber}` : '';
  return [code, formattedRuntime].filter(Boolean).join(' | ');
}

/** An episode whose description can wait for the focus. */
export function KsEpisodeResourceFooter1({ resource, footerTemplate, focused, resourceWidth }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const isRevealed = focused && style.showOnFocusFields?.includes('desc');
  const visibility = isRevealed ? 'visible' : style.visibilityOfFocusFields;
  return (
    <Wrapper padding={style.padding} margin={style.margin} gap={style.gap} width={resourceWidth}>
      <Text {...style.titleStyle}>{resource.getTitle?.()}</Text>
      <Text {...style.episodeMetaStyle}>{getEpisodeLine(resource)}</Text>
      {visibility === 'visible' || visibility === 'invisible' ? (
        <Text
          {...plainTextStyle(style.descStyle)}
          // Keeps its room, so that the cards of a row stay in line.
          style={visibility === 'invisible' && { color: 'transparent' }}
        >
          {resource.getDescription?.()}
        </Text>
      ) : null}
    </Wrapper>
  );
}
