/**
 * Maps text size tokens to numbers, from 10 to 32 in steps of 2.
 */
export const textSizes = {
  xxxs: 10,
  xxs: 12,
  xs: 14,
  sm: 16,
  msm: 18,
  md: 20,
  ml: 22,
  lg: 24,
  xl: 26,
  xxl: 28,
  xxxl: 30,
  xxxxl: 32,
} as const;
