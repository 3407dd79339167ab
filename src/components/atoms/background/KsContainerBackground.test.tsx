/*
 * Checks when a sponsor's banner is drawn behind a rail and under which address. Each row
 * overrides one property of a rail that has everything a banner needs; the cards must show in
 * every case.
 */
import { screen } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { utilsConfigure } from '../../../utils';
import { KsContainerBackground } from './KsContainerBackground';
import type { RailBackgroundProps } from './types';

/**
 * The ratio `3-1x1` stands first on purpose: the banner must be found by its prefix `2-`, not by
 * its place in the list.
 */
const sponsored: RailBackgroundProps = {
  cardStyle: { Small: { containerTemplate: 'sponsoredContainerStyle' } },
  containerId: 'rail',
  width: 400,
  containerSponsor: { imageAspectRatio: '3-1x1', supportedImageAspectRatios: ['3-1x1', '2-16x9'] },
  containerDecors: ['sponsored_rail'],
};
const banner = () => document.querySelector('img')?.getAttribute('src');

beforeEach(() => utilsConfigure({ imageResizerEndpoint: 'http://img', imagePath: 'pictures' }));

// The spread replaces whole properties, so a row that changes `containerSponsor` has to repeat the
// fields it wants to keep.
it.each<[string, RailBackgroundProps, string | undefined]>([
  ['a sponsored rail', {}, 'http://img/pictures/rail/2-16x9?width=400'],
  ['a rail without the decoration', { containerDecors: [] }, undefined],
  ['a rail without a sponsor', { containerSponsor: undefined }, undefined],
  [
    'a sponsor without a banner',
    { containerSponsor: { ...sponsored.containerSponsor, supportedImageAspectRatios: ['3-1x1'] } },
    undefined,
  ],
  ['a plain rail', { cardStyle: { containerTemplate: 'defaultContainerStyle' } }, undefined],
  ['a rail of unknown style', { cardStyle: { containerTemplate: 'none' } }, undefined],
])('draws what belongs behind %s', (_, properties, address) => {
  renderThemed(
    <KsContainerBackground {...sponsored} {...properties}>
      <p>cards</p>
    </KsContainerBackground>,
  );
  screen.getByText('cards');
  expect(banner()).toBe(address);
});
