import type { UmsController } from '../controller';

/** The operations of subscriber management that the package works with. */
export interface ProfileSDKConfig {
  deleteProfile: UmsController['deleteAccountProfile'];
  updateProfile: UmsController['updateAccountProfile'];
  createProfile: UmsController['createAccountProfile'];
  getProfiles?: UmsController['getAccountProfiles'];
  setAppProfile?: UmsController['setProfile'];
}

export class ProfileSDK {
  config?: ProfileSDKConfig;

  init(config: ProfileSDKConfig): void {
    if (!config.deleteProfile || !config.updateProfile || !config.createProfile) {
      throw new Error('ProfileSDK: All required methods must be provided in config');
    }
    this.config = config;
  }
}

export const ProfileSDKInstance = new ProfileSDK();
