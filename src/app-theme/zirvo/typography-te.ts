import type { TypographySet } from '../../components';
import type { textSizes } from './text-sizes';

export const typography = {
  label: {
    xSmall: {
      fontFamily: 'NotoSansTelugu-Regular',
      fontSize: 'xxxs',
      fontWeight: 400,
      lineHeight: 14,
      letterSpacing: 0,
    },
    small: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'xxs', fontWeight: 400, lineHeight: 16, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'xxs', fontWeight: 500, lineHeight: 16, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'xs', fontWeight: 500, lineHeight: 20, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'sm', fontWeight: 500, lineHeight: 24, letterSpacing: 0 },
  },
  body: {
    xSmall: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'sm', fontWeight: 400, lineHeight: 24, letterSpacing: 0 },
    small: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'msm', fontWeight: 400, lineHeight: 28, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'md', fontWeight: 400, lineHeight: 32, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'md', fontWeight: 500, lineHeight: 32, letterSpacing: 0 },
    xLarge: {
      fontFamily: 'NotoSansTelugu-SemiBold',
      fontSize: 'md',
      fontWeight: 600,
      lineHeight: 32,
      letterSpacing: 0,
    },
  },
  title: {
    xSmall: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'msm', fontWeight: 500, lineHeight: 29, letterSpacing: 0 },
    small: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'md', fontWeight: 500, lineHeight: 32, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'ml', fontWeight: 500, lineHeight: 36, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Bold', fontSize: 'ml', fontWeight: 700, lineHeight: 36, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTelugu-Bold', fontSize: 'lg', fontWeight: 500, lineHeight: 40, letterSpacing: 0 },
  },
  headline: {
    xSmall: {
      fontFamily: 'NotoSansTelugu-Regular',
      fontSize: 'msm',
      fontWeight: 400,
      lineHeight: 28,
      letterSpacing: 0,
    },
    small: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'md', fontWeight: 400, lineHeight: 32, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'lg', fontWeight: 400, lineHeight: 40, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 'xl', fontWeight: 400, lineHeight: 44, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTelugu-Regular', fontSize: 40, fontWeight: 400, lineHeight: 48, letterSpacing: 0 },
  },
  display: {
    xSmall: {
      fontFamily: 'NotoSansTelugu-SemiBold',
      fontSize: 'lg',
      fontWeight: 600,
      lineHeight: 40,
      letterSpacing: 0,
    },
    small: { fontFamily: 'NotoSansTelugu-SemiBold', fontSize: 'xl', fontWeight: 600, lineHeight: 44, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Bold', fontSize: 'xxl', fontWeight: 700, lineHeight: 56, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Bold', fontSize: 'xxxl', fontWeight: 700, lineHeight: 72, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTelugu-Bold', fontSize: 'xxxl', fontWeight: 700, lineHeight: 72, letterSpacing: 0 },
  },
} as const satisfies TypographySet<keyof typeof textSizes>;
