import { Clipboard } from 'react-native-web';

export const copyText = async (text: string): Promise<void> => {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    // refused, or the page came over plain HTTP
    const copied: unknown = Clipboard.setString(text);
    if (!copied) throw new Error('The browser refused to copy');
  }
};
