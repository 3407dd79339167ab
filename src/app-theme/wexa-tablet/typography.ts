/*
 * Defines the tablet text styles as a complete set of its own, not as differences from the
 * handset, so a handset typography edit does not carry over. The groups and size names are the
 * same, which lets shared styles refer to one token on both devices. The fontSize names are
 * checked against the keys of the tablet's textSizes, a type-only import.
 */
import type { TypographySet } from '../../components';
import type { textSizes } from './text-sizes';

/**
 * Where both devices set a lineHeight, the tablet's is 4 greater, as with label.medium at 20
 * against 16. The exceptions are title.small (22.4 against 19), title.xLarge (20 against 17) and
 * headline.small (27 against 17). Some entries differ in more than spacing: body.small moves from
 * a light to a bold face, and title.xSmall from bold to medium, both with a smaller size token.
 * title.xSmall is the one entry without a lineHeight.
 */
export const typography = {
  label: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxxs', lineHeight: 16, fontWeight: '500' },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xxxs', lineHeight: 16, letterSpacing: 0.4 },
    medium: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs', lineHeight: 20, fontWeight: '500' },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm', lineHeight: 26, fontWeight: '500' },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'xxs', lineHeight: 22 },
  },
  body: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs', lineHeight: 18, fontWeight: '500' },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xxs', lineHeight: 22, letterSpacing: 0.16 },
    medium: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm', lineHeight: 24, fontWeight: '500' },
    large: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'md', lineHeight: 28 },
    xLarge: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'msm', lineHeight: 26 },
  },
  title: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxxs', fontWeight: '500' },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'sm', lineHeight: 22.4 },
    medium: { fontFamily: 'BlackSans-CondensedMediumItalic', fontSize: 'xs', lineHeight: 21, fontWeight: '500' },
    large: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xs', lineHeight: 21, letterSpacing: 0.7 },
    xLarge: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs', lineHeight: 20, fontWeight: '500' },
  },
  headline: {
    xSmall: { fontFamily: 'BlackSans-SemiBold', fontSize: 'xs', lineHeight: 21 },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xs', lineHeight: 27 },
    medium: { fontFamily: 'BlackSans-Bold', fontSize: 'sm', lineHeight: 23 },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'msm', lineHeight: 26, fontWeight: '500' },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'sm', lineHeight: 26 },
  },
  display: {
    xSmall: { fontFamily: 'BlackSans-Bold', fontSize: 'md', lineHeight: 28 },
    small: { fontFamily: 'BlackSans-Bold', fontSize: 'lg', lineHeight: 33 },
    medium: { fontFamily: 'BlackSans-Bold', fontSize: 'xl', lineHeight: 36 },
    large: { fontFamily: 'BlackSans-Bold', fontSize: 'xxl', lineHeight: 40 },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'xxxl', lineHeight: 42 },
  },
} as const satisfies TypographySet<keyof typeof textSizes>;
