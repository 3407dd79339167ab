import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { brightness } from '../../platform/brightness';
import { device } from '../../platform/device';
import { useBrightnessControl } from './use-brightness-control';

afterEach(() => vi.restoreAllMocks());

const open = async (answer: Promise<number>, apiLevel = 33) => {
  vi.spyOn(device, 'apiLevel', 'get').mockReturnValue(apiLevel);
  vi.spyOn(brightness, 'get').mockReturnValue(answer);
  const set = vi.spyOn(brightness, 'set').mockRejectedValue(new Error('no'));
  const { result } = renderHook(() => useBrightnessControl());
  expect(result.current.brightnessValue).toBeNull();
  await act(async () => undefined);
  return { set, control: result };
};

it.each([
  ['writes back what it read', 33, 0.46],
  ['gives it back to the system that can take it', 34, -1],
])('%s', async (_, apiLevel, restored) => {
  const { set, control } = await open(Promise.resolve(0.456), apiLevel);
  expect(control.current.brightnessValue).toBe(46);
  act(() => control.current.updateBrightness(100));
  expect(control.current.brightnessValue).toBe(100);
  control.current.restoreBrightness();
  expect(set.mock.calls).toEqual([[1], [restored]]);
});

it('restores nothing that it could not read', async () => {
  const { set, control } = await open(Promise.reject(new Error('no')));
  expect(control.current.brightnessValue).toBe(50);
  control.current.restoreBrightness();
  expect(set).not.toHaveBeenCalled();
});
