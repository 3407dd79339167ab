/** The family with what stands in until its face has arrived; without it the browser takes a serif. */
export const fontStack = (family: string): string => `${family}, system-ui, sans-serif`;
