/*
 * Checks what the keyboard wrapper hands to its native view, by putting a spy in that view's place
 * and reading the properties of its latest drawing. No typing is simulated.
 */
import { render } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { registerNativeView } from '../../../platform/native';
import { KsTVosKeyboardWrapper } from './KsTVosKeyboardWrapper';

const KeyboardTrigger = vi.fn((_props: Record<string, unknown>) => null);
// Must come before the drawing, since the wrapper looks the view up once, when it mounts.
beforeEach(() => registerNativeView('KsKeyboardTrigger', KeyboardTrigger));
const sent = () => KeyboardTrigger.mock.lastCall?.[0];

it('keeps the first text that it was given, unless it is told the value', () => {
  const { rerender } = render(<KsTVosKeyboardWrapper initialValue="" />);
  expect(sent()).toMatchObject({ value: '', keyboardType: 'default', hasTVPreferredFocus: true });
  rerender(<KsTVosKeyboardWrapper initialValue="Ada" />);
  // The empty text before it didn't count as a first one, so 'Ada' is taken and kept, and 'Ben'
  // comes too late.
  expect(sent()?.value).toBe('Ada');
  rerender(<KsTVosKeyboardWrapper initialValue="Ben" />);
  expect(sent()?.value).toBe('Ada');
  rerender(<KsTVosKeyboardWrapper initialValue="Ben" value="" />);
  // An empty `value` is still a value: it wins over the kept 'Ada'.
  expect(sent()?.value).toBe('');
});

it('sends the pattern unless the caller filters by itself', () => {
  const { rerender } = render(<KsTVosKeyboardWrapper customRegexPattern="^a" textProcessing={{ type: 'custom' }} />);
  expect(sent()).toMatchObject({ textProcessingType: 'custom', customRegexPattern: '^a' });
  // The type stays 'custom'; the filter function alone makes the pattern disappear.
  const textProcessing = { type: 'custom', customFilter: (text: string) => text } as const;
  rerender(<KsTVosKeyboardWrapper customRegexPattern="^a" textProcessing={textProcessing} />);
  expect(sent()?.customRegexPattern).toBeUndefined();
});
