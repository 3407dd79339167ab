import { ContentDecoratorType, ResourceType } from '../../../../types';
import { isNewClip, useToday } from '../../../../utils';
import { Text } from '../../../atoms/Text';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { type CardFooterStyle, useTheme } from '../../../theme';
import { getSportsTitle } from '../sports-title';
import type { CardRecord, ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getFooterStyle } from './footer-style';
import { getSportsNewsMetadata } from './sports-news-metadata';

const { DetailRail, PosterSummaryRail, ReplayHighlightsRail } = ContentDecoratorType;

/** A detail rail tells what happened, a summary rail what a news clip is about. */
function getFooterTitle(record: CardRecord, decorators: readonly string[]): string {
  const title = record.getTitle?.() ?? '';
  const isDetail = decorators.includes(DetailRail);
  if (!isNewClip(record)) {
    if (isDetail) return record.getDescription?.() ?? '';
    // A show has no opponents and no stage to name.
    return record.contentType === ResourceType.SportShow ? title : (getSportsTitle(record) ?? title);
  }
  if (isDetail || !decorators.includes(PosterSummaryRail)) return title;
  return record.getLongDescription?.() || record.getDescription?.() || '';
}

/** Sports and news. */
export function KsResourceFooter3({ resource, footerTemplate, decorators = [] }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { useDecorator = false, renderMetaInBottom = false } = style;
  const showsMetadata = !useDecorator || decorators.includes(ReplayHighlightsRail) || decorators.includes(DetailRail);
  const title = getFooterTitle(resource, useDecorator ? decorators : []);
  const metadata = showsMetadata ? <MetadataLine resource={resource} style={style} decorators={decorators} /> : null;
  return (
    <Wrapper padding={style.padding} margin={style.margin} gap={style.gap}>
      {renderMetaInBottom ? null : metadata}
      <Text {...style.titleStyle} ellipsizeMode="tail" accessibilityLabel={title}>
        {title}
      </Text>
      {resource.sportsLeague ? (
        <Text {...style.subtitleStyle} accessibilityLabel={resource.sportsLeague}>
          {resource.sportsLeague}
        </Text>
      ) : null}
      {renderMetaInBottom ? metadata : null}
    </Wrapper>
  );
}

interface MetadataLineProps {
  resource: CardRecord;
  style: CardFooterStyle;
  decorators: readonly string[];
}

function MetadataLine({ resource, style, decorators }: MetadataLineProps) {
  const { getString } = useLocalizedTexts();
  useToday();
  const text = (key: string) => getString('uiLibrary', key);
  const { metaData, subMetaData, subMetaDataStyle } = getSportsNewsMetadata({
    record: resource,
    style,
    decorators,
    text,
  });
  if (!metaData && !subMetaData) return null;
  return (
    <Text {...style.metaStyle} accessibilityLabel={[metaData, subMetaData].filter(Boolean).join(' ')}>
      {metaData ? <Text>{metaData}</Text> : null}
      {subMetaData ? <Text {...subMetaDataStyle}>{subMetaData}</Text> : null}
    </Text>
  );
}
