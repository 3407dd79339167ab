import type { RemoteImageSource } from './types';

/** Fetches a picture and gives its local address. */
export async function requestPicture(source: RemoteImageSource, signal: AbortSignal): Promise<string> {
  const { uri, headers, priority, cache } = source;
  const reply = await fetch(uri, {
    headers,
    signal,
    priority: priority === 'normal' ? 'auto' : priority,
    cache: cache === 'immutable' ? 'force-cache' : 'default',
  });
  if (!reply.ok) {
    await reply.body?.cancel(); // an answer that nobody reads keeps its connection
    throw new Error(`The picture was refused with status ${reply.status}`);
  }
  return URL.createObjectURL(await reply.blob());
}
