export const sizes = {
  zero: 0,
  xxxs: 4,
  xxs: 8,
  xs: 12,
  sm: 16,
  msm: 20,
  md: 24,
  ml: 28,
  lg: 32,
  xl: 48,
  xxl: 64,
  xxxl: 80,
} as const;
