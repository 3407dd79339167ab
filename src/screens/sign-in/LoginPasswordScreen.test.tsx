/*
 * Drives one mounted password screen through three tries in order: an empty password, a refused
 * one and the right one. The login call is replaced by a fake that gives a token for one password
 * only, and navigation by a spy, so each try can be checked for what was asked and where it led.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderScreen } from '../../../test/screen';
import type { ScreenProps } from '../../application';
import { appController } from '../../controller';
import { localizationSlice } from '../../localization';
import { navigationSDK } from '../../navigation';
import { StoreInitializer } from '../../store';
import { LoginPasswordScreen } from './LoginPasswordScreen';

StoreInitializer({ localization: localizationSlice.reducer }).init();

it('signs in with the right password alone, and asks nobody about an empty one', async () => {
  const loginWithEmail = vi.fn(async (_: string, password: string) =>
    password === 'right' ? { accessToken: 'token' } : { error: 'Refused' },
  );
  // The screen looks the service up when it signs in, so setting the property before the render is
  // enough.
  appController.umsController = { loginWithEmail } as never;
  const navigate = vi.spyOn(navigationSDK, 'navigate').mockImplementation(() => undefined);
  const route = { params: { email: 'ana@example.com' } };
  const props = { route, navigation: { isFocused: () => true } } as ScreenProps<'LoginPassword'>;
  renderScreen(<LoginPasswordScreen {...props} />);
  const enter = async (password: string) => {
    fireEvent.change(screen.getByPlaceholderText('Password'), { target: { value: password } });
    // Signing in is asynchronous. Awaiting act lets its promises settle before the expectations
    // look.
    await act(async () => void fireEvent.click(screen.getByText('SIGN IN')));
  };

  await enter('');
  expect(screen.getByRole('alert').textContent).toBe('Oops, your password is incorrect.');
  expect(loginWithEmail).not.toHaveBeenCalled();
  await enter('wrong');
  expect(navigate).not.toHaveBeenCalled();
  await enter('right');
  expect(loginWithEmail).toHaveBeenLastCalledWith('ana@example.com', 'right');
  // The count covers all three tries: "" and "wrong" bring no token.
  expect(navigate).toHaveBeenCalledExactlyOnceWith('ProfileSelection');
});
