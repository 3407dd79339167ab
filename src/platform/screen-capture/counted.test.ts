/*
 * Follows two users of one capture guard from the first request to the last release.
 */
import { expect, it } from 'vitest';
import { countedCapture } from './counted';

it('protects until the last screen that asked for it has closed', () => {
  const calls: string[] = [];
  const capture = countedCapture(
    () => calls.push('on'),
    () => calls.push('off'),
  );
  const first = capture.protect();
  const second = capture.protect();
  first();
  // Counted twice, it would switch off under the second.
  first();
  expect(calls).toEqual(['on']);
  second();
  expect(calls).toEqual(['on', 'off']);
});
