import { getProfileType, KsAnalyticsInstance } from '../../analytics';
import { appController } from '../../controller';
import { getText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { segmentAnalyticsHelper } from '../../overrides';
import { store } from '../../store';
import { forgetLastEmail } from '../sign-in/last-email';

const ignoreFailure = () => undefined;
const toSignIn = () => navigationSDK.reset([{ name: 'LoginEmail' }]);

/** Deletes the account of the one-off token. Answers whether it's gone; then nothing of it stays on this device. */
export async function deleteAccount(userToken: string): Promise<boolean> {
  const { userAccount, selectedProfileId, selectedProfile } = store.getState().user;
  const viewer = {
    memberId: userAccount?.accountId ?? '',
    profileId: selectedProfileId ?? '',
    profileType: getProfileType(selectedProfile),
  };
  const answer = await appController.getUMSController().anonymizeAccount({ userToken }).catch(ignoreFailure);
  if (answer?.data?.message !== 'SUCCESS') return false;

  // Reports may fail. The account is gone all the same, and so is the right to stay signed in.
  await segmentAnalyticsHelper().deleteAccount(viewer).catch(ignoreFailure);
  await appController.logout(false, false).catch(ignoreFailure);
  void forgetLastEmail();
  void Promise.resolve(KsAnalyticsInstance.userSession.logout()).catch(ignoreFailure);
  navigationSDK.navigate('Success', {
    message: getText('deleteAccount.deleteAccountSuccessfully'),
    onwardFlow: toSignIn,
  });
  return true;
}
