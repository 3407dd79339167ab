import type { ActivationState } from '../controller';
import { withLoginWidget, withSignupWidget } from './login-widgets';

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
