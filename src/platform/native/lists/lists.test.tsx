/*
 * Sends keys and clicks to the two lists and checks which cards report the focus or a press. All
 * input goes to one element with the role of a link, which stands for whichever card has the
 * focus. Callbacks write ids to a shared array that is emptied before each round of input, so a
 * result covers that round alone. Each test waits for the link before it sends anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { flushSync } from 'react-dom';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { layOut } from '../../../../test/layout';
import { registerPageComponent } from '../page-components';
import { CatalogView } from './CatalogView';
import { GridView } from './GridView';
import { LIST_CELL, type ListCellProps, type NativeCatalogItem, type NativeCatalogRail } from './types';

const items = (rail: string, count: number): NativeCatalogItem[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${rail}${index}`,
    imageAspectRatio: '0-16x9',
    isPremium: false,
    isEntitled: true,
    cardStyle: {},
    seeAllTitle: '',
  }));
const text = { fontSize: 20, fontWeight: '500', lineHeight: 30, textColor: '#fff' };
/**
 * With these measures, a width of 1000 and gaps of 10, cards begin at 100 + 12 = 112 and are (1000
 * - 112 - 4 * 10) / 4 = 212 wide.
 */
const rail = (id: string, count: number): NativeCatalogRail => ({
  id,
  title: `Rail ${id}`,
  subtitle: '',
  titleStyle: text,
  subtitleStyle: text,
  layout: 'carousel',
  style: 'regular',
  imageAspectRatio: '0-16x9',
  cardStyle: { noOfCardsVisible: 4 },
  paddingTop: 0,
  paddingBottom: 0,
  leftPadding: 100,
  isSponsored: false,
  backgroundImageUrl: '',
  logoUrl: '',
  resources: items(id, count),
});
const rails = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j'].map((id) => rail(id, 20));

const frame = () => screen.getByRole('link');
/** The cards that the focus went over. */
let visited: string[] = [];
/**
 * Looks the frame up anew for each key, since a move may render it again. A key that moves nothing
 * adds no id to the result.
 */
const press = (...keys: string[]) => {
  visited = [];
  for (const key of keys) fireEvent.keyDown(frame(), { key });
  return visited.join(' ');
};

beforeEach(() => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  layOut(1000, 600);
  // Each card shows just its id in a paragraph, so tests can find cards by text and count them by
  // tag.
  registerPageComponent<ListCellProps>(LIST_CELL, ({ data }) => <p>{data.id}</p>);
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  history.replaceState(null, '', '/');
});

it('moves through rails card by card, enters each where it was left, and draws only what is near', async () => {
  const onItemPress = vi.fn();
  render(
    <CatalogView
      data={rails}
      cardSpacing={10}
      titleToCarouselSpacing={10}
      previewHeight={0}
      onFocused={({ nativeEvent: { resource } }) => visited.push(resource.id)}
      onItemPress={({ nativeEvent: { movie, section, sectionIndex } }) =>
        onItemPress(movie.id, section.id, sectionIndex)
      }
    />,
  );
  await screen.findByRole('link');
  // Down from a2 enters b at b0, not at b2: each rail keeps its own place, which is why the way
  // back leads to a2 and then b1.
  expect(press('ArrowRight', 'ArrowRight', 'ArrowDown', 'ArrowRight', 'ArrowUp', 'ArrowDown')).toBe(
    'a1 a2 b0 b1 a2 b1',
  );
  // From b1 only 18 cards are left, so the other 12 presses must report nothing.
  expect(press(...Array<string>(30).fill('ArrowRight'))).toMatch(/^b2 b3 .* b19$/);
  fireEvent.click(frame());
  expect(onItemPress).toHaveBeenCalledExactlyOnceWith('b19', 'b', 1);
  screen.getByText('b19');
  // The query compares the whole text, so b19 doesn't pass for b1.
  expect(screen.queryByText('b1')).toBeNull();
  // The data holds 10 * 20 = 200 cards.
  expect(document.querySelectorAll('p').length).toBeLessThan(50);

  // Beyond the first card and the first rail lies the page.
  expect(press('ArrowUp', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'ArrowUp')).toBe('a2 a1 a0');
});

it('sketches rails that a quick viewer reaches before there was time to draw them', async () => {
  render(
    <CatalogView
      data={rails}
      cardSpacing={10}
      titleToCarouselSpacing={10}
      previewHeight={0}
      onFocused={() => {}}
      onItemPress={() => {}}
    />,
  );
  await screen.findByRole('link');
  // The outer act holds scheduled work back until its callback returns, while flushSync renders
  // each press at once. That leaves the moment in which rail g has its title but no cards.
  act(() => {
    for (let presses = 0; presses < 6; presses++) flushSync(() => void press('ArrowDown'));
    screen.getByText('Rail g');
    expect(screen.queryByText('g0')).toBeNull();
  });
  // Leaving act has finished the work held back, so no waiting is needed.
  screen.getByText('g0');
});

it('keeps to its column in a grid, whose last row may be short', async () => {
  render(
    <GridView
      data={items('g', 8)}
      columns={3}
      cardSpacing={10}
      margin={10}
      topPadding={10}
      previewHeight={0}
      onFocused={({ nativeEvent: { resource, itemIndex } }) => visited.push(`${resource.id}=${itemIndex}`)}
      onItemPress={() => {}}
    />,
  );
  await screen.findByRole('link');
  // Rows hold 3, 3 and 2 cards. The third press to the right stops at the row's end; down from g5
  // finds no third card and lands on g7, and up then keeps that column and reaches g4.
  expect(press('ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowDown', 'ArrowDown', 'ArrowUp')).toBe(
    'g1=1 g2=2 g5=5 g7=7 g4=4',
  );
});

it('keeps the focus on its card when the list changes, and beside it when the card is gone', async () => {
  const list = (data: NativeCatalogRail[]) => (
    <CatalogView
      data={data}
      cardSpacing={10}
      titleToCarouselSpacing={10}
      previewHeight={0}
      onFocused={({ nativeEvent: { resource } }) => visited.push(resource.id)}
      onItemPress={({ nativeEvent: { movie } }) => visited.push(`press ${movie.id}`)}
    />
  );
  const withCards = (id: string, ...cards: string[]) => ({
    ...rail(id, 0),
    resources: cards.map((card) => ({ ...items(id, 1)[0], id: card })),
  });
  const { rerender } = render(list([withCards('a', 'a0'), withCards('b', 'b0', 'b1', 'b2'), withCards('c', 'c0')]));
  await screen.findByRole('link');
  act(() => frame().focus());
  press('ArrowDown', 'ArrowRight');
  // Rerenders the same mounted list, so its focus carries over; the click then tells which card
  // holds it.
  const change = (...data: NativeCatalogRail[]) => {
    visited = [];
    rerender(list(data));
    fireEvent.click(frame());
    return visited.join(' ');
  };
  const others = [withCards('a', 'a0'), withCards('c', 'c0')];
  expect(change(others[0], withCards('b', 'b1', 'b0', 'b2'), others[1])).toBe('b1 press b1');
  // b1 stood first in its rail and is gone, so the card now in first place takes the focus.
  expect(change(others[0], withCards('b', 'b3', 'b2'), others[1])).toBe('b3 press b3');
  // With the whole rail gone, the one that moved up to its index takes over.
  expect(change(...others)).toBe('c0 press c0');
});
