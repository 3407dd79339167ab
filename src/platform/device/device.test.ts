import { beforeEach, describe, expect, it, vi } from 'vitest';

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

  it('keeps its identifier', async () => {
    const { uniqueId } = await startPage();
    expect(uniqueId).not.toBe('');
    expect((await startPage()).uniqueId).toBe(uniqueId);
  });
});
