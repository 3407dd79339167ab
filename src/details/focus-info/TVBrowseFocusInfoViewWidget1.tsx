import { View } from 'react-native';
import { KsTag, Text, themedStyles, useTheme } from '../../components';
import { FocusInfoDescription, FocusInfoFrame, FocusInfoTitle, getCaption, useShownResource } from './FocusInfo';
import type { FocusInfoViewProps } from './types';

const CAPTION_SIZE = 24;
const CAPTION_LINE = 30;

const TAG = {
  enableIcon: true,
  radius: ['xs', 'xs', 'xs', 'xs'],
  textColor: 'onSecondary',
  backgroundColor: 'background',
  padding: ['zero', 'xs', 'zero', 'xs'],
  margin: ['zero', 'zero', 'zero', 'zero'],
  position: 'static',
  textAlign: 'center',
  typography: 'title.xSmall',
  borderColorToken: 'secondary4',
  borderWidth: 2,
  iconGap: 'xxxs',
  iconColor: 'primary',
  iconSize: 'xxs',
} as const;
const AGE_TAG = { ...TAG, backgroundColor: 'secondary7', borderColorToken: 'transparent' } as const;

/** The focused record with all its marks. */
export function TVBrowseFocusInfoViewWidget1(props: FocusInfoViewProps) {
  const { scale, templates } = useTheme();
  const styles = useStyles();
  const resource = useShownResource(props);
  if (!resource) return null;
  const caption = getCaption(resource, props);
  return (
    <FocusInfoFrame resource={resource} width="34.46%" style={props.style}>
      <View style={styles.title}>
        <FocusInfoTitle resource={resource} />
      </View>
      <View style={styles.tags}>
        {resource.isPremium && <KsTag {...TAG} text="Premium" iconName="premium_rating" />}
        {resource.getRatingMetadata?.()?.map(({ rating = '', ratingIcon, ageRating }) => (
          <KsTag key={rating} {...(ageRating ? AGE_TAG : TAG)} text={rating} iconName={ratingIcon} />
        ))}
      </View>
      {caption ? (
        <Text
          typographyToken="body.medium"
          textColorToken="onPrimary"
          numberOfLines={2}
          textAlign="left"
          fontWeight="500"
          lineHeight={scale(CAPTION_LINE)}
          style={[styles.caption, { fontSize: scale(CAPTION_SIZE) }]}
          {...templates.details?.captionText}
        >
          {caption}
        </Text>
      ) : null}
      <FocusInfoDescription resource={resource} />
      {props.actionButtonsWidget}
    </FocusInfoFrame>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  title: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', marginBottom: spacings.sm },
  tags: { flexDirection: 'row', gap: spacings.sm, marginBottom: spacings.sm },
  caption: { marginBottom: spacings.sm },
}));
