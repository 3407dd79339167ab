import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderThemed } from '../../test/themed';
import { setProfiles, store, updateProfileAvatars } from '../store';
import type { ProfileRecord } from '../types';
import {
  KsProfileList,
  ProfileSDK,
  ProfileSDKInstance,
  useEditProfile,
  useProfileImageBuilder,
  useProfileStore,
  useRetrieveAndUpdateProfileImageUrl,
} from '.';

const ana: ProfileRecord = { contactID: 'ana', firstName: 'Ana', picUrl: 'ana.png' };
const ben: ProfileRecord = { contactID: 'ben', firstName: 'Ben' };
const mia: ProfileRecord = { contactID: 'mia', firstName: 'Mia' };

const accepted = async () => ({ data: { responseCode: '1' } });
const service = {
  updateProfile: vi.fn(accepted),
  deleteProfile: vi.fn(accepted),
  createProfile: vi.fn(accepted),
  getProfiles: vi.fn(accepted),
  setAppProfile: vi.fn(async () => ({ success: true })),
};

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  for (const operation of Object.values(service)) operation.mockClear();
  ProfileSDKInstance.init(service);
  store.dispatch(setProfiles([ana, ben, mia]));
  const icons = Array.from({ length: 50 }, (_, id) => ({ id: String(id), src: `${id}.png` }));
  store.dispatch(updateProfileAvatars({ config: { icons } }));
});
afterEach(() => vi.useRealTimers());

it('refuses to work before it has what it needs', async () => {
  const sdk = new ProfileSDK();
  await expect(sdk.getProfiles()).rejects.toThrow('ProfileSDK: SDK not initialized. Call init() first.');
  expect(() => sdk.init({} as never)).toThrow('ProfileSDK: All required methods must be provided in config');
});

it('keeps the picture that a profile was given', () => {
  const { result } = renderHook(useProfileImageBuilder);
  const build = result.current.buildProfilePictureSync;
  expect(build(ana)).toEqual({ uri: 'ana.png' });
  expect(new Set(Array.from({ length: 20 }, () => build(ben)?.uri)).size).toBe(1);
  store.dispatch(updateProfileAvatars({ config: { icons: [] } }));
  expect([build(ben)?.uri, build(mia)]).toEqual([expect.any(String), undefined]);
});

it('gives no picture to two profiles while there are others', () => {
  const { result } = renderHook(useProfileImageBuilder);
  const icons = ['ana.png', 'x.png', 'y.png', 'z.png'].map((src) => ({ id: src, src }));
  store.dispatch(updateProfileAvatars({ config: { icons } }));
  const pictures = ['una', 'vic', 'wyn'].map((contactID) => result.current.buildProfilePictureSync({ contactID })?.uri);
  expect(pictures.sort()).toEqual(['x.png', 'y.png', 'z.png']);
});

it('saves a first picture once, and leaves the profiles in their order', async () => {
  const { result } = renderHook(useRetrieveAndUpdateProfileImageUrl);
  const getUrl = result.current.retrieveAndUpdateProfileImageUrl;
  const [benUrl, miaUrl] = [getUrl(ben), getUrl(mia)];
  expect([getUrl(ana), getUrl(ben)]).toEqual(['ana.png', benUrl]);
  await vi.runAllTimersAsync();
  expect(service.updateProfile).toHaveBeenCalledTimes(2);
  const pictures = store.getState().user.profiles.map(({ contactID, picUrl }) => [contactID, picUrl]);
  expect(pictures).toEqual([
    ['ana', 'ana.png'],
    ['ben', benUrl],
    ['mia', miaUrl],
  ]);
});

it('tells what the service says to a deletion, and also that it says nothing', async () => {
  const { result } = renderHook(() => useEditProfile(ben));
  const [onSuccess, onFailure] = [vi.fn(), vi.fn()];
  const remove = () => result.current.onDeleteProfile(onSuccess, onFailure);
  await remove();
  expect([onSuccess.mock.calls.length, onFailure.mock.calls.length]).toEqual([1, 0]);
  const failureMessage = [{ errorCode: 'eV1357', errorMessage: 'Gone' }];
  service.deleteProfile.mockResolvedValueOnce({ data: { responseCode: '0', failureMessage } } as never);
  await remove();
  expect(onFailure.mock.calls).toEqual([['eV1357', 'Gone']]);
  service.deleteProfile.mockRejectedValueOnce(new Error('Failed to delete profile'));
  await remove();
  expect(onFailure).toHaveBeenLastCalledWith('', '');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it('an update names its profile, also when the change alone does not', async () => {
  const onUpdated = vi.fn();
  const { result } = renderHook(() => useEditProfile(ben, onUpdated));
  await result.current.onUpdateProfile({ additionalData: { contactParams: [] } });
  expect(service.updateProfile).toHaveBeenCalledWith({ contactID: 'ben', additionalData: { contactParams: [] } });
  expect(onUpdated).toHaveBeenCalledTimes(1);
});

it('reports each choice once, and starts a new profile with an empty form', async () => {
  const [onProfile, onNew] = [vi.fn(), vi.fn()];
  renderThemed(
    <Provider store={store}>
      <KsProfileList
        data={[ana, ben]}
        profileVariant="profileAvatarStyle2"
        columns={2}
        handleProfileSelection
        handleProfilePress={onProfile}
        handleNewProfile
        addProfileVariant="profileAvatarStyle3"
        addProfileString="Add Profile"
        handleCreateNewProfilePress={onNew}
      />
    </Provider>,
  );
  const press = (name: string) => act(async () => fireEvent.click(screen.getByText(name)));
  await press('Ben');
  await press('Ana');
  expect(service.setAppProfile.mock.calls).toEqual([[ben]]);
  expect(onProfile.mock.calls).toEqual([[ben]]);

  useProfileStore.getState().setCurrentProfile({ firstName: 'Left over' });
  await press('Add Profile');
  expect([onNew.mock.calls.length, useProfileStore.getState().currentProfile.firstName]).toEqual([1, undefined]);

  vi.advanceTimersByTime(300);
  service.setAppProfile.mockRejectedValueOnce(new Error('lost'));
  await press('Ana');
  expect(onProfile).toHaveBeenCalledTimes(1);
});
