import { screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { renderThemed, themeOf } from '../../test/themed';
import { KsContainer, Text } from '../components';
import { EDITION_KEYS } from '../utils';
import { pageLooks } from './page-looks';

// The windows in which a design size comes out as it is.
const PHONE = ['phone', { width: 412, height: 917 }] as const;
const TABLET = ['tablet', { width: 834, height: 1194 }] as const;
const TELEVISION = ['tv', { width: 1024, height: 576 }] as const;

afterEach(() => history.replaceState(null, '', '/?device=phone&system=android'));

it.each([
  ['wexa', PHONE, { color: 'rgb(7, 120, 214)', radius: '8px', text: '16px/20px' }],
  ['wexa', TABLET, { color: 'rgb(7, 120, 214)', radius: '10px', text: '20px/24px' }],
  ['wexa', TELEVISION, { color: 'rgb(8, 134, 223)', radius: '12px', text: '26px/33.8px' }],
  ['zirvo', PHONE, { color: 'rgb(255, 109, 46)', radius: '12px', text: '16px/20px' }],
  ['VY', TABLET, { color: 'rgb(255, 94, 0)', radius: '12px', text: '20px/24px' }],
  ['brel', TELEVISION, { color: 'rgb(255, 109, 46)', radius: '12px', text: '24px/32px' }],
] as const)('%s on %o draws its own colours, corners and letters', async (edition, [device, window], expected) => {
  history.replaceState(null, '', `/?device=${device}&system=ios`);
  renderThemed(
    <KsContainer backgroundColorToken="primary" radiusToken="md">
      <Text typographyToken="body.medium">letters</Text>
    </KsContainer>,
    { theme: await themeOf(edition), window },
  );
  const letters = screen.getByText('letters');
  const { fontSize, lineHeight } = getComputedStyle(letters);
  const box = getComputedStyle(letters.parentElement as HTMLElement);
  expect({
    color: box.backgroundColor,
    radius: box.borderTopLeftRadius,
    text: `${fontSize}/${lineHeight}`,
  }).toEqual(expected);
});

it.each(EDITION_KEYS)('the ground of %s, there before its theme, has the colour of that', async (edition) => {
  expect(pageLooks[edition].background).toBe((await themeOf(edition)).colors.background);
});
