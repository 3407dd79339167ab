import { View } from 'react-native';
import { Text } from '../../../atoms/Text';
import { useLocalizedTexts } from '../../../shared/localized-texts';
import { themedStyles, useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { FULL_WIDTH, focusedTextStyle, getFooterStyle } from './footer-style';
import type { TextLookup } from './metadata-formatters';

const useStyles = themedStyles((theme) => ({
  title: { ...FULL_WIDTH, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacings.xs },
}));

/** "Drama • Comedy • 3 Seasons" */
function getGenresAndSeasons(resource: ResourceFooterProps['resource'], text: TextLookup): string {
  const count = resource.seasonsCount ?? 0;
  const seasons = count > 0 ? `${count} ${text(count > 1 ? 'seasons' : 'season')}` : '';
  return [...(resource.getGenres?.() ?? []), seasons].filter(Boolean).join(' • ');
}

/** Title, genres and description, with two texts of the caller. */
export function KsResourceFooter1({
  resource,
  footerTemplate,
  focused,
  getSubTitle,
  getMetadata,
}: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const styles = useStyles();
  const { getString } = useLocalizedTexts();
  const subtitle = getSubTitle?.();
  const metadata = getMetadata?.();
  return (
    <Wrapper
      padding={style.padding}
      margin={style.margin}
      gap={style.gap}
      justifyContent={style.justifyContent}
      alignItems={style.alignItems}
      flex={1}
    >
      <View style={styles.title}>
        <Text {...style.titleStyle}>{resource.getTitle?.()}</Text>
        {subtitle ? <Text {...style.subtitleStyle}>{subtitle}</Text> : null}
      </View>
      {style.genreSeasonInfoStyle ? (
        <Text {...style.genreSeasonInfoStyle}>
          {getGenresAndSeasons(resource, (key) => getString('uiLibrary', key))}
        </Text>
      ) : null}
      <Text {...focusedTextStyle(style.descStyle, focused)}>{resource.getDescription?.()}</Text>
      {metadata ? <Text {...style.metaStyle}>{metadata}</Text> : null}
    </Wrapper>
  );
}
