/*
 * Draws a content card under the name that a native list asks for, then passes other data to the
 * same root, as happens when a cell is used again.
 */
import { render, screen } from '@testing-library/react';
import { AppRegistry } from 'react-native';
import { expect, it } from 'vitest';
import { openWindow } from '../../../test/themed';
import { loadCustomerThemes } from '../../app-theme';
import { BrowserRoot } from '../../platform/native';
import { ResourceCardWrapper } from './ResourceCardWrapper';

const film = { id: 'film', cty: 'movie', lon: [{ lang: 'en', n: 'Paper Comets' }] };
const cell = (data?: object) => ({ name: 'CollectionViewCell', initialProps: { data, resourceWidth: 160, index: 0 } });

it('draws the item of a native list in its cell, and the next one when the cell is used again', async () => {
  await loadCustomerThemes('zirvo');
  openWindow(400, 900);
  AppRegistry.registerComponent('CollectionViewCell', () => ResourceCardWrapper);
  const cardStyle = { cardTemplate: 'cardTemplate3' };
  // Here the record lies under `originalResource`; in the next step the data is itself the record.
  // The cell reads both, and `cardStyle` stands beside the record either way.
  const { rerender } = render(<BrowserRoot {...cell({ originalResource: film, cardStyle })} />);
  screen.getByText('Paper Comets');
  rerender(<BrowserRoot {...cell({ ...film, lon: [{ lang: 'en', n: 'Lost Reels' }], cardStyle })} />);
  expect(screen.queryByText('Paper Comets')).toBeNull();
  screen.getByText('Lost Reels');
  // Without data the cell still renders, but the title from before must be gone.
  rerender(<BrowserRoot {...cell()} />);
  expect(screen.queryByText('Lost Reels')).toBeNull();
});
