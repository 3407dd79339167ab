import { afterEach, expect, it, vi } from 'vitest';
import { device } from '../../platform/device';
import { orientation } from '../../platform/orientation';
import { lockToPortrait } from './orientation';

afterEach(() => vi.restoreAllMocks());

it.each([
  ['a phone', false, 1],
  ['no television', true, 0],
])('holds %s upright', async (_, isTV, locks) => {
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(isTV);
  const lock = vi.spyOn(orientation, 'lockToPortrait').mockReturnValue();
  await lockToPortrait();
  expect(lock).toHaveBeenCalledTimes(locks);
});
