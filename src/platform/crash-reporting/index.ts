import { nativeModule } from '../native';
import type { CrashReporting } from './types';

/** The device's own reporter also catches what happens outside the script. */
export const CrashlyticsSDKInstance: CrashReporting = {
  init: (options) => nativeModule<CrashReporting>('CrashReporting')?.init(options),
  setUser: (user) => nativeModule<CrashReporting>('CrashReporting')?.setUser(user),
};
