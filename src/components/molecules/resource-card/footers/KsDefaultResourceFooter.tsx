import { View } from 'react-native';
import { KsProgressBar } from '../../../atoms/KsProgressBar';
import { Text } from '../../../atoms/Text';
import { KsTag } from '../../../atoms/tag/KsTag';
import { getProgress } from '../../../functions';
import { getPaddingStyle, type SpacingToken, type TokenShorthand, themedStyles, useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { FULL_WIDTH, getFooterStyle, plainTextStyle } from './footer-style';

const useStyles = themedStyles((theme, padding: TokenShorthand<SpacingToken> | undefined, hasRating: boolean) => ({
  row: { ...FULL_WIDTH, flexDirection: 'row', ...(padding && getPaddingStyle(padding, theme)) },
  title: { maxWidth: hasRating ? '70%' : '100%' },
  rating: { marginLeft: theme.spacings.xxxs },
}));

/** Title and age rating, below how far the viewer has come. */
export function KsDefaultResourceFooter({ resource, footerTemplate, resourceWidth }: ResourceFooterProps) {
  const theme = useTheme();
  const style = getFooterStyle(theme, footerTemplate);
  const { padding, margin, gap, titleStyle, ratingTagStyleKey, progressBarStyleKey } = style;
  const styles = useStyles(padding, !!ratingTagStyleKey);
  const progressBar = progressBarStyleKey ? theme.atoms.progressBar?.[progressBarStyleKey] : undefined;
  return (
    <Wrapper padding={padding} margin={margin} gap={gap} width={resourceWidth}>
      {progressBar?.type === 'footer' ? (
        <KsProgressBar {...progressBar} progress={getProgress(resource.progressOffset, resource.runtime)} />
      ) : null}
      {titleStyle ? (
        <View style={styles.row}>
          <Text {...plainTextStyle(titleStyle)} ellipsizeMode="tail" style={styles.title}>
            {resource.getTitle?.()}
          </Text>
          {ratingTagStyleKey && resource.rating ? (
            <KsTag {...theme.atoms.tags?.[ratingTagStyleKey]} text={resource.rating} style={styles.rating} />
          ) : null}
        </View>
      ) : null}
    </Wrapper>
  );
}
