/*
 * Checks how KsThemeProvider scales a customer's theme to the window, and when it hands out a new
 * theme object. `Reader` stores what `useTheme` returns in `seen`, so a test compares values or
 * object identity after drawing, resizing or changing the dimension store. The window is set
 * before the store is initialised, because the store has to start from the faked size.
 */
import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceType } from '../../types';
import { DimensionsListenerProvider, useDimensionsStore, utilsConfigure, utilsPreferenceStore } from '../../utils';
import { KsThemeProvider } from './KsThemeProvider';
import type { CustomerTheme, ScaledTheme } from './scaled-theme';
import { useTheme } from './theme-context';

/**
 * `body.small` has no line height on purpose: scaling must leave it undefined and not make it NaN.
 */
const customerTheme: CustomerTheme = {
  colors: { primary: '#0778D6', transparent: 'transparent', selection1: '#ffffff0d' },
  textSizes: { sm: 16 },
  spacings: { zero: 0, xs: 10 },
  sizes: { md: 24 },
  iconSizes: { md: 32 },
  radius: { full: 9999 },
  shadows: {},
  gradients: {},
  atoms: {},
  molecules: {},
  organisms: {},
  templates: {},
  typography: {
    body: { large: { fontFamily: 'Body', fontSize: 'sm', lineHeight: 20 }, small: { fontFamily: 'B', fontSize: 'sm' } },
  },
};

let seen: ScaledTheme;
const see = (theme: ScaledTheme) => {
  seen = theme;
};
function Reader() {
  see(useTheme());
  return null;
}

/**
 * The 200 ms outlast the 150 ms debounce of the provider in `draw`, so the new size has arrived
 * when this returns.
 */
function resize(width: number, height: number) {
  vi.stubGlobal('visualViewport', { width, height, scale: 1 });
  act(() => {
    window.dispatchEvent(new Event('resize'));
    vi.advanceTimersByTime(200);
  });
}

const { baseDimensions } = utilsPreferenceStore.getState();
beforeEach(() => {
  vi.useFakeTimers();
  // A base width of 400 in a window of 480 makes a factor of 1.2: the spacing 10 becomes 12, the
  // text size 16 becomes 19.2 and is rounded to 19, the line height 20 becomes 24.
  utilsConfigure({ baseDimensions: { ...baseDimensions, Small: { width: 400, height: 800 } } });
  resize(480, 900);
  act(() => useDimensionsStore.getState().initializeDimensions());
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const draw = (theme: CustomerTheme) => (
  <DimensionsListenerProvider debounceMs={150} changeThreshold={10}>
    <KsThemeProvider theme={theme}>
      <Reader />
    </KsThemeProvider>
  </DimensionsListenerProvider>
);

it('scales lengths and line heights, and nothing else', () => {
  render(draw(customerTheme));
  expect(seen.spacings).toEqual({ zero: 0, xs: 12 });
  expect(seen.textSizes.sm).toBe(19);
  // `toBe` asks for the very same object: groups that aren't scaled are passed through uncopied.
  expect(seen.sizes).toBe(customerTheme.sizes);
  expect(seen.colors).toBe(customerTheme.colors);
  expect(seen).not.toHaveProperty('borders.zero');
  expect(seen.typography?.body.large).toMatchObject({ fontSize: 'sm', lineHeight: 24 });
  expect(seen.typography?.body.small.lineHeight).toBeUndefined();
});

it('keeps its object through a small resize and builds a new one after a larger', () => {
  render(draw(customerTheme));
  const first = seen;
  // 9 points away from 480 stay below the threshold of 10; the 491 further down is 11 away and
  // counts.
  resize(489, 900);
  expect(seen).toBe(first);
  resize(491, 900);
  expect(seen).not.toBe(first);
});

it('waits with a new theme until the store knows the new device class', () => {
  const { rerender } = render(draw(customerTheme));
  const first = seen;
  // The window is still a handset's, so the store now contradicts it. The new theme must wait
  // until the store says handset again.
  act(() => useDimensionsStore.setState({ deviceType: DeviceType.Tablet }));
  const other = { ...customerTheme, colors: { primary: '#ffffff' } };
  rerender(draw(other));
  expect(seen).toBe(first);
  act(() => useDimensionsStore.setState({ deviceType: DeviceType.Handset }));
  expect(seen.colors).toBe(other.colors);
});
