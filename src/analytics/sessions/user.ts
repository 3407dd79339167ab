import { type NativeAnalytics, nativeAnalytics } from '../../platform/analytics';
import { store } from '../../store';
import { type ProfileRecord, UserType } from '../../types';
import { AnalyticsGlobalEventsType, analyticsEvents } from '../events';
import { getProfileType } from '../helpers';

const currentUser = () => {
  const { userType, userAccount } = store.getState().user;
  return { userType, accountID: userAccount?.accountId };
};
// Nothing else of a profile leaves the device: the record holds names and a year of birth.
const profileData = (profile: ProfileRecord | undefined) => ({
  ...currentUser(),
  profileID: profile?.contactID,
  profileType: profile && getProfileType(profile),
});

/** Reports what the viewer does with the account. Nobody waits for these reports, so none of them fails. */
export class UserAnalyticsSession {
  private static instance?: UserAnalyticsSession;

  static getInstance(): UserAnalyticsSession {
    UserAnalyticsSession.instance ??= new UserAnalyticsSession();
    return UserAnalyticsSession.instance;
  }

  async login(): Promise<void> {
    analyticsEvents.emit(AnalyticsGlobalEventsType.LOGIN_COMPLETED);
    await this.report('login', currentUser());
  }

  async signup(): Promise<void> {
    analyticsEvents.emit(AnalyticsGlobalEventsType.REGISTRATION_COMPLETED);
    await this.report('signup', currentUser());
  }

  /** Whoever signs out counts as gone, before or after the store has forgotten them. */
  logout = (): Promise<void> => this.report('logout', { ...currentUser(), userType: UserType.NotAuthenticated });
  forgotPassword = (): Promise<void> => this.report('forgot_password', currentUser());
  createProfile = (profile?: ProfileRecord): Promise<void> => this.report('create_profile', profileData(profile));
  updateProfile = (profile?: ProfileRecord): Promise<void> => this.report('update_profile', profileData(profile));
  deleteProfile = (profile?: ProfileRecord): Promise<void> => this.report('delete_profile', profileData(profile));

  /** Forgets the viewer, without a report. */
  end = (): Promise<void> => this.quietly((native) => native.endUserSession());

  private report(action: string, user: Parameters<NativeAnalytics['reportUserAction']>[1]) {
    return this.quietly((native) => native.reportUserAction(action, user));
  }

  private async quietly(operation: (native: NativeAnalytics) => Promise<void>) {
    const native = nativeAnalytics();
    try {
      if (native) await operation(native);
    } catch {
      // what the viewer did stands, reported or not
    }
  }
}
