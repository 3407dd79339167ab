import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createScreen } from '../../../test/focused-screen';
import { renderThemed } from '../../../test/themed';
import { localizationSlice } from '../../localization';
import { navigationSDK } from '../../navigation';
import { ProfileSDKInstance } from '../../profile';
import { forgetSession, StoreInitializer, setProfiles, setSelectedProfile, store } from '../../store';
import { MorePage } from './MorePage';

StoreInitializer({ localization: localizationSlice.reducer }).init();
const choose = vi.spyOn(ProfileSDKInstance, 'setCurrentAppProfile');
const load = vi.spyOn(ProfileSDKInstance, 'getProfiles').mockResolvedValue({});
const reset = vi.spyOn(navigationSDK, 'reset').mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => void vi.useRealTimers());
/** A second press right after the first counts as the same. */
const press = async (name: string) => {
  await act(() => vi.advanceTimersByTimeAsync(1000));
  fireEvent.click(screen.getByText(name));
};

function open(contactType: string, count = 2) {
  const profiles = Array.from({ length: count }, (_, index) => ({ contactID: `${index}`, firstName: `Name ${index}` }));
  store.dispatch(setProfiles(profiles));
  store.dispatch(setSelectedProfile({ ...profiles[0], contactType }));
  const { Screen } = createScreen();
  renderThemed(
    <Provider store={store}>
      <Screen>
        <MorePage />
      </Screen>
    </Provider>,
  );
}

it.each([
  ['the owner', 'Main', 4, true, true],
  ['another adult', 'Regular', 4, true, true],
  ['an account that is full', 'Regular', 5, false, true],
  ['a child', 'Kids', 2, false, false],
])('offers %s what they may change', (_, contactType, count, canAdd, hasMenu) => {
  open(contactType, count);
  expect([!!screen.queryByText('Add Profile'), !!screen.queryByText('Sign Out')]).toEqual([canAdd, hasMenu]);
});

it('goes home with another profile, and stays usable when that fails', async () => {
  open('Regular');
  await press('Name 0');
  expect(choose).not.toHaveBeenCalled();

  let fail = () => {};
  choose.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new Error('offline')))));
  load.mockClear();
  await press('Name 1');
  screen.getByRole('progressbar');
  await act(async () => fail());
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(load).toHaveBeenCalledOnce();
  expect(reset).not.toHaveBeenCalled();

  // The service has ended the session, which leads to the sign-in page.
  choose.mockImplementationOnce(async () => {
    forgetSession();
    return { success: false, errorCode: 'eV2124' };
  });
  await press('Name 1');
  await act(async () => {});
  expect(reset).not.toHaveBeenCalled();
  expect(load).toHaveBeenCalledOnce();
  cleanup();

  open('Regular');
  choose.mockResolvedValueOnce({ success: true });
  await press('Name 1');
  await act(async () => {});
  expect(reset).toHaveBeenCalledExactlyOnceWith([{ name: 'Home' }]);
});
