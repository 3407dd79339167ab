export interface AuthSDKConfig {
  /** Keeps the code for signing a television in elsewhere. */
  useCodeExpiry: () => { activationCode?: string };
}

export class AuthSDK {
  config?: AuthSDKConfig;

  init(config: AuthSDKConfig): void {
    this.config = config;
  }
}

export const AuthSDKInstance = new AuthSDK();
