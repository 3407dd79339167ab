import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../test/themed';
import { KsLoginForm } from '../components';
import { localizationSlice } from '../localization';
import { StoreInitializer, store } from '../store';
import { withLoginWidget } from './login-widgets';
import { TvOsEmailAndPasswordLogin } from './television/TvOsEmailAndPasswordLogin';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(label), { target: { value } });

it('signs in with what was typed, once for a press that comes twice', async () => {
  let finish = () => {};
  const login = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const LoginTemplate = withLoginWidget(KsLoginForm, login);
  renderThemed(
    <LoginTemplate
      buttonProps={{ text: 'LOGIN' }}
      userTextInputProps={{ placeholder: 'EMAIL' }}
      passwordTextInputProps={{ placeholder: 'PASSWORD', secureTextEntry: false }}
    />,
  );
  expect(screen.getByPlaceholderText('PASSWORD').getAttribute('type')).toBe('password');
  type('EMAIL', 'ana@example.com ');
  type('PASSWORD', ' secret ');
  fireEvent.click(screen.getByText('LOGIN'));
  fireEvent.click(screen.getByText('LOGIN'));
  expect(login.mock.calls).toEqual([['ana@example.com', ' secret ']]);
  finish();
});

it('tells the viewer of a television what was wrong', async () => {
  const search = vi.fn().mockResolvedValueOnce({ success: false, error: { status: 'FETCH_ERROR' } });
  search.mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  const tooMany = 'You have too many devices.';
  const login = vi.fn().mockResolvedValueOnce({ success: false, error: 'x' });
  login.mockResolvedValueOnce({ success: false, error: tooMany, errorMessage: tooMany });
  login.mockResolvedValue({ accessToken: 'token' });
  const Form = withLoginWidget(TvOsEmailAndPasswordLogin, login, search);
  renderThemed(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
  type('Email Address', 'ana@example.com');
  const press = () => fireEvent.click(screen.getByText('SIGN IN'));
  press();
  await screen.findByText('Something went wrong. Please try again.');
  press();
  await screen.findByText("Sorry, we didn't recognise that email address.");
  expect(login).not.toHaveBeenCalled();
  press();
  await screen.findByText('Oops, your password is incorrect.');
  press();
  await screen.findByText(tooMany);
  press();
  await waitFor(() => expect(login).toHaveBeenCalledTimes(3));
  expect(screen.queryByText(tooMany)).toBeNull();
});
