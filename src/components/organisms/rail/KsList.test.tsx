/*
 * Renders KsList with a theme and reads the result from the DOM: what it draws at first, how it
 * leads to the full list, the room it reserves, and which changes draw its cards again. Most tests
 * pass Card, which notes its props in a spy that they share. The others leave it out, because they
 * check what the library's own cards show.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { FlatList } from 'react-native';
import { expect, it, vi } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { renderThemed, themeOf } from '../../../../test/themed';
import type { ResourceRecord } from '../../../api';
import { RNComponentsEvents, RNComponentsGlobalEventsType } from '../../events';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { LocalizedTextsProvider } from '../../shared/localized-texts';
import { KsList } from './KsList';
import type { RailContainer } from './types';

const drawn = vi.fn();
function Card(props: KsResourceCardProps) {
  drawn(props);
  return (
    <button type="button" onClick={() => props.onPress?.(props)}>
      {props.id}
    </button>
  );
}
/**
 * The ids in the order of the row. Other elements with the role of a button, which aren't button
 * tags, are left out.
 */
const cards = () =>
  screen.getAllByRole('button').flatMap(({ tagName, textContent }) => (tagName === 'BUTTON' ? textContent : []));
/**
 * A count of nine is more than the one or two records that the tests deliver, which is what brings
 * the tile for the full list.
 */
const moreThanDelivered = {
  i: [{ count: 9, cu: 'https://service/rail' }],
  con_sa: { lon: [{ lang: 'en', n: 'All' }] },
};

it('draws nothing but its place until it knows its width', () => {
  renderThemed(<KsList data={containerOf(['a', 'b'])} CustomRenderItem={Card} />);
  expect(screen.queryByText('New films')).toBeNull();
  expect(screen.queryByText('a')).toBeNull();
});

it('begins with the cards that can be seen, and one more', () => {
  const style = { cardTemplate: 'cardTemplate1', noOfCardsVisible: 2.2 } as const;
  const data = containerOf(['a', 'b', 'c', 'd', 'e', 'f'], style);
  renderThemed(<KsList data={data} listWidth={400} CustomRenderItem={Card} />);
  // A width of 2.2 cards touches three of them, and one more makes four out of six.
  expect(cards()).toEqual(['a', 'b', 'c', 'd']);
});

it('leads to the full list from its last tile and from its title', () => {
  const onPressResource = vi.fn();
  const data = containerOf(['a', 'b'], undefined, moreThanDelivered);
  const { rerender } = renderThemed(
    <KsList data={data} listWidth={400} CustomRenderItem={Card} onPressResource={onPressResource} />,
  );
  expect(cards()).toEqual(['a', 'b', 'viewAll']);
  fireEvent.click(screen.getByText('New films'));
  // The title hands over the same record that the tile stands for, the one behind the two
  // delivered.
  expect(onPressResource).toHaveBeenCalledWith(data.resources[2]);

  rerender(<KsList data={data} listWidth={400} CustomRenderItem={Card} enableSeeAllCardAsTile={false} />);
  expect(cards()).toEqual(['a', 'b']);
});

it('names the full list on the tile behind round cards, for which a phone has no look of its own', () => {
  const data = containerOf(['a'], undefined, { ...moreThanDelivered, con_dcr: ['rounded_rail'] });
  // Without the header, the text can only come from the tile.
  renderThemed(<KsList data={data} listWidth={400} hideSectionHeader />);
  expect(screen.getByText('All')).toBeTruthy();
});

it('leaves far cards the room that they took, gaps and the numbers of a ranking included', async () => {
  const { spacings } = await themeOf('wexa');
  const ranking = { cardTemplate: 'numberCardTemplate', noOfCardsVisible: 2, resourceSeparatorWidth: 'sm' } as const;
  let row: FlatList<ResourceRecord> | undefined;
  const keep = (list: FlatList<ResourceRecord>) => {
    row = list;
  };
  renderThemed(
    <KsList data={containerOf(['a', 'b'], ranking)} listWidth={400} CustomRenderItem={Card} getFlatListRef={keep} />,
  );
  // The expected room is built from the width that the card really got, so the test holds for
  // whatever width the theme leads to.
  const [{ resourceWidth }] = drawn.mock.lastCall ?? [];
  const { sm = 0, numberCardSpace = 0 } = spacings as Record<string, number | undefined>;
  const placeOf = (index: number) => row?.props.getItemLayout?.(null, index);
  const room = resourceWidth + Math.floor(numberCardSpace);
  // The gap belongs to the card before it, and the last card has none. With a width of 150, a
  // number space of 40.5 and a gap of 8, the room is 190: the first card takes 198, and the second
  // begins at 198 and takes 190.
  expect(placeOf(0)).toEqual({ index: 0, offset: 0, length: room + sm });
  expect(placeOf(1)).toEqual({ index: 1, offset: room + sm, length: room });
});

