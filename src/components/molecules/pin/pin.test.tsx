/*
 * Renders the PIN boxes and the keypad with a theme and checks the text shown, the records
 * reported and the border of a focused key.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { renderThemed, themeOf } from '../../../../test/themed';
import { KsPinBoxes } from './KsPinBoxes';
import { KsPinKeyboard } from './KsPinKeyboard';

// The television test changes the address, which would otherwise carry over into the next test.
afterEach(() => history.replaceState(null, '', '/'));

it('shows no digit of a secret code and no more than it has boxes', () => {
  const { container, rerender } = renderThemed(<KsPinBoxes maxLength={4} code="12345" />);
  expect(container.textContent).toBe('1234');
  // Only the red channel is checked, with or without an alpha value.
  expect(getComputedStyle(screen.getByText('1').parentElement as HTMLElement).backgroundColor).toMatch(/^rgba?\(255/);
  rerender(<KsPinBoxes maxLength={4} code="12" secureCode />);
  expect(container.textContent).toBe('✱✱');
});

it('reports each key with its record', () => {
  const onEnterPin = vi.fn();
  renderThemed(<KsPinKeyboard width={50} height={40} gap={6} onEnterPin={onEnterPin} />);
  fireEvent.click(screen.getByText('0'));
  fireEvent.click(screen.getByTestId('icon:backspace'));
  // The records arrive whole, layout fields included.
  expect(onEnterPin.mock.calls.map(([key]) => key)).toEqual([
    { key: '0', value: '0', flex: 2 },
    { key: 'backSpace', value: 'd', icon: 'backspace' },
  ]);
});

it.each(['wexa', 'vy'])("marks the television's focus on a key of %s", async (edition) => {
  // The address turns the device into a television, so it has to be set before the render.
  history.replaceState(null, '', '/?device=tv&system=ios');
  renderThemed(<KsPinKeyboard width={50} height={40} />, { theme: await themeOf(edition) });
  // The border is on the parent of the digit's text.
  const borderOf = (digit: string) => {
    const { borderTopWidth, borderTopColor } = getComputedStyle(screen.getByText(digit).parentElement as HTMLElement);
    return `${borderTopWidth} ${borderTopColor}`;
  };
  fireEvent.focus(screen.getByText('5').closest('button') as HTMLElement);
  expect(borderOf('5')).toBe('4px rgb(255, 255, 255)');
  expect(borderOf('6')).toBe('4px rgba(0, 0, 0, 0)');
});
