import type { EditionKey } from '../../utils';

const inter = () => import('./inter.css');

const SHEETS: Readonly<Record<EditionKey, readonly (() => Promise<unknown>)[]>> = {
  wexa: [() => import('./black-sans.css')],
  zirvo: [inter, () => import('./noto-sans.css')],
  vy: [inter],
  brel: [inter],
};

/**
 * Makes the font names of an edition known to the page, without holding up its first screen. A face itself is fetched
 * when a text uses it.
 */
export async function declareFonts(edition: EditionKey): Promise<void> {
  // Without its sheet an edition is still readable, in the browser's own letters.
  await Promise.allSettled(SHEETS[edition].map((load) => load()));
}
