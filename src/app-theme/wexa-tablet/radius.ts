/**
 * Defines the tablet radius scale on its own, with xs to xxl each 2 above the handset values.
 */
export const radius = {
  zero: 0,
  xs: 6,
  sm: 8,
  md: 10,
  lg: 14,
  xl: 18,
  xxl: 22,
  full: 9999,
  rad3: 3,
  rad4: 4,
} as const;
