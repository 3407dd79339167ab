import { nativeModule } from '../native';
import type { NativeAnalytics } from './types';

export type * from './types';

/** Nothing on a device whose build comes without it. */
export const nativeAnalytics = (): NativeAnalytics | null => nativeModule('KsZorAnalytics');
