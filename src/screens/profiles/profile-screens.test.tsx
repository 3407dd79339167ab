import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createScreen } from '../../../test/focused-screen';
import { renderThemed } from '../../../test/themed';
import type { ScreenProps } from '../../application';
import { localizationSlice } from '../../localization';
import { navigationSDK } from '../../navigation';
import { ProfileSDKInstance } from '../../profile';
import { StoreInitializer, setProfiles, store } from '../../store';
import type { ProfileRecord } from '../../types';
import { DeleteProfile } from './DeleteProfile';
import { ProfileDetails } from './ProfileDetails';
import { ProfileSelectionScreen } from './ProfileSelectionScreen';
import { ProfileSuccess } from './ProfileSuccess';

StoreInitializer({ localization: localizationSlice.reducer }).init();

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

it('keeps a confirmation for three seconds, whatever the viewer does, and leads on once', async () => {
  type Routes = { Settings: undefined; Success: undefined };
  const Stack = createNativeStackNavigator<Routes>();
  const navigation = createNavigationContainerRef<Routes>();
  const onwardFlow = vi.fn();
  const params = { message: 'Profile deleted', onwardFlow };
  renderThemed(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Settings">{() => null}</Stack.Screen>
          <Stack.Screen name="Success">
            {(props) => {
              const route = { ...props.route, params };
              return <ProfileSuccess {...({ ...props, route } as unknown as ScreenProps<'Success'>)} />;
            }}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const goBack = () => act(async () => navigation.goBack());
  await act(async () => navigation.navigate('Success'));
  await wait(2999);
  await goBack();
  expect(navigation.getCurrentRoute()?.name).toBe('Success');
  expect(onwardFlow).not.toHaveBeenCalled();
  await wait(1);
  expect(onwardFlow).toHaveBeenCalledOnce();
  await goBack();
  expect(navigation.getCurrentRoute()?.name).toBe('Settings');
  await wait(3000);
  expect(onwardFlow).toHaveBeenCalledOnce();
});

const ana = { contactID: 'ana', firstName: 'Ana', main: true, contentLanguage: 'English' };
function openSelection(profiles = [ana]) {
  store.dispatch(setProfiles(profiles));
  const { Screen } = createScreen();
  const props = { route: {}, navigation: { isFocused: () => true } } as ScreenProps<'ProfileSelection'>;
  renderThemed(
    <Provider store={store}>
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <Screen>
          <ProfileSelectionScreen {...props} />
        </Screen>
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
}
const choose = vi.spyOn(ProfileSDKInstance, 'setCurrentAppProfile');
const load = vi.spyOn(ProfileSDKInstance, 'getProfiles').mockRejectedValue(new Error('offline'));
const reset = vi.spyOn(navigationSDK, 'reset').mockImplementation(() => undefined);

it('stays when a profile can’t be chosen, and loads the profiles again', async () => {
  choose.mockRejectedValue(new Error('no storage'));
  openSelection();
  expect(load).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Ana'));
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await wait(0);
  expect(choose).toHaveBeenCalledOnce();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(load).toHaveBeenCalledOnce();
  expect(reset).not.toHaveBeenCalled();
});

it('waits for profiles that could not be had, and offers nothing else until then', async () => {
  load.mockRejectedValueOnce(new Error('offline')).mockImplementationOnce(async () => {
    store.dispatch(setProfiles([ana]));
    return { data: { responseCode: '1' } };
  });
  openSelection([]);
  await wait(1000);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(screen.queryByText('Add Profile')).toBeNull();
  await wait(2000);
  expect(screen.getByText('Ana')).toBeTruthy();
  expect(screen.getByText('Add Profile')).toBeTruthy();
});

const ben = {
  contactID: 'ben',
  firstName: 'Ben',
  gender: 'Male',
  contactType: 'Regular',
  contentLanguage: 'English',
  additionalAttributes: [{ paramName: 'YOB', paramValue: '1990' }],
};
/** A profile's page, opened from the list of the profiles. */
async function openPage(Page: unknown, profile: Partial<ProfileRecord>) {
  vi.spyOn(Keyboard, 'addListener').mockReturnValue({ remove: () => undefined } as never);
  store.dispatch(setProfiles([ana, ben]));
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef();
  renderThemed(
    <Provider store={store}>
      <NavigationContainer
        ref={navigation}
        initialState={{ routes: ['Home', 'Profiles', 'Page'].map((name) => ({ name })) }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Profiles">{() => null}</Stack.Screen>
          <Stack.Screen name="Success">{() => null}</Stack.Screen>
          <Stack.Screen name="Page">
            {(props) => {
              const Screen = Page as ComponentType<object>;
              return <Screen {...{ ...props, route: { ...props.route, params: { profile } } }} />;
            }}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await wait(0);
  return navigation;
}

it.each([
  ['saves', ProfileDetails, 'updateAccount', 'Save'],
  ['deletes', DeleteProfile, 'deleteProfile', 'Delete Profile'],
] as const)(
  'leads a viewer nowhere who went back before the service %s a profile',
  async (_, Page, operation, button) => {
    const send = vi
      .spyOn(ProfileSDKInstance, operation)
      .mockReturnValue(new Promise((done) => setTimeout(done, 5000, { data: { responseCode: '1' } })) as never);
    const navigation = await openPage(Page, ben);
    fireEvent.click(screen.getByRole('button', { name: button }));
    await wait(0);
    expect(send).toHaveBeenCalledOnce();
    await act(async () => navigation.goBack());
    load.mockClear();
    await wait(5000);
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'Profiles']);
    expect(load).toHaveBeenCalledOnce(); // the list is shown again since before the change
  },
);

it.each([
  ['a change', ben, 'updateAccount', 'Save', ['Ana', 'Cat']],
  ['a new profile', { ...ben, contactID: undefined }, 'createProfile', 'Add Profile', ['Ana', 'Ben', 'Cat']],
] as const)('lists %s at once, and not what was there before', async (_, profile, operation, button, names) => {
  const reply = { data: { responseCode: '1', contactID: 'cat' } };
  vi.spyOn(ProfileSDKInstance, operation).mockResolvedValue(reply);
  await openPage(ProfileDetails, profile as Partial<ProfileRecord>);
  fireEvent.change(screen.getByPlaceholderText('First Name'), { target: { value: 'Cat' } });
  fireEvent.click(screen.getByRole('button', { name: button }));
  await wait(0);
  const { profiles } = store.getState().user;
  expect(profiles.map(({ firstName }) => firstName)).toEqual(names);
  expect(profiles.at(-1)?.additionalAttributes).toContainEqual({ paramName: 'YOB', paramValue: '1990' });
  expect(profiles.at(-1)?.contentLanguage).toBe('English'); // the catalogue goes by it
});

it('takes a deleted profile off the list at once', async () => {
  vi.spyOn(ProfileSDKInstance, 'deleteProfile').mockResolvedValue({ data: { responseCode: '1' } });
  await openPage(DeleteProfile, ben);
  fireEvent.click(screen.getByRole('button', { name: 'Delete Profile' }));
  await wait(0);
  expect(store.getState().user.profiles).toEqual([ana]);
});
