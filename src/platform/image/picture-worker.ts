// Runs beside the page, see picture-loader.ts.
import { requestPicture } from './picture-request';
import type { RemoteImageSource } from './types';

/** Without a source the picture of that number isn't wanted any more. */
export interface PictureOrder {
  id: number;
  source?: RemoteImageSource;
}
export interface PictureAnswer {
  id: number;
  /** The picture's local address. */
  url?: string;
  /** Why there is none. */
  failure?: string;
}

const running = new Map<number, AbortController>();
const answer = (message: PictureAnswer) => self.postMessage(message);

self.onmessage = async ({ data: { id, source } }: MessageEvent<PictureOrder>) => {
  if (!source) {
    running.get(id)?.abort();
    return;
  }
  const abort = new AbortController();
  running.set(id, abort);
  try {
    answer({ id, url: await requestPicture(source, abort.signal) });
  } catch (error) {
    answer({ id, failure: String(error) });
  }
  running.delete(id);
};
