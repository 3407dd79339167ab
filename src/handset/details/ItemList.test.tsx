import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { containerOf } from '../../../test/containers';
import { layOut } from '../../../test/layout';
import { renderThemed } from '../../../test/themed';
import { ItemList } from './ItemList';

it('shows how far the viewer has come since, and leaves the focus where it is', async () => {
  layOut(400);
  const [episode] = containerOf([], undefined, { cd: [{ id: 'one', cty: 'tvepisode', rt: 100 }] }).resources;
  const listOf = (progressOffset: number) => <ItemList items={[{ ...episode, progressOffset }]} onPress={() => {}} />;
  const { rerender, container } = renderThemed(listOf(0));
  const [card] = await screen.findAllByRole('link');
  card.focus();
  rerender(listOf(60_000));
  expect(container.querySelector('[style*="width: 60%"]')).not.toBeNull();
  expect(document.activeElement === card).toBe(true);
});
