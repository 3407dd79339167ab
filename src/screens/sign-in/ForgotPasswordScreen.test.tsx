import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderScreen } from '../../../test/screen';
import type { ScreenProps } from '../../application';
import { appController } from '../../controller';
import { localizationSlice } from '../../localization';
import { navigationSDK } from '../../navigation';
import { StoreInitializer } from '../../store';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const searchAccountWithEmail = vi.fn(async (email: string) => ({ success: email !== 'nobody@example.com' }));
const navigate = vi.spyOn(navigationSDK, 'navigate').mockImplementation(() => undefined);
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const send = async () => {
  fireEvent.click(screen.getByText('SEND EMAIL'));
  await wait(0);
};

beforeEach(() => {
  vi.useFakeTimers();
  appController.umsController = { searchAccountWithEmail } as never;
});
afterEach(() => vi.useRealTimers());

it('looks up only an address that the viewer has changed, and leads on after a second', async () => {
  const props = { route: { params: { email: 'ana@example.com' } } } as ScreenProps<'ForgotPassword'>;
  renderScreen(<ForgotPasswordScreen {...props} />);
  const field = screen.getByPlaceholderText('Email Address');
  fireEvent.change(field, { target: { value: 'nobody@example.com' } });
  await send();
  expect(screen.getByRole('alert').textContent).toBe("Sorry, we didn't recognise that email address.");
  expect(searchAccountWithEmail).toHaveBeenCalledOnce();

  fireEvent.change(field, { target: { value: 'ana@example.com' } });
  await send();
  expect(screen.queryByRole('alert')).toBeNull();
  await wait(999);
  expect(navigate).not.toHaveBeenCalled();
  await wait(1);
  expect(navigate).toHaveBeenCalledExactlyOnceWith('ForgotPasswordConfirmation', { email: 'ana@example.com' });
  expect(searchAccountWithEmail).toHaveBeenCalledOnce();
});
