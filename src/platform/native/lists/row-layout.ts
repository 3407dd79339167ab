import type { NativeCatalogItem, NativeCatalogRail } from './types';

/** A row of cards as the list places it. All measures are in points. */
export interface CellRow {
  id: string;
  /** From the beginning of the list. */
  top: number;
  height: number;
  /** From the top of the row to its cards. */
  cardsTop: number;
  /** Where the first card begins, and where the cards that scroll past it vanish. */
  left: number;
  windowLeft: number;
  cardWidth: number;
  cardHeight: number;
  gap: number;
  radius: number;
  aspectRatio: string;
  items: readonly NativeCatalogItem[];
  /** The rail, for its header. */
  rail?: NativeCatalogRail;
}

/** Keeps the frame of a rail's first card clear of what stands beside the list. */
const RAIL_INSET = 12;

/** Width divided by height of "0-16x9". */
const readRatio = (key: string): number => {
  const [, width, height] = /(\d+(?:\.\d+)?)x(\d+(?:\.\d+)?)$/.exec(key) ?? [];
  return Number(width) / Number(height) || 16 / 9;
};

interface RailSpacings {
  cardSpacing: number;
  titleToCarouselSpacing: number;
}

export function layOutRails(rails: readonly NativeCatalogRail[], width: number, spacings: RailSpacings): CellRow[] {
  let top = 0;
  return rails.map((rail) => {
    const gap = rail.interCardSpacing ?? spacings.cardSpacing;
    // What stands between the cards, such as their ranks, stands before the first one too.
    const left = rail.leftPadding + (rail.containerLeftPadding ?? RAIL_INSET) + (rail.interCardSpacing ?? 0);
    const visible = Math.max(rail.cardStyle.noOfCardsVisible ?? 1, 1);
    const cardWidth = (width - left - Math.floor(visible) * gap) / visible;
    const cardHeight = cardWidth / readRatio(rail.imageAspectRatio);
    const texts = rail.titleStyle.lineHeight + (rail.subtitle ? rail.subtitleStyle.lineHeight : 0);
    const cardsTop = rail.paddingTop + texts + spacings.titleToCarouselSpacing;
    const row: CellRow = {
      id: rail.id,
      top,
      height: cardsTop + cardHeight + rail.paddingBottom + spacings.titleToCarouselSpacing,
      cardsTop,
      left,
      windowLeft: rail.leftPadding,
      cardWidth,
      cardHeight,
      gap,
      radius: rail.borderRadius ?? 0,
      aspectRatio: rail.imageAspectRatio,
      items: rail.resources,
      rail,
    };
    top += row.height;
    return row;
  });
}

interface GridSpacings {
  columns: number;
  cardSpacing: number;
  margin: number;
  topPadding: number;
}

/** A television may cut off so much at its right side, where neither a card nor its frame should stand. */
const EDGE = 56;

/** Grids don't tell how round their cards are. */
const GRID_CORNER = 12;

export function layOutGrid(items: readonly NativeCatalogItem[], width: number, spacings: GridSpacings): CellRow[] {
  const { columns, cardSpacing: gap, margin, topPadding } = spacings;
  const cardWidth = (width - margin - Math.max(margin, EDGE) - (columns - 1) * gap) / columns;
  const rows: CellRow[] = [];
  let top = 0;
  for (let first = 0; first < items.length; first += columns) {
    const row = items.slice(first, first + columns);
    const [{ imageAspectRatio, cardFooterSpacing }] = row;
    const cardHeight = cardWidth / readRatio(imageAspectRatio);
    const footer = typeof cardFooterSpacing === 'number' ? cardFooterSpacing : 0;
    const height = cardHeight + footer + gap;
    rows.push({
      id: String(first),
      top,
      height,
      cardsTop: topPadding,
      left: margin,
      windowLeft: margin,
      cardWidth,
      cardHeight,
      gap,
      radius: GRID_CORNER,
      aspectRatio: imageAspectRatio,
      items: row,
    });
    top += height;
  }
  return rows;
}

/** How far a row has to stand scrolled so that the card is whole, coming from where it stands now. */
export function scrollToCard(row: CellRow, index: number, width: number, scrolled: number): number {
  const step = row.cardWidth + row.gap;
  const start = index * step;
  const window = width - row.left - EDGE;
  const end = Math.max(row.items.length * step - row.gap - window, 0);
  if (start < scrolled) return start;
  return Math.max(start + row.cardWidth - window, Math.min(scrolled, end));
}
