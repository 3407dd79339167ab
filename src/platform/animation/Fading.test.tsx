import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Fading } from './Fading';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const fading = (shown: boolean) => (
  <Fading shown={shown} durationMs={300}>
    <Text>text</Text>
  </Fading>
);
const wait = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds));

it('takes away what has faded out, unless it is shown again meanwhile', () => {
  const { rerender } = render(fading(true));
  rerender(fading(false));
  wait(299);
  rerender(fading(true));
  wait(1000);
  expect(screen.getByText('text').parentElement?.style.opacity).toBe('1');

  rerender(fading(false));
  expect(screen.getByText('text').parentElement?.style.opacity).toBe('0');
  wait(300);
  expect(screen.queryByText('text')).toBeNull();

  rerender(fading(true));
  expect(screen.getByText('text').parentElement?.style.opacity).toBe('0');
  wait(16);
  expect(screen.getByText('text').parentElement?.style.opacity).toBe('1');
});
