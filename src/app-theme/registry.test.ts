import { afterEach, describe, expect, it, vi } from 'vitest';
import { device } from '../platform/device';
import { DeviceType } from '../types';
import { themeSet as brel } from './brel';
import { getCustomerThemes, isThemeLoaded, loadCustomerThemes } from './registry';
import { themeSet as handset } from './wexa-handset';
import { themeSet as tablet } from './wexa-tablet';
import { themeSet as television } from './wexa-tv';
import { themeSet as zirvo } from './zirvo';

afterEach(() => void vi.restoreAllMocks());

describe('what a phone of this edition has no use for', () => {
  it.each([
    ['zirvo', DeviceType.Handset, zirvo],
    ['wexa', DeviceType.Tablet, tablet],
    ['wexa', DeviceType.Tv, television],
  ])('is loaded on demand, and the phone answers until then: %s on a %s', async (customerKey, deviceType, set) => {
    expect(isThemeLoaded('WEXA', DeviceType.Handset)).toBe(true);
    expect(isThemeLoaded(customerKey, deviceType)).toBe(false);
    expect(getCustomerThemes(customerKey, 'en', deviceType).colors).toBe(handset.tokens.colors);
    await loadCustomerThemes(customerKey, deviceType);
    expect(getCustomerThemes(customerKey, 'en', deviceType).colors).toMatchObject(set.tokens.colors);
  });
});

describe('with all editions loaded', () => {
  it.each([
    ['wexa', DeviceType.Handset, handset],
    ['wexa', DeviceType.Tablet, tablet],
    ['zirvo', DeviceType.Tablet, zirvo],
    ['BREL', DeviceType.Handset, brel],
    ['somebody-else', DeviceType.Handset, zirvo],
    [undefined, DeviceType.Handset, zirvo],
  ])('%s on a %s', async (customerKey, deviceType, set) => {
    await loadCustomerThemes(customerKey, deviceType);
    const theme = getCustomerThemes(customerKey, 'en', deviceType);
    expect(theme.colors).toMatchObject(set.tokens.colors);
    expect(theme.radius).toBe(set.tokens.radius);
  });

  it('takes the television set on every television', async () => {
    vi.spyOn(device, 'isTV', 'get').mockReturnValue(true);
    await loadCustomerThemes('wexa');
    expect(getCustomerThemes('wexa', 'en', DeviceType.Tablet).colors).toBe(television.tokens.colors);
  });

  it.each(['zirvo', 'VY', 'brel'])('completes %s for the screens of phones and tablets alone', async (edition) => {
    await Promise.all([DeviceType.Tablet, DeviceType.Tv].map((deviceType) => loadCustomerThemes(edition, deviceType)));
    const own = getCustomerThemes(edition, 'en', DeviceType.Tv);
    const whole = getCustomerThemes(edition, 'en', DeviceType.Tablet);
    const { colors, radius } = own;
    expect(whole).toMatchObject({ colors, radius });
    expect(whole.textSizes).toBe(tablet.tokens.textSizes);
    expect(whole.gradients).toHaveProperty('playerBackgroundGradient');
    expect(whole.colors).toHaveProperty('background6');
    expect(own.colors).not.toHaveProperty('background6');
  });

  it('asks the device when no class is given', async () => {
    vi.spyOn(device, 'system', 'get').mockReturnValue('ios');
    vi.spyOn(device, 'isTablet', 'get').mockReturnValue(true);
    await loadCustomerThemes('wexa');
    expect(getCustomerThemes('wexa').colors).toBe(tablet.tokens.colors);
  });

  it('has the typography of the language, or none', async () => {
    await loadCustomerThemes('zirvo');
    const { fontFamily } = zirvo.typography.ta.body.medium;
    expect(getCustomerThemes('zirvo', 'ta').typography?.body.medium).toMatchObject({ fontFamily });
    expect(getCustomerThemes('wexa', 'ta').typography).toBeUndefined();
  });
});
