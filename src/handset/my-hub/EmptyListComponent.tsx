/*
 * Shows a centred title and description in place of an empty list. Text styles depend on whether
 * the layout is wide, while the margin and the greatest text width depend on the device type.
 */
import { View } from 'react-native';
import { useIsWide } from '../../application';
import { Text, themedStyles } from '../../components';

/**
 * Spread into the description as a whole, so the line limit applies only to the wide layout. `as
 * const` keeps the token names as literal types instead of plain strings.
 */
const WIDE_DESCRIPTION = {
  typographyToken: 'headline.xSmall',
  textSizeToken: 'xxs',
  fontWeight: '500',
  lineHeight: 23.4,
  numberOfLines: 3,
} as const;

interface Props {
  title: string;
  description: string;
}

/** Stands where a viewer has nothing yet, and says how that changes. */
export function EmptyListComponent({ title, description }: Props) {
  const styles = useStyles();
  const isWide = useIsWide();
  return (
    <View style={styles.column}>
      <Text
        typographyToken={isWide ? 'display.medium' : 'display.small'}
        textColorToken="highlight4"
        textAlign="center"
      >
        {title}
      </Text>
      <Text
        {...(isWide ? WIDE_DESCRIPTION : { typographyToken: 'headline.large' })}
        textColorToken="highlight4"
        textAlign="center"
        style={styles.description}
      >
        {description}
      </Text>
    </View>
  );
}

/**
 * On small devices the description has no width limit and uses the whole column. Elsewhere it
 * stops at a scaled 355, which keeps its centred lines short.
 */
const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  column: {
    alignItems: 'center',
    gap: spacings.md,
    marginTop: scale(selectDeviceType({ Small: 48 }, 100)),
    paddingHorizontal: spacings.md,
  },
  description: { maxWidth: selectDeviceType<number | undefined>({ Small: undefined }, scale(355)) },
}));
