/** The family as a text style takes it. Devices find a face by its name alone. */
export const fontStack = (family: string): string => family;
