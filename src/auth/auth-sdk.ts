import { withLoginWidget, withSignupWidget } from './login-widgets';

/** The code that a television shows for signing in elsewhere. */
export interface ActivationState {
  activationCode?: string;
  /** Why the service refuses, such as an account that has no room for one more device. */
  errorMessage?: string;
}

export interface AuthSDKConfig {
  /** Keeps the code for signing a television in elsewhere. */
  useCodeExpiry: () => ActivationState;
}

export class AuthSDK {
  readonly Widgets = { withLoginWidget, withSignupWidget };
  config?: AuthSDKConfig;

  init(config: AuthSDKConfig): void {
    this.config = config;
  }
}

export const AuthSDKInstance = new AuthSDK();
