/*
 * Checks that digits typed into the code field appear as text when the page's query asks for an
 * Apple television.
 */
import { fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, expect, it } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { store } from '../../store';
import { SentCodeField } from './SentCodeField';
import { useSentCode } from './use-sent-code';

const createOTP = async () => ({ success: true }) as never;
/**
 * The hook has to run inside a component, so this one joins the real hook to the field.
 */
const Page = () => <SentCodeField sentCode={useSentCode({ email: 'ana@example.com', createOTP })} />;

// Takes the device out of the address again, so that it doesn't reach a later test.
afterEach(() => history.replaceState(null, '', '/'));

it("shows the digits that are typed on an Apple television's keyboard", async () => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  const { container } = renderThemed(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '123' } });
  expect(container.textContent).toBe('123');
});
