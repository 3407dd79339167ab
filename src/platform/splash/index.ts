import { nativeModule } from '../native';

interface BootSplash {
  hide(fade: boolean): Promise<void>;
}

/** Takes the launch screen away. */
export const hideBootSplash = async ({ fade = false } = {}): Promise<void> => {
  await nativeModule<BootSplash>('BootSplash')?.hide(fade);
};
