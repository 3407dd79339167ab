import { useMemo } from 'react';
import { View } from 'react-native';
import type { RatingEntry } from '../../../api';
import { KsTag } from '../../atoms/tag/KsTag';
import { type TagStyle, themedStyles, useTheme } from '../../theme';

export interface KsRatingMetadataProps {
  /** Puts a premium tag first. */
  isPremium?: boolean;
  getRatingMetadata?: () => RatingEntry[] | undefined;
  /** Leaves out everything but the age rating. */
  isAgeRating?: boolean;
}

export const tagStyles = {
  enableIcon: true,
  radius: ['xs', 'xs', 'xs', 'xs'],
  textColor: 'onSecondary',
  backgroundColor: 'background',
  padding: ['zero', 'xs', 'zero', 'xs'],
  margin: ['zero', 'zero', 'zero', 'zero'],
  position: 'static',
  textAlign: 'center',
  typography: 'label.medium',
  borderColorToken: 'secondary4',
  borderWidth: 2,
  iconGap: 'xxxs',
  iconColor: 'primary',
} as const satisfies TagStyle;

const ICON_SIZE = 20;

const PREMIUM_ICON = 'premium_rating';

const useStyles = themedStyles((theme) => ({ row: { flexDirection: 'row', gap: theme.spacings.sm } }));

/** Age rating and quality marks of a record, as a row of tags. */
export function KsRatingMetadata({ isPremium, getRatingMetadata, isAgeRating = false }: KsRatingMetadataProps) {
  const { tags } = useTheme().atoms;
  const styles = useStyles();
  const entries = useMemo(() => {
    const all = getRatingMetadata?.() ?? [];
    if (isAgeRating) return all.filter(({ ageRating }) => ageRating);
    // Some records bring the premium tag among their marks.
    return isPremium ? all.filter(({ ratingIcon }) => ratingIcon !== PREMIUM_ICON) : all;
  }, [getRatingMetadata, isAgeRating, isPremium]);
  return (
    <View style={styles.row}>
      {isPremium ? (
        <KsTag
          key="premium"
          text="Premium"
          iconName={PREMIUM_ICON}
          iconWidth={ICON_SIZE}
          iconHeight={ICON_SIZE}
          {...tagStyles}
          {...tags?.tagStyle1}
        />
      ) : null}
      {entries.map(({ rating, ratingIcon, ageRating }) => (
        <KsTag
          key={`rating ${rating}`}
          text={rating}
          iconName={ratingIcon}
          iconWidth={ICON_SIZE}
          iconHeight={ICON_SIZE}
          textTransformStyle="uppercase"
          {...tagStyles}
          {...(ageRating && tags?.ratingTag1)}
        />
      ))}
    </View>
  );
}
