import { Share as HostShare } from 'react-native';
import { device } from '../device';
import type { Share } from './types';

export type * from './types';

export const share: Share = async ({ title, url, message }) => {
  // Android's sheet takes a text only
  const text = device.system === 'android' ? [message, url].filter(Boolean).join('\n') : message;
  await HostShare.share({ title, url, message: text ?? '' }, { dialogTitle: title, subject: title });
};
