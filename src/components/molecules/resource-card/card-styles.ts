import type { CardStyle } from '../../../types';
import type { KsResourceCardProps } from './types';

/**
 * What a card shows beyond the properties that it's drawn again for: watching, buying and the player beside a list
 * change them.
 */
const SHOWN = [
  'progressOffset',
  'isFullyWatched',
  'isNowPlaying',
  'isUpNext',
  'didFinishPlayback',
  'preComputedPremiumStatus',
] as const satisfies readonly (keyof KsResourceCardProps)[];

type Shown = Partial<Pick<KsResourceCardProps, (typeof SHOWN)[number]>>;

/** For the record at a place of the list, and what the list says about it. */
export type CardStyles = (place: number, record: Shown, state?: Shown) => CardStyle;

/**
 * Gives each place of a list the same look as a style of its own. It stays the same one as long as the card there would
 * look the same, and is another one as soon as it wouldn't: a new style draws a card again.
 */
export function createCardStyles(look: CardStyle): CardStyles {
  const places = new Map<number, { shown: readonly unknown[]; style: CardStyle }>();
  return (place, record, state = {}) => {
    const shown = SHOWN.map((name) => state[name] ?? record[name]);
    const last = places.get(place);
    if (last && shown.every((value, index) => value === last.shown[index])) return last.style;
    const style = { ...look };
    places.set(place, { shown, style });
    return style;
  };
}
