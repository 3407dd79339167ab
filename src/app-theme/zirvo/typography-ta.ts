import type { TypographySet } from '../../components';
import type { textSizes } from './text-sizes';

export const typography = {
  label: {
    xSmall: {
      fontFamily: 'NotoSansTamil-Regular',
      fontSize: 'xxxs',
      fontWeight: 400,
      lineHeight: 14,
      letterSpacing: 0,
    },
    small: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'xxs', fontWeight: 400, lineHeight: 16, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'xxs', fontWeight: 500, lineHeight: 16, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'xs', fontWeight: 500, lineHeight: 20, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'sm', fontWeight: 500, lineHeight: 24, letterSpacing: 0 },
  },
  body: {
    xSmall: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'sm', fontWeight: 400, lineHeight: 24, letterSpacing: 0 },
    small: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'msm', fontWeight: 400, lineHeight: 28, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'md', fontWeight: 400, lineHeight: 32, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'md', fontWeight: 500, lineHeight: 32, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTamil-SemiBold', fontSize: 'md', fontWeight: 600, lineHeight: 32, letterSpacing: 0 },
  },
  title: {
    xSmall: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'msm', fontWeight: 500, lineHeight: 28, letterSpacing: 0 },
    small: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'md', fontWeight: 500, lineHeight: 32, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTelugu-Medium', fontSize: 'ml', fontWeight: 500, lineHeight: 36, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTamil-Bold', fontSize: 'ml', fontWeight: 700, lineHeight: 36, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTamil-Bold', fontSize: 'lg', fontWeight: 500, lineHeight: 40, letterSpacing: 0 },
  },
  headline: {
    xSmall: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'msm', fontWeight: 400, lineHeight: 28, letterSpacing: 0 },
    small: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'md', fontWeight: 400, lineHeight: 32, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'lg', fontWeight: 400, lineHeight: 40, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'xxl', fontWeight: 400, lineHeight: 44, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTamil-Regular', fontSize: 'xxl', fontWeight: 400, lineHeight: 44, letterSpacing: 0 },
  },
  display: {
    xSmall: { fontFamily: 'NotoSansTamil-SemiBold', fontSize: 'lg', fontWeight: 600, lineHeight: 40, letterSpacing: 0 },
    small: { fontFamily: 'NotoSansTamil-SemiBold', fontSize: 'xl', fontWeight: 600, lineHeight: 44, letterSpacing: 0 },
    medium: { fontFamily: 'NotoSansTamil-Bold', fontSize: 'xxl', fontWeight: 700, lineHeight: 56, letterSpacing: 0 },
    large: { fontFamily: 'NotoSansTamil-Bold', fontSize: 'xxxl', fontWeight: 700, lineHeight: 72, letterSpacing: 0 },
    xLarge: { fontFamily: 'NotoSansTamil-Bold', fontSize: 'xxxl', fontWeight: 700, lineHeight: 72, letterSpacing: 0 },
  },
} as const satisfies TypographySet<keyof typeof textSizes>;
