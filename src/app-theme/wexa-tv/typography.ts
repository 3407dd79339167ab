/*
 * Defines the text styles of this set in groups such as label, body and display, each with named
 * variants. Style records refer to them by a dotted name, group first, as in 'display.medium' or
 * 'body.large'. The font size is a key of the text size tokens, while line height and letter
 * spacing are plain numbers. The text sizes are imported as a type only, so this module needs
 * nothing from them at run time.
 */
import type { TypographySet } from '../../components';
import type { textSizes } from './text-sizes';

/**
 * The weight lies in the font family name, since no entry sets a fontWeight: going from medium to
 * bold means naming another family, and that name must match a font the app has loaded. A new
 * fontSize key must first exist in textSizes, or satisfies rejects it. Line heights don't follow
 * when a text size token changes, so check both together. Some variants differ in a single value:
 * headline.boldVariant2 and boldVariant3 share font, size and spacing, but have line heights of
 * 43.2 and 67.2. display.large and display.xLarge hold equal values as separate entries, so
 * editing one leaves the other as it was.
 */
export const typography = {
  label: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxxs' },
    small: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs' },
    medium: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xs', lineHeight: 24, letterSpacing: 1 },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm' },
    xLarge: { fontFamily: 'BlackSans-SemiBold', fontSize: 'md' },
    xxLarge: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'ml', lineHeight: 52, letterSpacing: 1.5 },
    boldVariant1: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xxs' },
  },
  body: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xxs', lineHeight: 22 },
    small: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xs', lineHeight: 24 },
    medium: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'msm', lineHeight: 33.8 },
    mediumSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm', lineHeight: 29 },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'ml', lineHeight: 39 },
    xLarge: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'lg', lineHeight: 42 },
    mediumVariant1: {
      fontFamily: 'BlackSans-CondensedMedium',
      fontSize: 'ml',
      lineHeight: 35.54,
      letterSpacing: 0.14809,
    },
  },
  title: {
    xSmall: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'xs' },
    small: { fontFamily: 'BlackSans-SemiBold', fontSize: 'xs' },
    medium: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'sm', lineHeight: 29 },
    large: { fontFamily: 'BlackSans-SemiBold', fontSize: 'ml', lineHeight: 36 },
    xLarge: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'lg', lineHeight: 38 },
    xxLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'lg', lineHeight: 38.4 },
  },
  headline: {
    xSmall: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'sm', lineHeight: 29 },
    small: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'sm', lineHeight: 31.2, letterSpacing: 1.2 },
    medium: { fontFamily: 'BlackSans-CondensedMediumItalic', fontSize: 'msm', lineHeight: 33.83 },
    mediumBold: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'msm', lineHeight: 33.8 },
    large: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'md', lineHeight: 36.4, letterSpacing: 1.4 },
    xLarge: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'md', lineHeight: 36.4, letterSpacing: 1.4 },
    boldVariant1: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'size30', lineHeight: 45, letterSpacing: 1.25 },
    boldVariant2: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'size36', lineHeight: 43.2, letterSpacing: 1.5 },
    boldVariant3: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'size36', lineHeight: 67.2, letterSpacing: 1.5 },
  },
  display: {
    xSmall: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'md', lineHeight: 34 },
    small: { fontFamily: 'BlackSans-Bold', fontSize: 'xl', lineHeight: 48 },
    medium: { fontFamily: 'BlackSans-Bold', fontSize: 'xxl', lineHeight: 58 },
    large: { fontFamily: 'BlackSans-Bold', fontSize: 'xxxl', lineHeight: 67 },
    xLarge: { fontFamily: 'BlackSans-Bold', fontSize: 'xxxl', lineHeight: 67 },
  },
  medium: {
    variant1: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'size36', lineHeight: 43.2 },
    variant2: { fontFamily: 'BlackSans-CondensedMedium', fontSize: 'md', lineHeight: 36.4 },
  },
  bold: {
    variant1: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'ml', lineHeight: 45, letterSpacing: 1.5 },
    variant2: { fontFamily: 'BlackSans-CondensedBold', fontSize: 'xxs', lineHeight: 21.6, letterSpacing: 0.9 },
    variant3: { fontFamily: 'BlackSans-Bold', fontSize: 'xs', lineHeight: 26, letterSpacing: 1 },
  },
} as const satisfies TypographySet<keyof typeof textSizes>;
