import { expect, it, vi } from 'vitest';
import { openWindow } from '../../test/themed';
import { isTabletDevice } from './is-tablet-device';

it('takes a column on a large monitor for a phone', () => {
  vi.spyOn(window.screen, 'width', 'get').mockReturnValue(1920);
  vi.spyOn(window.screen, 'height', 'get').mockReturnValue(1080);
  openWindow(404, 900);
  expect(isTabletDevice()).toBe(false);
});
