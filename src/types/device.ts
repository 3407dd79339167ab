/**
 * Each table here is paired with a union type of the same name, so one import serves as both value
 * and type. `Object.freeze` blocks changes at run time, and `as const` keeps the literal texts.
 */
export const DeviceType = Object.freeze({
  Handset: 'Handset',
  Tablet: 'Tablet',
  Tv: 'Tv',
  Unknown: 'unknown',
} as const);
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType];

/** The screen classes; tables of looks are keyed by these texts. */
export const ScreenType = Object.freeze({
  Small: 'Small',
  Medium: 'Medium',
  Large: 'Large',
  ExtraLarge: 'Extra-Large',
} as const);
/**
 * Made of the values, so 'Extra-Large' fits it and the key 'ExtraLarge' doesn't.
 */
export type ScreenType = (typeof ScreenType)[keyof typeof ScreenType];

export const SupportedScreenOrientation = Object.freeze({
  Portrait: 'portrait',
  Landscape: 'landscape',
} as const);
export type SupportedScreenOrientation = (typeof SupportedScreenOrientation)[keyof typeof SupportedScreenOrientation];
