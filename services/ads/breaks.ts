import { passAskedBy } from '../content/entitled';
import type { Library } from '../content/library';
import type { Period } from '../media/dash';
import { ADS, PIECE_SECONDS } from '../media/reels';
import type { Settings } from '../settings';

const WITH_ADS = ['movie', 'tvepisode', 'webepisode'];

/** Where a title stops for advertisements, in seconds. What needs a pass has none. */
export const breaksOf = (library: Library, id: string, { adBreaks }: Settings): number[] => {
  const record = library.find(id);
  if (!record || !WITH_ADS.includes(record.cty) || passAskedBy(record)) return [];
  // Films can be cut only between their pieces.
  return (adBreaks ?? library.adBreaks(id))
    .map((at) => Math.round(at / PIECE_SECONDS) * PIECE_SECONDS)
    .filter((at) => at < Number(record.rt));
};

export interface ShownAd {
  /** Of its own in each break. */
  id: string;
  name: string;
  /** When it begins in the film with all its advertisements, in seconds. */
  start: number;
  seconds: number;
  /** Where it begins in the reel of advertisements. */
  from: number;
}

export interface AdBreak {
  start: number;
  seconds: number;
  ads: ShownAd[];
}

const breakSeconds = ADS.reduce((sum, { seconds }) => sum + seconds, 0);

export const adBreaks = (breaks: number[]): AdBreak[] =>
  breaks.map((at, index) => {
    const start = at + index * breakSeconds;
    let from = 0;
    const ads = ADS.map(({ id, name, seconds }) => {
      const ad = { id: `${id}-${index + 1}`, name, start: start + from, seconds, from };
      from += seconds;
      return ad;
    });
    return { start, seconds: breakSeconds, ads };
  });

/** The film with its advertisements, piece by piece. */
export function stitched(seconds: number, breaks: number[], adPieces: (ad: ShownAd) => Period['pieces']): Period[] {
  const cuts = [0, ...breaks, seconds];
  return cuts.slice(1).flatMap((to, index) => {
    const from = cuts[index];
    const film: Period[] = to > from ? [{ id: `film-${index + 1}`, reel: 'film', from, to, subtitles: true }] : [];
    const ads = adBreaks(breaks)[index]?.ads ?? [];
    return [
      ...film,
      ...ads.map((ad): Period => {
        return { id: ad.id, reel: 'ads', from: ad.from, to: ad.from + ad.seconds, pieces: adPieces(ad) };
      }),
    ];
  });
}
