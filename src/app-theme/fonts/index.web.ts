import { comesLater } from '../../platform/line';
import type { EditionKey } from '../../utils';

interface Sheet {
  load: () => Promise<unknown>;
  /** What the first pages are written in. */
  firstFaces: readonly string[];
}

const blackSans: Sheet = {
  load: () => import('./black-sans.css'),
  firstFaces: [
    '500 1em BlackSans-CondensedMedium',
    '700 1em BlackSans-CondensedMedium',
    '400 1em BlackSans-CondensedBold',
    '400 1em BlackSans-SemiBold',
    '400 1em BlackSans-Bold',
  ],
};
const inter: Sheet = {
  load: () => import('./inter.css'),
  firstFaces: ['400 1em Inter', '500 1em Inter', '600 1em Inter', '700 1em Inter'],
};
const notoSans: Sheet = { load: () => import('./noto-sans.css'), firstFaces: [] };

const SHEETS: Readonly<Record<EditionKey, readonly Sheet[]>> = {
  wexa: [blackSans],
  zirvo: [inter, notoSans],
  vy: [inter],
  brel: [inter],
};

/**
 * Makes the font names of an edition known to the page, without holding up its first screen. The first faces are fetched
 * before there are texts that would change their shape with them, the others when a text uses them.
 */
export async function declareFonts(edition: EditionKey): Promise<void> {
  const declare = async ({ load, firstFaces }: Sheet) => {
    await load();
    comesLater(async () => Promise.all(firstFaces.map((face) => document.fonts.load(face))));
  };
  // Without its sheet an edition is still readable, in the browser's own letters.
  await Promise.allSettled(SHEETS[edition].map(declare));
}
