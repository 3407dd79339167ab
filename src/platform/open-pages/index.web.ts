import type { OpenChannel } from './types';

export type * from './types';

export const openPageChannel: OpenChannel = (name, onMessage) => {
  const channel = new BroadcastChannel(name);
  channel.addEventListener('message', ({ data }) => onMessage(data));
  return { tell: (message) => channel.postMessage(message) };
};
