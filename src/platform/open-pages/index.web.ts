import { pageItems } from '../storage/browser-items';
import type { OpenChannel, PageMemory, TakeTurn } from './types';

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

/** Some browsers let a page sleep in the middle of its turn. */
const TURN_TIME_LIMIT_MS = 15_000;

export const takeTurn: TakeTurn = (name) =>
  new Promise((begin) => {
    const hold = () => new Promise<void>(begin);
    const goAhead = () => begin(() => undefined);
    if (!navigator.locks) goAhead();
    else navigator.locks.request(name, { signal: AbortSignal.timeout(TURN_TIME_LIMIT_MS) }, hold).catch(goAhead);
  });

export const pageMemory: PageMemory = {
  read: (name) => pageItems().getItem(name) ?? undefined,
  keep: (name, text) => pageItems().setItem(name, text),
};
