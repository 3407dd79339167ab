import { nativeModule } from '../native';

/** Takes the launch screen away. */
export const hideBootSplash = async ({ fade = false } = {}): Promise<void> => {
  await nativeModule('BootSplash')?.hide(fade);
};
