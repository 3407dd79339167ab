/**
 * Corner radii by name, rising from zero to full.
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
} as const;
