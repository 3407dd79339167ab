import { loadPicture } from './picture-loader';
import type { RemoteImageSource } from './types';

/** Pictures that nobody shows any more but that may soon be shown again. */
const SPARE_PICTURES = 200;

interface Entry {
  url?: string;
  loading: Promise<string>;
  users: number;
  abort: AbortController;
}
const entries = new Map<string, Entry>();

const drop = (uri: string, entry: Entry) => {
  entry.abort.abort();
  if (entry.url) URL.revokeObjectURL(entry.url);
  if (entries.get(uri) === entry) entries.delete(uri);
};

const dropOldest = () => {
  const spare = [...entries].filter(([, entry]) => entry.users === 0);
  for (const [uri, entry] of spare.slice(0, Math.max(0, spare.length - SPARE_PICTURES))) drop(uri, entry);
};

const load = (source: RemoteImageSource): Entry => {
  const abort = new AbortController();
  const entry: Entry = { users: 0, abort, loading: loadPicture(source, abort.signal) };
  entry.loading.then(
    (url) => {
      if (abort.signal.aborted) URL.revokeObjectURL(url);
      else entry.url = url;
    },
    () => drop(source.uri, entry), // the next one who asks tries again
  );
  entries.set(source.uri, entry);
  return entry;
};

export interface HeldPicture {
  /** The local address, when the picture is already here. */
  url?: string;
  loading: Promise<string>;
  release(): void;
}

/**
 * A browser's image element can't send headers, so the picture is fetched and shown from a local address. Everybody
 * who shows the same picture shares it; a request that nobody waits for any more is stopped.
 */
export const holdPicture = (source: RemoteImageSource): HeldPicture => {
  const { uri } = source;
  const entry = entries.get(uri) ?? load(source);
  entry.users += 1;
  // the most recently used last
  entries.delete(uri);
  entries.set(uri, entry);
  return {
    url: entry.url,
    loading: entry.loading,
    release: () => {
      entry.users -= 1;
      if (entry.users > 0) return;
      if (!entry.url || source.cache !== 'immutable') drop(uri, entry);
      else dropOldest();
    },
  };
};

/** The local address of a picture that is here already, without holding it. */
export const readyPicture = (uri: string) => entries.get(uri)?.url;
