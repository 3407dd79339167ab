import { requireNativeModule } from '../native';

export const copyText = async (text: string): Promise<void> =>
  requireNativeModule<{ setString(text: string): void }>('Clipboard').setString(text);
