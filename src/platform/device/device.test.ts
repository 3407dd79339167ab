import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { openWindow } from '../../../test/themed';

const open = (address: string) => history.replaceState(null, '', address);
const startPage = async () => {
  vi.resetModules();
  return (await import('.')).device;
};
const kindOf = (d: { system: string; isTV: boolean; isTablet: boolean }) =>
  `${d.isTV ? 'tv' : d.isTablet ? 'tablet' : 'phone'}/${d.system}`;

describe('the device chosen in the address', () => {
  beforeEach(() => {
    sessionStorage.clear();
    open('/');
  });
  afterEach(() => vi.unstubAllGlobals());

  it.each([
    ['/', 'phone/android'],
    ['/?device=tv&system=ios', 'tv/ios'],
    ['/?device=tablet', 'tablet/android'],
    ['/?device=fridge&system=other', 'phone/android'],
  ])('%s plays %s', async (address, expected) => {
    open(address);
    expect(kindOf(await startPage())).toBe(expected);
  });

  it('stays when the address changes and the page is loaded again', async () => {
    open('/?device=tv&system=ios');
    const device = await startPage();
    expect(kindOf(device)).toBe('tv/ios');
    open('/details/7?from=home');
    expect(kindOf(device)).toBe('tv/ios');
    expect(kindOf(await startPage())).toBe('tv/ios');
    open('/?device=phone');
    expect(kindOf(device)).toBe('phone/ios');
  });

  it.each([
    ['fingers', 412, 917, 'phone'],
    ['fingers', 917, 412, 'phone'],
    ['fingers', 834, 1194, 'tablet'],
    ['fingers', 1194, 834, 'tablet, fills the window'],
    ['a mouse', 1440, 900, 'tablet, fills the window'],
    ['a mouse', 683, 325, 'tablet, fills the window'],
    ['a mouse', 500, 900, 'phone, fills the window'],
  ])('is for %s at %i x %i, unless an address says so, a %s', async (pointer, width, height, expected) => {
    vi.stubGlobal('matchMedia', () => ({ matches: pointer === 'fingers' }));
    openWindow(width, height);
    const device = await startPage();
    expect(`${device.isTablet ? 'tablet' : 'phone'}${device.fillsWindow ? ', fills the window' : ''}`).toBe(expected);
    openWindow(500, 900);
    expect(device.isTablet).toBe(false);
    open('/?device=tablet');
    expect([device.isTablet, device.fillsWindow]).toEqual([true, false]);
    sessionStorage.clear();
  });

  it('keeps its identifier', async () => {
    const { uniqueId } = await startPage();
    expect(uniqueId).not.toBe('');
    expect((await startPage()).uniqueId).toBe(uniqueId);
  });
});
