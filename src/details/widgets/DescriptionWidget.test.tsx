import { screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { renderThemed, themeOf } from '../../../test/themed';
import type { ResourceRecord } from '../../api';
import { store } from '../../store';
import { DescriptionWidget } from './DescriptionWidget';

it.each(['wexa', 'brel'])('keeps the lines of a description apart in %s, also under a line height', async (edition) => {
  const resource = { getDescription: () => 'Salt, fog and secrets' } as ResourceRecord;
  renderThemed(
    <Provider store={store}>
      <DescriptionWidget
        resource={resource}
        readMore={false}
        showFullDescription
        typography="title.xLarge"
        textStyle={{ lineHeight: 22 }}
      />
    </Provider>,
    { theme: await themeOf(edition) },
  );
  const { fontSize, lineHeight } = getComputedStyle(screen.getByText('Salt, fog and secrets'));
  expect(parseFloat(lineHeight)).toBeGreaterThan(parseFloat(fontSize));
});
