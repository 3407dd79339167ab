import type { NativeCatalogItem, NativeViewProps } from '../../../src/platform/native';
import { type CellRow, layOutGrid, layOutRails, scrollToCard } from '../../../src/platform/native/lists/row-layout';
import type { View } from '../surface';
import { GROUP, type Region } from './regions';

/** How a native list stands: which row is its first one, and how far the cards of each have moved. */
interface Scrolling {
  row?: string;
  cards: Map<string, number>;
}

const titleOf = ({ originalResource, seeAllTitle }: NativeCatalogItem) =>
  (originalResource as { lon?: { n: string }[] } | undefined)?.lon?.[0]?.n ?? seeAllTitle;

/** What the application leaves to the native lists of a television: where their cards stand, and what they report. */
export class NativeCards {
  private readonly lists = new Map<number, Scrolling>();

  constructor(private readonly fire: (view: View, type: string, event: object) => void) {}

  private rowsOf({ view, frame }: Region): CellRow[] {
    const width = frame.right - frame.left;
    if (!width || !/^RN(Catalog|Grid)View$/.test(view.name)) return [];
    const { props } = view;
    return view.name === 'RNGridView'
      ? layOutGrid(props.data as never, width, props as unknown as NativeViewProps<'RNGridView'>)
      : layOutRails(props.data as never, width, props as unknown as NativeViewProps<'RNCatalogView'>);
  }
  private scrollingOf({ tag }: View, row = this.lists.get(tag)?.row): Scrolling {
    const scrolling = { row, cards: this.lists.get(tag)?.cards ?? new Map<string, number>() };
    this.lists.set(tag, scrolling);
    return scrolling;
  }

  /** Each rail is a group that remembers its card; a grid has none. */
  regionsOf = (list: Region): Region[] => {
    const rows = this.rowsOf(list);
    if (!rows.length) return [];
    const { view, frame } = list;
    const scrolling = this.scrollingOf(view);
    const first = rows.find(({ id }) => id === scrolling.row) ?? rows[0];
    // What the application hands over are arrays of its own world, which lack newer operations.
    return Array.from(rows, (row, rail) => {
      const top = frame.top + row.top - first.top + row.cardsTop;
      const start = frame.left + row.left - (scrolling.cards.get(row.id) ?? 0);
      const bottom = top + row.cardHeight;
      const region: Region = {
        key: `${list.key} ${row.id}`,
        view: { ...view, name: 'rail', props: row.rail ? GROUP : {}, children: [] },
        frame: { left: frame.left, right: frame.right, top, bottom },
        holder: list,
        regions: [],
      };
      region.regions = Array.from(row.items, (item, index) => {
        const left = start + index * (row.cardWidth + row.gap);
        const props = { focusable: true, isTVSelectable: true, accessibilityLabel: titleOf(item) };
        return {
          key: `${region.key} ${item.id}`,
          view: { ...view, name: 'card', props, children: [] },
          frame: { left, right: left + row.cardWidth, top, bottom },
          holder: region,
          regions: [],
          card: { rail, index },
        };
      });
      return region;
    });
  };

  /** The list scrolls to the card, and reports it. */
  focus(card: Region) {
    this.report(card, 'focus');
  }
  press(card: Region) {
    this.report(card, 'press');
  }
  private report({ card, holder }: Region, what: 'focus' | 'press') {
    const list = holder?.holder;
    if (!card || !list) return;
    const { view, frame } = list;
    const row = this.rowsOf(list)[card.rail];
    const item = { id: row.items[card.index].id };
    const itemIndex = card.rail * Number(view.props.columns) + card.index;
    if (what === 'press') {
      const press = { sectionIndex: card.rail, movie: item, section: { id: row.id } };
      this.fire(view, 'topItemPress', row.rail ? press : { item, itemIndex });
      return;
    }
    const { cards } = this.scrollingOf(view, row.id);
    const width = frame.right - frame.left;
    if (row.rail) cards.set(row.id, scrollToCard(row, card.index, width, cards.get(row.id) ?? 0));
    const place = row.rail ? { containerIndex: card.rail, containerId: row.id } : { itemIndex };
    this.fire(view, 'topFocused', { resource: item, ...place });
  }
}
