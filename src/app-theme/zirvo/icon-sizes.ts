export const iconSizes = {
  // The sizes don't grow with their names: ml and lg are smaller than msm and md.
  zero: 0,
  xxxs: 12,
  xxs: 20,
  xs: 24,
  sm: 32,
  msm: 40,
  md: 48,
  ml: 28,
  lg: 32,
  xl: 48,
  xxl: 64,
  xxxl: 72,
} as const;
