import { act, render, renderHook } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ScreenType } from '../types';
import {
  DimensionsListenerProvider,
  getApiDeviceType,
  getAppStoreType,
  getCurrentDeviceTypeSync,
  getDeviceInfo,
  parseMillisecondsFromBridge,
  useDimensions,
  useDimensionsStore,
  useFocus,
  utilsConfigure,
  utilsPreferenceStore,
} from '.';

const { initializeDimensions } = useDimensionsStore.getState();
const resize = (width: number, height: number) => {
  vi.stubGlobal('innerWidth', width);
  vi.stubGlobal('innerHeight', height);
  vi.stubGlobal('screen', { width, height });
  Object.defineProperty(document.documentElement, 'clientWidth', { value: width, configurable: true });
  Object.defineProperty(document.documentElement, 'clientHeight', { value: height, configurable: true });
  window.dispatchEvent(new Event('resize'));
};
/** Without a device the window decides. */
const play = (device: string, system: string, width: number, height: number) => {
  sessionStorage.clear();
  history.replaceState(null, '', `/?device=${device}&system=${system}`);
  resize(width, height);
  act(initializeDimensions);
};
const preferences = utilsPreferenceStore.getState();
beforeEach(() => play('phone', 'android', 412, 917));
afterEach(() => {
  vi.useRealTimers();
  utilsPreferenceStore.setState(preferences, true);
});

describe('the device', () => {
  it.each([
    ['phone', 'android', 412, 917, 'Handset', 'androidmobile', 'android'],
    ['phone', 'android', 834, 1194, 'Handset', 'androidmobile', 'android'],
    ['', 'android', 917, 412, 'Handset', 'androidmobile', 'android'],
    ['', 'android', 834, 1194, 'Tablet', 'androidtablet', 'android'],
    ['tv', 'android', 1920, 1080, 'Tablet', 'androidtv', 'androidtv'],
    ['phone', 'ios', 834, 1194, 'Handset', 'iosmobile', 'ios'],
    ['tablet', 'ios', 412, 917, 'Tablet', 'iostablet', 'ios'],
    ['tv', 'ios', 1920, 1080, 'Tv', 'tvos', 'tvos'],
  ])('%s with %s at %i x %i', async (device, system, width, height, type, apiType, store) => {
    play(device, system, width, height);
    expect([getCurrentDeviceTypeSync(), getApiDeviceType(), getAppStoreType()]).toEqual([type, apiType, store]);
    expect(useDimensionsStore.getState().deviceType).toBe(type);
    expect(await getDeviceInfo('agent')).toMatchObject({ deviceType: apiType, userAgent: 'agent' });
  });

  it('has no class without a window', () => {
    play('tv', 'android', 1920, 1080);
    expect(getCurrentDeviceTypeSync({ width: 0, height: 600 })).toBe('unknown');
  });

  it('reads native times', () => {
    expect([1200, '1200', '', 'soon', null, -1].map(parseMillisecondsFromBridge)).toEqual([
      1200,
      1200,
      undefined,
      undefined,
      undefined,
      undefined,
    ]);
  });
});

describe('dimensions', () => {
  it('scales by the shorter side, at most by the largest factor', () => {
    const { result } = renderHook(useDimensions);
    expect(result.current.screenType).toBe('Small');
    expect(result.current.scale(100)).toBe(Math.round((412 / 360) * 100));
    expect(result.current.scale(100, 0.333)).toBe(33);
    act(() =>
      utilsConfigure({ baseDimensions: { ...preferences.baseDimensions, Small: { width: 206, height: 400 } } }),
    );
    expect(result.current.scale(100)).toBe(140);
    act(() => utilsConfigure({ maxScaleFactor: 3 }));
    expect(result.current.scale(100)).toBe(200);
  });

  it('has nothing drawn anew when the device is turned', () => {
    const { result } = renderHook(useDimensions);
    const upright = result.current;
    play('phone', 'android', 917, 412);
    expect(result.current).toBe(upright);
  });

  it('scales by a part of the difference on televisions', () => {
    play('tv', 'ios', 960, 540);
    const { scale, screenType } = renderHook(useDimensions).result.current;
    expect([screenType, scale(100), scale(100, 1)]).toEqual([ScreenType.Large, 80, 50]);
  });

  it('selects by screen class', () => {
    const { selectDeviceType } = renderHook(useDimensions).result.current;
    expect([selectDeviceType({ Small: 0 }, 5), selectDeviceType({ Small: null, Medium: 1 }, 5)]).toEqual([0, 5]);
  });

  it('follows the window, late and without trifles', () => {
    play('', 'android', 412, 917);
    vi.useFakeTimers();
    const view = render(<DimensionsListenerProvider debounceMs={150} changeThreshold={10} />);
    const { result } = renderHook(useDimensions);
    const { scale } = result.current;
    act(() => {
      resize(421, 917);
      vi.advanceTimersByTime(200);
    });
    expect(result.current.scale).toBe(scale);
    act(() => {
      resize(834, 1194);
      vi.advanceTimersByTime(149);
    });
    expect(result.current.screenType).toBe('Small');
    act(() => vi.advanceTimersByTime(1));
    expect(result.current.screenType).toBe('Medium');
    view.unmount();
    resize(412, 917);
    vi.advanceTimersByTime(200);
    expect(useDimensionsStore.getState().dimensions).toEqual({ width: 834, height: 1194 });
    expect(Dimensions.get('window').width).toBe(412);
  });
});

describe('focus', () => {
  it('passes events on, and reports changes alone', () => {
    const [onFocus, onBlur, onChange] = [vi.fn(), vi.fn(), vi.fn()];
    const { result } = renderHook(() => useFocus(false, onFocus, onBlur, true, onChange, 'card'));
    expect(onChange).not.toHaveBeenCalled();
    const { onFocusHandle, onBlurHandle } = result.current;
    act(() => onFocusHandle('in'));
    act(() => onFocusHandle('in'));
    expect([result.current.focused, onFocus.mock.calls, onChange.mock.calls]).toEqual([
      true,
      [['in'], ['in']],
      [[true]],
    ]);
    act(() => onBlurHandle('out'));
    expect([result.current.focused, onBlur.mock.calls, onChange.mock.calls]).toEqual([
      false,
      [['out']],
      [[true], [false]],
    ]);
    expect(result.current.onFocusHandle).toBe(onFocusHandle);
  });

  it('follows its parent’s flag only when told so', () => {
    const follow = (own: boolean) => {
      const { result, rerender } = renderHook(({ flag }) => useFocus(flag, null, null, own), {
        initialProps: { flag: false },
      });
      rerender({ flag: true });
      return result.current.focused;
    };
    expect([follow(true), follow(false)]).toEqual([true, false]);
  });
});
