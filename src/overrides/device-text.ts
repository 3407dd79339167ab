import { ScreenType } from '../types';
import { normalizeText, useDimensions } from '../utils';

/** Texts are broken into lines for phones; wider screens break them themselves. */
export function useDeviceText() {
  const { screenType } = useDimensions();
  const processText = (text?: string): string | undefined =>
    screenType === ScreenType.Small ? text : normalizeText(text);
  return { processText };
}
