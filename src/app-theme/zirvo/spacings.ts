export const spacings = {
  zero: 0,
  xxxxs: 2,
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
  // What the application's own screens ask for beside the names that every edition has.
  space4: 4,
  space6: 6,
  space40: 40,
} as const;
