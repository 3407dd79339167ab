import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { layOut } from '../../../../test/layout';
import { renderThemed } from '../../../../test/themed';
import { KsEpisodesCarousel } from './KsEpisodesCarousel';

it.each([
  ['a row', true, 250],
  // What the padding leaves, less the gap at the end.
  ['a column', false, 900],
])('shares the width of %s among its cards', async (_name, isTabbed, room) => {
  layOut(1000);
  renderThemed(
    <KsEpisodesCarousel
      isTabbed={isTabbed}
      episodesList={containerOf(['a', 'b'], { cardTemplate: 'cardTemplate1', noOfCardsVisible: 4 })}
      seasonsList={[{ id: '1', text: 'Season 1' }]}
      flatListContentContainerStyle={{ paddingLeft: 100 }}
    />,
  );
  const card = await screen.findByRole('link', { name: 'Film a' });
  const widths = [...card.querySelectorAll('*')].map((element) => Number.parseFloat(getComputedStyle(element).width));
  const width = Math.max(...widths.filter(Number.isFinite));
  expect(width).toBeGreaterThan(room - 20);
  expect(width).toBeLessThanOrEqual(room);
});
