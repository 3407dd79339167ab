import { requestPicture } from './picture-request';
import type { PictureAnswer, PictureOrder } from './picture-worker';
// oxlint-disable-next-line import/default -- The bundler makes it.
import PictureWorker from './picture-worker?worker&inline';
import type { RemoteImageSource } from './types';

type Take = (answer: PictureAnswer) => void;

// Fetching a picture takes the page's thread almost as long as showing it, and lists ask for dozens while they are
// scrolled. So a worker fetches them.
let worker: Worker | undefined;
const waiting = new Map<number, Take>();
let lastId = 0;
let canWork = typeof Worker !== 'undefined';

function take(answer: PictureAnswer) {
  waiting.get(answer.id)?.(answer);
  waiting.delete(answer.id);
}

function startWorker(): Worker {
  const started = new PictureWorker();
  started.onmessage = ({ data }: MessageEvent<PictureAnswer>) => take(data);
  // Where the page may start none, whoever asks again is served without it.
  started.onerror = () => {
    canWork = false;
    for (const id of waiting.keys()) take({ id, failure: 'The worker for pictures failed' });
  };
  return started;
}

/** Starts the worker, which takes as long as a picture's way here, before there's a picture to fetch. */
export const preparePictures = (): void => {
  if (canWork) worker ??= startWorker();
};

/** Gives the picture's local address. The caller gives it back with `URL.revokeObjectURL`. */
export function loadPicture(source: RemoteImageSource, signal: AbortSignal): Promise<string> {
  if (!canWork) return requestPicture(source, signal);
  const running = (worker ??= startWorker());
  const order = (message: PictureOrder) => running.postMessage(message);
  const id = ++lastId;
  order({ id, source });
  signal.addEventListener('abort', () => waiting.has(id) && order({ id }));
  return new Promise((resolve, reject) => {
    waiting.set(id, ({ url, failure }) => (url ? resolve(url) : reject(new Error(failure))));
  });
}
