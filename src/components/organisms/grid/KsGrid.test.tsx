import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { layOut } from '../../../../test/layout';
import { renderThemed } from '../../../../test/themed';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { KsGrid } from './KsGrid';
import { estimateRowHeight } from './RecyclingGrid';

function Card({ id, onPress, cardStyle, resourceWidth, imageAspectRatio }: KsResourceCardProps) {
  return (
    <button
      type="button"
      title={`${cardStyle.cardTemplate} ${imageAspectRatio} ${resourceWidth}`}
      onClick={() => onPress?.({ cardStyle })}
    >
      {id}
    </button>
  );
}
const sharedWith = { numColumns: 3, noOfCardsVisible: 3, resourceSeparatorWidth: 8, CustomRenderItem: Card };
const { resources } = containerOf(['a', 'b', 'c', 'd'], undefined, { i: [{ count: 9 }] });

beforeEach(() => layOut(400));

it('shares its measured width among the columns and hands back the record with its place', async () => {
  const onResourcePress = vi.fn();
  renderThemed(
    <KsGrid
      {...sharedWith}
      data={resources}
      cardTemplate="cardTemplate1"
      listHorizontalPaddingOffset={[16, 16]}
      onResourcePress={onResourcePress}
      context="search"
    />,
  );
  const card = await screen.findByText('b');
  expect(card.title).toBe(`cardTemplate1 16x9 ${(368 - 2 * 8) / 3}`);
  expect(screen.getByText('viewAll').title).toContain('seeAllCardTemplate');
  fireEvent.click(card);
  expect(onResourcePress).toHaveBeenCalledWith(resources[1], 1, 'search');
});

it('leaves room beside the cards only, so that an incomplete row begins like the others', async () => {
  renderThemed(<KsGrid {...sharedWith} data={resources.slice(0, 4)} />);
  const cells = (await screen.findAllByTitle(/16x9/)).map(({ parentElement }) => parentElement?.style.marginRight);
  expect(cells).toEqual(['8px', '8px', '0px', '0px']);
});

it('stays the same list with more columns, so that its viewer keeps their place', async () => {
  const { rerender } = renderThemed(<KsGrid {...sharedWith} data={resources} />);
  const findList = async () => (await screen.findByText('b')).closest('[class*="overflowY"]');
  const list = await findList();
  expect(list).not.toBeNull();
  rerender(<KsGrid {...sharedWith} numColumns={4} data={resources} />);
  expect(await findList()).toBe(list);
});

it('draws no cards while its insets take all of its width', async () => {
  renderThemed(
    <KsGrid {...sharedWith} data={resources} headerTitle="Films" listHorizontalPaddingOffset={[300, 300]} />,
  );
  await screen.findByText('Films');
  expect(screen.queryByText('a')).toBeNull();
});

it('expects rows a little higher than a card with its texts', () => {
  expect(estimateRowHeight(200, '16x9', 8)).toBe(190);
});
