import { Alert } from 'react-native';
import { copyText } from '../clipboard';
import { systemText } from '../system-texts';
import type { Share, Shared } from './types';

export type * from './types';

// Many desktop browsers have no share sheet: a small one of ours offers the link.
const offerLink = ({ title, url }: Shared) =>
  new Promise<void>((resolve, reject) => {
    Alert.alert(
      title ?? systemText('share'),
      url,
      [
        { text: systemText('close'), style: 'cancel', onPress: () => resolve() },
        { text: systemText('copyLink'), onPress: () => void copyText(url).then(resolve, reject) },
      ],
      { cancelable: true },
    );
  });

export const share: Share = async (shared) => {
  if (!navigator.share) return offerLink(shared);
  try {
    await navigator.share({ title: shared.title, url: shared.url, text: shared.message });
  } catch (error) {
    // The viewer has closed the sheet.
    if ((error as Error).name !== 'AbortError') throw error;
  }
};
