import { screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { store } from '../../store';
import type { ResourceRecord } from '../../types';
import { TVBrowseFocusInfoViewWidget2 } from './TVBrowseFocusInfoViewWidget2';

it('begins the words of its keywords with capitals, and nothing within them', () => {
  const keywords = ['māori history', "women's rugby", 'sci-fi', 'élite sport'];
  renderThemed(
    <Provider store={store}>
      <TVBrowseFocusInfoViewWidget2 resource={{ id: 'film', getKeywords: () => keywords } as ResourceRecord} />
    </Provider>,
  );
  expect(screen.getByText("Māori History, Women's Rugby, Sci-Fi, Élite Sport")).toBeTruthy();
});
