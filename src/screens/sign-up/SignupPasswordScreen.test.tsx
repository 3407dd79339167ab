/*
 * Drives the password step through its rendered field and button, then checks what reached the
 * navigation and the sign-up store. The steps build on one another: the second entry must remove
 * the rules that the first one brought up, and the unmount must empty what the second one stored.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderScreen } from '../../../test/screen';
import { localizationSlice } from '../../localization';
import { navigationSDK } from '../../navigation';
import { StoreInitializer } from '../../store';
import { SignupPasswordScreen } from './SignupPasswordScreen';
import { useLocalStore } from './sign-up-store';

StoreInitializer({ localization: localizationSlice.reducer }).init();

it('takes only a good password, and forgets it when the sign-up is left', () => {
  // Records the calls without running the real navigation.
  const navigate = vi.spyOn(navigationSDK, 'navigate').mockImplementation(() => undefined);
  const { unmount } = renderScreen(<SignupPasswordScreen />);
  const enter = (password: string) => {
    fireEvent.change(screen.getByPlaceholderText('Password'), { target: { value: password } });
    fireEvent.click(screen.getByText('CONTINUE'));
  };
  // Six characters with no capital, digit or special character, so it breaks every rule.
  enter('secret');
  screen.getByText('Minimum of 8 characters');
  expect(navigate).not.toHaveBeenCalled();

  enter('Secret42');
  expect(screen.queryByText('Minimum of 8 characters')).toBeNull();
  expect(navigate).toHaveBeenCalledExactlyOnceWith('SignupDetails');
  expect(useLocalStore.getState().password).toBe('Secret42');
  unmount();
  expect(useLocalStore.getState().password).toBe('');
});
