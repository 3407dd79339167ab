import { View } from 'react-native';
import { KsRatingMetadata, Text, themedStyles, useTheme } from '../../components';
import { FocusInfoDescription, FocusInfoFrame, FocusInfoTitle, getCaption, useShownResource } from './FocusInfo';
import type { FocusInfoViewProps } from './types';

/** Words begin after blanks, slashes and hyphens: there is none within "Māori" or "women's". */
const capitalise = (text: string) => text.replace(/(^|[\s/-])["(]?\S/g, (start) => start.toUpperCase());

/** The focused record with its keywords. */
export function TVBrowseFocusInfoViewWidget2(props: FocusInfoViewProps) {
  const { spacings, templates } = useTheme();
  const styles = useStyles();
  const resource = useShownResource(props);
  if (!resource) return null;
  const caption = getCaption(resource, props);
  const keywords = capitalise(resource.getKeywords?.()?.join(', ') ?? '');
  return (
    <FocusInfoFrame resource={resource} width="50%" gap={spacings.sm} style={props.style}>
      <View style={styles.title}>
        <FocusInfoTitle resource={resource} />
      </View>
      <View style={styles.ratings}>
        <KsRatingMetadata getRatingMetadata={resource.getRatingMetadata} isPremium={resource.isPremium} />
        {caption ? (
          <Text
            typographyToken="label.xLarge"
            textColorToken="surface"
            textAlign="left"
            textTransformStyle="uppercase"
            {...templates.details?.captionText}
          >
            {caption}
          </Text>
        ) : null}
      </View>
      <FocusInfoDescription resource={resource} />
      {keywords ? (
        <Text
          typographyToken="body.medium"
          textColorToken="surface"
          numberOfLines={1}
          style={styles.keywords}
          {...templates.details?.keywordsText}
        >
          {keywords}
        </Text>
      ) : null}
      <View style={styles.buttons}>{props.actionButtonsWidget}</View>
    </FocusInfoFrame>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  title: { flexDirection: 'row', alignItems: 'flex-end' },
  ratings: { flexDirection: 'row', alignItems: 'center', gap: spacings.sm, marginBottom: spacings.xxs },
  keywords: { fontStyle: 'italic' },
  buttons: { marginTop: spacings.ml },
}));
