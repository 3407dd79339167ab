import type { OpenChannel, PageMemory } from './types';

export type * from './types';

export const openPageChannel: OpenChannel = (name, onMessage) => {
  const channel = new BroadcastChannel(name);
  channel.addEventListener('message', ({ data }) => onMessage(data));
  return { tell: (message) => channel.postMessage(message) };
};

export const pageMemory: PageMemory = {
  read: (name) => sessionStorage.getItem(name) ?? undefined,
  keep: (name, text) => sessionStorage.setItem(name, text),
};
