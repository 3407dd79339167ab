/*
 * Renders buttons in a theme and checks their computed boxes, icons, presses and focus. Colours
 * and spacings are compared with the theme's own tokens, while `device` getters are mocked to
 * switch between phone and television.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { renderThemed, themeOf } from '../../../../test/themed';
import { device } from '../../../platform/device';
import { KsButton } from './KsButton';

/**
 * The label's direct parent is the box that carries background, border and padding; another
 * wrapper between the two would break these checks.
 */
const boxOf = (text: string) => getComputedStyle(screen.getByText(text).parentElement as HTMLElement);
const { colors, spacings } = await themeOf('wexa');

// The spies on `device` would otherwise carry over into later cases.
afterEach(() => void vi.restoreAllMocks());

it('takes its look from the record, and from a property where one is given', () => {
  renderThemed(
    <>
      <KsButton styleKey="primary" text="record" />
      <KsButton styleKey="primary" text="property" backgroundColorToken="secondary" textColorToken="text9" />
      <KsButton styleKey="no such style" text="bare" />
      <KsButton text="one padding" padding={['xxs']} />
    </>,
  );
  // Computed colours come back as rgb, so the hex tokens are converted: `#0a1420` is cut at 1, 3
  // and 5 into 0a, 14 and 20, giving `rgb(10, 20, 32)`.
  const rgb = (hex: string) => `rgb(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')})`;
  expect(boxOf('record').backgroundColor).toBe(rgb(colors.highlight5));
  expect(boxOf('property').backgroundColor).toBe(rgb(colors.secondary));
  expect(getComputedStyle(screen.getByText('property')).color).toBe(rgb(colors.text9));
  // An unknown `styleKey` is no error: the button falls back to the container's own minimum height
  // and padding.
  expect(boxOf('bare')).toMatchObject({ minHeight: '40px', paddingLeft: `${spacings.md}px` });
  // A single padding entry changes the top but leaves the sides at their default.
  expect(boxOf('one padding')).toMatchObject({
    paddingTop: `${spacings.xxs}px`,
    paddingLeft: `${spacings.md}px`,
  });
});

it('draws an outline in a colour of the theme or in any other', () => {
  renderThemed(
    <>
      <KsButton text="none" />
      <KsButton text="own" borderColorToken={'rgb(1, 2, 3)' as 'primary'} />
      <KsButton text="outlined" variant="outlined" backgroundColorToken="primary" />
    </>,
  );
  expect(boxOf('none').borderTopWidth).toBe('0px');
  // The value is no token of the theme and is used as a plain colour; naming a border colour is
  // enough to get a width.
  expect(boxOf('own')).toMatchObject({ borderTopWidth: '2px', borderTopColor: 'rgb(1, 2, 3)' });
  // The outlined variant stays transparent even though a background token is given.
  expect(boxOf('outlined')).toMatchObject({ borderTopWidth: '2px', backgroundColor: 'rgba(0, 0, 0, 0)' });
});

it.each([
  ['television, in focus the focused one', true],
  ['phone, where fingers leave the focus behind, too', false],
])('shows one icon: the given one, else the one named; on a %s', (_, isTV) => {
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(isTV);
  renderThemed(
    <>
      <KsButton text="a" icon={<i data-testid="own" />} libIconName="play" />
      <KsButton text="b" libIconName="share" focusedIcon={<i data-testid="in focus" />} />
    </>,
  );
  expect(screen.queryByTestId('icon:play')).toBeNull();
  screen.getByTestId('own');
  screen.getByTestId('icon:share');
  // The label itself can't take focus, so the event goes to the nearest ancestor with a
  // `tabindex`.
  fireEvent.focus(screen.getByText('b').closest('[tabindex]') as HTMLElement);
  // The same focus event swaps the icon on a television and changes nothing on a phone.
  expect(!!screen.queryByTestId('in focus')).toBe(isTV);
  expect(!!screen.queryByTestId('icon:share')).toBe(!isTV);
});

it('ignores presses while disabled', () => {
  const onPress = vi.fn();
  renderThemed(
    <>
      <KsButton text="on" onPress={onPress} />
      <KsButton text="off" onPress={onPress} disabled />
    </>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'off' }));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('button', { name: 'on' }));
  // Exactly one call in total, which also shows that the mock works and the disabled button was
  // silent for a reason.
  expect(onPress).toHaveBeenCalledOnce();
});

it('shows its focus on television even with a style that has no focused look', async () => {
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(true);
  vi.spyOn(device, 'system', 'get').mockReturnValue('ios');
  // The record `text` brings no focused look, so the border has to come from the button's own
  // television fallback.
  renderThemed(<KsButton styleKey="text" text="plain" />, { theme: await themeOf('wexa') });
  const touchArea = screen.getByText('plain').closest('[tabindex]') as HTMLElement;
  expect(getComputedStyle(touchArea).borderTopWidth).not.toBe('0px');
});
