import { act, fireEvent, screen } from '@testing-library/react';
import { View } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { moduleEvents, registerNativeModule, registerNativeView } from '../../platform/native';
import { AirplayControlButton } from './AirplayControlButton';
import { ChromeCastButton } from './ChromeCastButton';
import { checkCastConnection, openCastController } from './cast-module';

const cast = {
  getCastState: vi.fn(async () => ({ castState: 0 })),
  isChromeCastButtonAvailable: vi.fn(async () => false),
  showCastDevicePicker: vi.fn(async () => {}),
  isConnected: vi.fn(async () => true),
};
registerNativeView('KsZorMediaRouteBtnView', () => <View testID="route" />);

const backgroundStyle = { backgroundColor: 'red' };
const hasBackground = () => !!document.querySelector('[style*="background-color"]');
const draw = async (props = {}) => {
  renderThemed(<ChromeCastButton backgroundStyle={backgroundStyle} {...props} />);
  await act(async () => {});
};

beforeEach(() => {
  registerNativeModule('Cast', () => cast);
  history.replaceState(null, '', '/');
});

it('has a background while a receiver can be reached', async () => {
  await draw();
  expect(screen.getByTestId('route')).toBeTruthy();
  expect(hasBackground()).toBe(false);
  cast.isChromeCastButtonAvailable.mockResolvedValue(true);
  await act(async () => moduleEvents('Cast').emit('onCastStateChanged', { castState: 7 }));
  expect(hasBackground()).toBe(true);
});

it('asks the application for its list of receivers on Android only', async () => {
  await draw({ showPickerOnPress: true });
  fireEvent.click(screen.getByTestId('route'));
  expect(cast.showCastDevicePicker).toHaveBeenCalledOnce();
});

it('leaves the press to the button of the system on iOS', async () => {
  history.replaceState(null, '', '/?system=ios');
  cast.showCastDevicePicker.mockClear();
  await draw({ showPickerOnPress: true });
  fireEvent.click(screen.getByTestId('route'));
  expect(cast.showCastDevicePicker).not.toHaveBeenCalled();
});

it("isn't drawn where it should hide, and has no use for a browser without AirPlay", async () => {
  await draw({ shouldHideButton: true });
  expect(screen.queryByTestId('route')).toBeNull();
  renderThemed(<AirplayControlButton />);
  expect(screen.queryByRole('button')).toBeNull();
});

it('says whether a receiver is connected, as far as anybody knows', async () => {
  expect(await checkCastConnection()).toBe(true);
  cast.isConnected.mockRejectedValue(new Error('gone'));
  expect(await checkCastConnection()).toBe(false);
  registerNativeModule('Cast', () => null as never);
  expect(await checkCastConnection()).toBe(false);
  await expect(openCastController()).rejects.toThrow('Cast module not available');
});