it('stays as it is for equal records and other handlers, and shows what the viewer has watched since', () => {
  const data = containerOf(['a', 'b']);
  const { rerender } = renderThemed(<KsList data={data} listWidth={400} CustomRenderItem={Card} />);
  drawn.mockClear();
  // New objects with equal fields: a comparison by identity would draw the cards again.
  const copies = data.resources.map((record) => ({ ...record }));
  rerender(
    <KsList data={{ ...data, resources: copies }} listWidth={400} CustomRenderItem={Card} onFocused={vi.fn()} />,
  );
  expect(drawn).not.toHaveBeenCalled();

  const watched = [{ ...copies[0], progressOffset: 60 }, copies[1]];
  rerender(<KsList data={{ ...data, resources: watched }} listWidth={400} CustomRenderItem={Card} />);
  expect(drawn).toHaveBeenCalledWith(expect.objectContaining({ id: 'a', progressOffset: 60 }));
});

it('asks once for the premium mark of each record, and again after a purchase', () => {
  const question = RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS;
  const asked: string[] = [];
  const answer = (isEntitled: boolean) =>
    RNComponentsEvents.on(question, ({ id }, reply) => {
      asked.push(id);
      reply({ isPremium: true, isEntitled });
    });
  const unbind = answer(false);
  renderThemed(<KsList data={containerOf(['a', 'b'])} listWidth={400} CustomRenderItem={Card} />);
  expect(drawn).toHaveBeenLastCalledWith(
    expect.objectContaining({ preComputedPremiumStatus: { isPremium: true, isEntitled: false } }),
  );
  // Each id stands here once, however often its card was drawn.
  expect(asked).toEqual(['a', 'b']);

  let unbindNext = () => {};
  // The old answer has to go before the new one comes, or both would reply. Nothing else changes
  // here, so the new listener alone must make the rail ask again.
  act(() => {
    unbind();
    unbindNext = answer(true);
  });
  expect(drawn).toHaveBeenLastCalledWith(
    expect.objectContaining({ preComputedPremiumStatus: { isPremium: true, isEntitled: true } }),
  );
  // The emitter is shared, so a listener left behind would answer the next test too.
  unbindNext();
});

it('draws on its cards what has changed: a purchase, the record that plays, how far the viewer has come', async () => {
  const theme = await themeOf('wexa');
  const cardOverlay = {
    defaultCardOverlayTemplate: { playStateTagStyleKey: 'runtimeTag', progressBarStyleKey: 'vodProgressBarStyle' },
  };
  const question = RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS;
  // Gives back the record's own isPremium, so that the mark appears only when the record changes.
  const unbind = RNComponentsEvents.on(question, ({ isPremium }, reply) => reply({ isPremium, isEntitled: false }));
  const data = containerOf(['a', 'b'], undefined, {
    cd: [
      { id: 'a', rt: 100, ut: '1' },
      { id: 'b', ut: '1' },
    ],
  });
  const [first, second] = data.resources;
  const rail = (resources: ResourceRecord[], more: Partial<RailContainer> = {}) => (
    <LocalizedTextsProvider localizedTexts={{ uiLibrary: { playing: 'PLAYING' } }}>
      <KsList data={{ ...data, resources, ...more }} listWidth={400} />
    </LocalizedTextsProvider>
  );
  const { rerender, container } = renderThemed(rail([first, second]), {
    theme: { ...theme, molecules: { ...theme.molecules, cardOverlay } },
  });
  // An offset of 60_000 in a record with an rt of 100 fills 60%, so the offset counts in
  // thousandths of the unit of rt.
  const filled = () => container.querySelector('[style*="width: 60%"]');
  // None of the three marks may be there yet, or finding them later would prove nothing.
  expect([filled(), screen.queryByText('PLAYING'), screen.queryByTestId('icon:ic_premium_logo')]).toEqual([
    null,
    null,
    null,
  ]);

  const watched = { ...first, progressOffset: 60_000 };
  rerender(rail([watched, second]));
  expect(filled()).not.toBeNull();
  rerender(rail([watched, second], { nowPlayingResource: second }));
  expect(screen.getByText('PLAYING')).toBeTruthy();
  // This render no longer passes nowPlayingResource, so the playing tag has to go while the
  // premium mark comes.
  rerender(rail([watched, { ...second, isPremium: true }]));
  expect(screen.getByTestId('icon:ic_premium_logo')).toBeTruthy();
  expect(screen.queryByText('PLAYING')).toBeNull();
  unbind();
});
