/**
 * Maps radius token names to numbers, with full at 9999 far above the rest.
 */
export const radius = {
  zero: 0,
  xxxs: 2,
  xxs: 3,
  xs: 4,
  sm: 6,
  md: 8,
  lg: 12,
  xl: 16,
  xxl: 20,
  full: 9999,
  radius10: 10,
} as const;
