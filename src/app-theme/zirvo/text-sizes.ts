export const textSizes = {
  xxxs: 10,
  xxs: 12,
  xs: 14,
  sm: 16,
  msm: 20,
  md: 24,
  ml: 28,
  lg: 32,
  xl: 36,
  xxl: 48,
  xxxl: 64,
} as const;
