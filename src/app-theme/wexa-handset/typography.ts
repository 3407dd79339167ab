/*
 * Defines the handset text styles as five groups of five sizes, each pairing a font family with a
 * size token. The sizes stay as token names here, because textSizes is imported as a type and
 * leaves nothing at run time. Its keys still limit which fontSize names compile, so renaming a
 * size means changing the entries that use it.
 */
import type { TypographySet } from '../../components';
import type { textSizes } from './text-sizes';

/**
 * Size names do not promise growing text: body.large uses md (20) while body.xLarge uses msm (18),
 * and title.small at 16 is larger than title.large at 14. Compare the tokens before swapping one
 * style for another. Entries in a Bold family carry no fontWeight, whereas the Medium, Light and
 * SemiBold ones state it. label.xLarge and title.xSmall have no lineHeight, so code reading these
 * entries must accept its absence.
 */
export const typography = {
  label: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxxs', lineHeight: 12, fontWeight: '500' },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xxxs', lineHeight: 12, letterSpacing: 0.4 },
    medium: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs', lineHeight: 16, fontWeight: '500' },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm', lineHeight: 22, fontWeight: '500' },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'xxs' },
  },
  body: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs', lineHeight: 14, fontWeight: '500' },
    small: { fontFamily: 'BlackSans-CondensedLight', fontSize: 'sm', lineHeight: 18, fontWeight: '400' },
    medium: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm', lineHeight: 20, fontWeight: '500' },
    large: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'md', lineHeight: 24 },
    xLarge: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'msm', lineHeight: 22 },
  },
  title: {
    xSmall: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xs' },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'sm', lineHeight: 19 },
    medium: { fontFamily: 'BlackSans-CondensedMediumItalic', fontSize: 'xs', lineHeight: 17, fontWeight: '500' },
    large: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xs', lineHeight: 17, letterSpacing: 0.7 },
    xLarge: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xs', lineHeight: 17, fontWeight: '500' },
  },
  headline: {
    xSmall: { fontFamily: 'BlackSans-SemiBold', fontSize: 'xs', lineHeight: 17, fontWeight: '600' },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xs', lineHeight: 17 },
    medium: { fontFamily: 'BlackSans-Bold', fontSize: 'sm', lineHeight: 19 },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'msm', lineHeight: 22, fontWeight: '500' },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'sm', lineHeight: 22 },
  },
  display: {
    xSmall: { fontFamily: 'BlackSans-Bold', fontSize: 'md', lineHeight: 24 },
    small: { fontFamily: 'BlackSans-Bold', fontSize: 'lg', lineHeight: 29 },
    medium: { fontFamily: 'BlackSans-Bold', fontSize: 'xl', lineHeight: 32 },
    large: { fontFamily: 'BlackSans-Bold', fontSize: 'xxl', lineHeight: 36 },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'xxxxl', lineHeight: 38 },
  },
} as const satisfies TypographySet<keyof typeof textSizes>;
