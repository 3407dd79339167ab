import { requireNativeModule } from '../native';

export const copyText = async (text: string): Promise<void> => requireNativeModule('Clipboard').setString(text);
