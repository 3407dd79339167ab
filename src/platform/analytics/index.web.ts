import { nativeModule, registerNativeModule } from '../native';
import { browserAnalytics } from './browser-analytics';
import type { NativeAnalytics } from './types';

export type * from './types';

const NAME = 'KsZorAnalytics';

export const nativeAnalytics = (): NativeAnalytics | null => {
  if (!nativeModule(NAME)) registerNativeModule(NAME, browserAnalytics);
  return nativeModule(NAME);
};
