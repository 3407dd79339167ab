import { nativeModule } from '../native';
import type { CrashReporting } from './types';

const reporter = () => nativeModule('CrashReporting');

/** The device's own reporter also catches what happens outside the script. */
export const CrashlyticsSDKInstance: CrashReporting = {
  init: (options) => reporter()?.init(options),
  setUser: (user) => reporter()?.setUser(user),
  setEdition: (customerKey) => reporter()?.setEdition(customerKey),
  recordError: (error) => reporter()?.recordError(error instanceof Error ? `${error}\n${error.stack}` : String(error)),
};
