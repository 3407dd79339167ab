import type { TypographySet } from '../../components';
import type { textSizes } from './text-sizes';

export const typography = {
  label: {
    xSmall: { fontFamily: 'Inter', fontSize: 'xxxs', fontWeight: 400, lineHeight: 14, letterSpacing: 0 },
    small: { fontFamily: 'Inter', fontSize: 'xxs', fontWeight: 400, lineHeight: 16, letterSpacing: 0 },
    medium: { fontFamily: 'Inter', fontSize: 'xxs', fontWeight: 500, lineHeight: 16, letterSpacing: 0 },
    large: { fontFamily: 'Inter', fontSize: 'xs', fontWeight: 500, lineHeight: 20, letterSpacing: 0 },
    xLarge: { fontFamily: 'Inter', fontSize: 'sm', fontWeight: 500, lineHeight: 24, letterSpacing: 0 },
  },
  body: {
    xSmall: { fontFamily: 'Inter', fontSize: 'sm', fontWeight: 400, lineHeight: 24, letterSpacing: 0 },
    small: { fontFamily: 'Inter', fontSize: 'msm', fontWeight: 400, lineHeight: 28, letterSpacing: 0 },
    medium: { fontFamily: 'Inter', fontSize: 'md', fontWeight: 400, lineHeight: 32, letterSpacing: 0 },
    large: { fontFamily: 'Inter', fontSize: 'md', fontWeight: 500, lineHeight: 32, letterSpacing: 0 },
    xLarge: { fontFamily: 'Inter', fontSize: 'md', fontWeight: 600, lineHeight: 32, letterSpacing: 0 },
  },
  title: {
    xSmall: { fontFamily: 'Inter', fontSize: 'msm', fontWeight: 500, lineHeight: 29, letterSpacing: 0 },
    small: { fontFamily: 'Inter', fontSize: 'md', fontWeight: 500, lineHeight: 32, letterSpacing: 0 },
    medium: { fontFamily: 'Inter', fontSize: 'ml', fontWeight: 500, lineHeight: 36, letterSpacing: 0 },
    large: { fontFamily: 'Inter', fontSize: 'ml', fontWeight: 700, lineHeight: 36, letterSpacing: 0 },
    xLarge: { fontFamily: 'Inter', fontSize: 'lg', fontWeight: 500, lineHeight: 40, letterSpacing: 0 },
  },
  headline: {
    xSmall: { fontFamily: 'Inter', fontSize: 'msm', fontWeight: 400, lineHeight: 28, letterSpacing: 0 },
    small: { fontFamily: 'Inter', fontSize: 'md', fontWeight: 400, lineHeight: 32, letterSpacing: 0 },
    medium: { fontFamily: 'Inter', fontSize: 'lg', fontWeight: 400, lineHeight: 40, letterSpacing: 0 },
    large: { fontFamily: 'Inter', fontSize: 'xl', fontWeight: 400, lineHeight: 44, letterSpacing: 0 },
    xLarge: { fontFamily: 'Inter', fontSize: 'xl', fontWeight: 400, lineHeight: 48, letterSpacing: 0 },
  },
  display: {
    xSmall: { fontFamily: 'Inter', fontSize: 'lg', fontWeight: 600, lineHeight: 40, letterSpacing: 0 },
    small: { fontFamily: 'Inter', fontSize: 'xl', fontWeight: 600, lineHeight: 44, letterSpacing: 0 },
    medium: { fontFamily: 'Inter', fontSize: 'xxl', fontWeight: 700, lineHeight: 56, letterSpacing: 0 },
    large: { fontFamily: 'Inter', fontSize: 'xxxl', fontWeight: 700, lineHeight: 72, letterSpacing: 0 },
    xLarge: { fontFamily: 'Inter', fontSize: 'xxxl', fontWeight: 700, lineHeight: 72, letterSpacing: 0 },
  },
} as const satisfies TypographySet<keyof typeof textSizes>;
