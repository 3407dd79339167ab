/*
 * Draws the title of a search result and, when there is one, its metadata line. Both texts come
 * from the metadata formatters, while the theme's record for footerTemplate gives spacing and line
 * limits.
 */
import { useToday } from '../../../../utils';
import { Text } from '../../../atoms/Text';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getFooterStyle } from './footer-style';
import { getFooterTitle, getMetadata } from './metadata-formatters';

/** A search result: what it's called and what kind of content it is. */
export function SearchResultsFooter({ resource, footerTemplate, resourceWidth }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { getString } = useLocalizedTexts();
  // The metadata can say "Today" or "Tomorrow", which depends on the day of rendering. The hook's
  // value isn't needed here.
  useToday();
  // Binds the lookup to the uiLibrary texts, as the formatters pass bare keys.
  const { metaData } = getMetadata(resource, (key) => getString('uiLibrary', key));
  return (
    <Wrapper
      padding={style.padding}
      gap={style.gap ?? 'xxs'}
      justifyContent={style.justifyContent ?? 'center'}
      width={resourceWidth}
    >
      <Text textColorToken="onPrimary" typographyToken="headline.xSmall" numberOfLines={style.titleNumberOfLines}>
        {getFooterTitle(resource)}
      </Text>
      {metaData ? (
        <Text textColorToken="greyVariant1" typographyToken="body.small" numberOfLines={style.metaNumberOfLines}>
          {metaData}
        </Text>
      ) : null}
    </Wrapper>
  );
}
