import { pageItems } from '../storage/browser-items';
import type { OpenChannel, PageMemory } from './types';

export type * from './types';

export const openPageChannel: OpenChannel = (name, onMessage) => {
  try {
    const channel = new BroadcastChannel(name);
    channel.addEventListener('message', ({ data }) => onMessage(data));
    return { tell: (message) => channel.postMessage(message) };
  } catch {
    return { tell: () => undefined }; // Firefox forbids it together with cookies
  }
};

export const pageMemory: PageMemory = {
  read: (name) => pageItems().getItem(name) ?? undefined,
  keep: (name, text) => pageItems().setItem(name, text),
};
