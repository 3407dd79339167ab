import { Text } from '../../../atoms/Text';
import { useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { formatDate } from './dates';
import { getFooterStyle, plainTextStyle } from './footer-style';

/** Genre and date, above or below the title. */
export function KsResourceFooter2({ resource, footerTemplate }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { metaStyle, renderMetaInBottom = false } = style;
  const line = [resource.getGenres?.()?.[0], formatDate(resource.startDate, style.dateFormat || 'D MMMM YYYY')]
    .filter(Boolean)
    .join(style.metaSeparator || ' • ');
  const metadata = metaStyle ? <Text {...metaStyle}>{line}</Text> : null;
  return (
    <Wrapper padding={style.padding} margin={style.margin} gap={style.gap}>
      {renderMetaInBottom ? null : metadata}
      <Text {...plainTextStyle(style.titleStyle)}>{resource.getTitle?.()}</Text>
      {renderMetaInBottom ? metadata : null}
    </Wrapper>
  );
}
