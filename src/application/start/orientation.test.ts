import { afterEach, expect, it, vi } from 'vitest';
import { openWindow } from '../../../test/themed';
import { device } from '../../platform/device';
import { orientation } from '../../platform/orientation';
import { lockToLandscape, lockToPortrait } from './orientation';

afterEach(() => {
  vi.restoreAllMocks();
  history.replaceState(null, '', '/?device=phone');
});

it.each([
  ['a phone', false, 1],
  ['no television', true, 0],
])('holds %s upright', async (_, isTV, locks) => {
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(isTV);
  const lock = vi.spyOn(orientation, 'lockToPortrait').mockReturnValue();
  await lockToPortrait();
  expect(lock).toHaveBeenCalledTimes(locks);
});

it('leaves a film in its shape while a tablet in a browser is turned', async () => {
  history.replaceState(null, '', '/?device=tablet');
  openWindow(1194, 834);
  await lockToPortrait(); // as every start does
  await lockToLandscape();
  openWindow(834, 1194);
  expect(await orientation.getOrientation()).toBe('LANDSCAPE-LEFT');
});
