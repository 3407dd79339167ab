/*
 * Renders the themed containers, gradients and icons into a DOM and compares their computed styles
 * with the literal pixels and colours that the tokens should give. `renderThemed` supplies the
 * theme, and a test can pass another theme or its own icons. Focus is driven through the real
 * element, and the border is read before or after it. The television cases replace the `isTV`
 * getter of the shared `device` object, so that has to be undone between tests.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renderThemed, themeOf } from '../../../test/themed';
import { device } from '../../platform/device';
import { KsContainer } from './KsContainer';
import { KsIcon } from './KsIcon';
import { KsLinearGradients } from './KsLinearGradients';

// Without this, `isTV` would stay true for the tests that follow the television block.
afterEach(() => void vi.restoreAllMocks());

/**
 * Looks the element up afresh on each call, so one test can read the colour both after focus and
 * after blur.
 */
const borderColor = () => getComputedStyle(screen.getByTestId('touch')).borderTopColor;
/**
 * The element directly around the text. It works only for containers that are drawn with the
 * "content" span as a child.
 */
const box = () => screen.getByText('content').parentElement as HTMLElement;

describe('a box', () => {
  it('has the background, corners and spacing of its tokens', () => {
    renderThemed(
      <KsContainer backgroundColorToken="primary" radiusToken="md" padding={['xs', 'sm']} margin={['md', 'lg']}>
        <span>content</span>
      </KsContainer>,
    );
    // In a pair the first token is vertical and the second horizontal: padding "xs" gives 10px at
    // the top and "sm" 12px at the left. The horizontal margin is read from `left`, not
    // `marginLeft`: "lg" gives 28px there.
    const { backgroundColor, borderTopLeftRadius, paddingTop, paddingLeft, marginTop, left } = getComputedStyle(box());
    expect({ backgroundColor, borderTopLeftRadius, paddingTop, paddingLeft, marginTop, left }).toEqual({
      backgroundColor: 'rgb(7, 120, 214)',
      borderTopLeftRadius: '8px',
      paddingTop: '10px',
      paddingLeft: '12px',
      marginTop: '20px',
      left: '28px',
    });
  });

  it('loses its background while focused unless it has one for that', () => {
    renderThemed(
      <KsContainer isFocused backgroundColorToken="primary">
        <span>content</span>
      </KsContainer>,
    );
    // No focused background token is passed, so `useBoxStyles` picks undefined instead of falling
    // back to "primary", and the computed colour is fully transparent.
    expect(getComputedStyle(box()).backgroundColor).toBe('rgba(0, 0, 0, 0)');
  });

  it('can be pressed only when touch is enabled', () => {
    const onPress = vi.fn();
    const { rerender } = renderThemed(
      <KsContainer onPress={onPress}>
        <span>content</span>
      </KsContainer>,
    );
    fireEvent.click(screen.getByText('content'));
    expect(onPress).not.toHaveBeenCalled();
    // The same spy stays in use, so the single call expected below also proves that the first
    // click added none.
    rerender(
      <KsContainer onPress={onPress} enableTouch>
        <span>content</span>
      </KsContainer>,
    );
    fireEvent.click(screen.getByText('content'));
    expect(onPress).toHaveBeenCalledOnce();
  });
});

it('keeps its border when a tap focuses it and the theme has no colour for focus', () => {
  renderThemed(
    <KsContainer enableTouch testID="touch" borderWidthToken="sm" borderColorToken="goldVar1" showDefaultBorder />,
  );
  // `act` flushes the updates that focus sets off before the colour is read.
  act(() => screen.getByTestId('touch').focus());
  // `getStyles` ends its search for a focused colour at the resting one, not at transparent, so
  // `goldVar1` stays visible.
  expect(borderColor()).toBe('rgb(255, 199, 2)');
});

describe('on television', () => {
  // The getter has to be replaced before drawing, because the border width depends on `isTV` at
  // the time the styles are built.
  beforeEach(() => void vi.spyOn(device, 'isTV', 'get').mockReturnValue(true));
  const draw = (isBordered: boolean) =>
    renderThemed(
      <KsContainer enableTouch testID="touch" borderWidthToken="sm" radiusToken="md" showFocusBorder={isBordered}>
        <span>content</span>
      </KsContainer>,
    );

  it('shows the focus as a border', () => {
    draw(true);
    act(() => screen.getByTestId('touch').focus());
    expect(borderColor()).toBe('rgb(255, 255, 255)');
    act(() => screen.getByTestId('touch').blur());
    // With no border colour token the resting colour is transparent. `getStyles` changes only the
    // colour between the two states, not the width.
    expect(borderColor()).toBe('rgba(0, 0, 0, 0)');
  });

  it('has a border in an edition without border widths too', async () => {
    const theme = await themeOf('vy');
    renderThemed(
      <KsContainer enableTouch testID="touch" borderWidthToken="lg">
        <span>content</span>
      </KsContainer>,
      { theme },
    );
    // Without a `borders` group "lg" can't be looked up, so `touchBorderWidth` gives its fixed 6
    // on television for a token other than "zero".
    expect(getComputedStyle(screen.getByTestId('touch')).borderTopWidth).toBe('6px');
  });

  it('leaves the border out when told to', () => {
    draw(false);
    act(() => screen.getByTestId('touch').focus());
    expect(borderColor()).toBe('rgba(0, 0, 0, 0)');
  });
});

it('stacks the layers of a gradient under the content, and draws a plain view without one', () => {
  renderThemed(
    <>
      <KsLinearGradients gradientToken="seeAllCardGradient" testID="layers">
        <span>content</span>
      </KsLinearGradients>
      <KsLinearGradients gradientToken="gradients7" testID="plain" />
    </>,
  );
  const layers = [...screen.getByTestId('layers').children];
  // The children come in painting order, three gradients and then the content on top. The span has
  // no background image, so its match is null and shows up as undefined.
  expect(
    layers.map((layer) => (layer as HTMLElement).style.backgroundImage.match(/^linear-gradient\(\d+deg/)?.[0]),
  ).toEqual(['linear-gradient(217deg', 'linear-gradient(333deg', 'linear-gradient(62deg', undefined]);
  // `getByTestId` throws when nothing is found, so this also proves that the view is still there
  // without a gradient.
  expect(screen.getByTestId('plain').style.backgroundImage).toBe('');
});

it('draws icons by name, at a size and a place', () => {
  // "unknown" is not in the icon map: the test fails if drawing such a name throws.
  renderThemed(
    <>
      <KsIcon iconName="play" testID="icon" position="absolute" xPosition="right" xOffset="xs" yOffset={5} width="md" />
      <KsIcon iconName="unknown" />
    </>,
    { icons: { play: ({ width, height }) => <span>{`${width} x ${height}`}</span> } },
  );
  expect(screen.getByText('32 x 24')).toBeTruthy();
  const { position, right, top, width } = getComputedStyle(screen.getByTestId('icon'));
  // An offset can be a token or a number: "xs" becomes 10px from the right, and 5 is used as it is
  // from the top.
  expect({ position, right, top, width }).toEqual({ position: 'absolute', right: '10px', top: '5px', width: '32px' });
});
