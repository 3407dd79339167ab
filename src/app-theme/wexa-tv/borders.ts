/**
 * Maps border width tokens to numbers from 0 to 8, in uneven steps.
 */
export const borders = {
  zero: 0,
  xxxs: 0.5,
  xxs: 1,
  xs: 1.5,
  sm: 2,
  msm: 3,
  md: 4,
  ml: 5.5,
  lg: 6,
  xl: 6.5,
  xxl: 7,
  xxxl: 8,
} as const;
