import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsPinBoxes } from './KsPinBoxes';
import { KsPinKeyboard } from './KsPinKeyboard';

it('shows no digit of a secret code and no more than it has boxes', () => {
  const { container, rerender } = renderThemed(<KsPinBoxes maxLength={4} code="12345" />);
  expect(container.textContent).toBe('1234');
  expect(getComputedStyle(screen.getByText('1').parentElement as HTMLElement).backgroundColor).toMatch(/^rgba?\(255/);
  rerender(<KsPinBoxes maxLength={4} code="12" secureCode />);
  expect(container.textContent).toBe('✱✱');
});

it('reports each key with its record', () => {
  const onEnterPin = vi.fn();
  renderThemed(<KsPinKeyboard width={50} height={40} gap={6} onEnterPin={onEnterPin} />);
  fireEvent.click(screen.getByText('0'));
  fireEvent.click(screen.getByTestId('icon:backspace'));
  expect(onEnterPin.mock.calls.map(([key]) => key)).toEqual([
    { key: '0', value: '0', flex: 2 },
    { key: 'backSpace', value: 'd', icon: 'backspace' },
  ]);
});
