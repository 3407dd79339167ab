import type { ContactReply, ContactsReply, ProfileChange, UmsReply, UmsResult } from '../api';
import { ContactType, type ProfileRecord } from '../types';
import { useProfileStore } from './profile-store';

/** The operations of subscriber management that the package works with. */
export interface ProfileSDKConfig {
  deleteProfile: (contactId: string) => Promise<UmsResult<UmsReply>>;
  updateProfile: (profile: ProfileChange) => Promise<UmsResult<ContactReply>>;
  createProfile: (profile: ProfileChange) => Promise<UmsResult<ContactReply>>;
  getProfiles?: () => Promise<UmsResult<ContactsReply>>;
  setAppProfile?: (profile: ProfileRecord) => Promise<UmsResult>;
}

/** The profiles of the account. An operation rejects when the service gave no answer at all. */
export class ProfileSDK {
  config?: ProfileSDKConfig;

  init(config: ProfileSDKConfig): void {
    if (!config.deleteProfile || !config.updateProfile || !config.createProfile) {
      throw new Error('ProfileSDK: All required methods must be provided in config');
    }
    this.config = config;
    const { clearCurrentProfile, updateCurrentProfile } = useProfileStore.getState();
    clearCurrentProfile();
    updateCurrentProfile({ contactType: ContactType.REGULAR });
  }

  private operation<Name extends keyof ProfileSDKConfig>(name: Name) {
    const run = async (...args: unknown[]): Promise<unknown> => {
      const operation = this.config?.[name] as ((...args: unknown[]) => Promise<unknown>) | undefined;
      if (!operation) throw new Error('ProfileSDK: SDK not initialized. Call init() first.');
      return operation(...args);
    };
    return run as NonNullable<ProfileSDKConfig[Name]>;
  }

  /** Loads the account's profiles into the store. */
  readonly getProfiles = this.operation('getProfiles');
  readonly createProfile = this.operation('createProfile');
  readonly updateAccount = this.operation('updateProfile');
  readonly deleteProfile = this.operation('deleteProfile');
  /** Makes a profile the one that watches. */
  readonly setCurrentAppProfile = this.operation('setAppProfile');
}

export const ProfileSDKInstance = new ProfileSDK();
