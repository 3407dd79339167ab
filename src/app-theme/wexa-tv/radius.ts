/**
 * Corner radii by name; full is large enough to round off ends completely.
 */
export const radius = {
  zero: 0,
  xs: 6,
  sm: 8,
  md: 12,
  lg: 16,
  xl: 28,
  xxl: 32,
  full: 9999,
  radius30: 30,
  radius10: 10,
  radius18: 18,
} as const;
