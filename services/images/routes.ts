/*
 * Answers image addresses with picture bytes and keeps recent results in memory. A key of
 * 'keyframes' leads to a JPEG sheet of thumbnails; any other key is read for a kind and a ratio,
 * turned into a size and handed to takePhoto. Both paths share one map that holds promises rather
 * than finished buffers, so a request that arrives while the same picture is still being made
 * waits for that work.
 */
import type { Library } from '../content/library';
import type { Services } from '../context';
import type { Reply, Routes } from '../http/router';
import { thumbnailsOf } from '../media/thumbnails';
import { takePhoto } from './photo';
import type { PictureSize } from './picture';
import { createSubjects } from './subjects';

const MAX_SIDE = 2560;
const KEPT = 1500;

/** The size asked for; a side that wasn't asked for follows from the ratio. */
const sizeOf = (ratio: string | undefined, query: URLSearchParams): PictureSize => {
  const [across, down] = (ratio ?? '16x9').split('x').map(Number);
  const shape = across > 0 && down > 0 ? across / down : 16 / 9;
  // A missing, unreadable or negative side becomes 0, which the next lines take as not asked for.
  const side = (name: string) => Math.min(MAX_SIDE, Math.max(0, Math.round(Number(query.get(name)) || 0)));
  // With height=360 and 16x9 the width becomes 640; with neither side given it is 640 by 360.
  const width = side('width') || (side('height') ? Math.round(side('height') * shape) : 640);
  return { width, height: side('height') || Math.min(MAX_SIDE, Math.max(1, Math.round(width / shape))) };
};

/** The image resizer: a picture's address names an identifier, then the kind and the ratio. */
export const imageRoutes = (library: Library, services: Services): Routes => {
  const subjectOf = createSubjects(library);
  const kept = new Map<string, Promise<Buffer>>();

  /** What the player's seek bar shows: small pictures of the whole title on one sheet. */
  const thumbnails = async (id: string): Promise<Reply> => {
    const seconds = library.find(id)?.rt;
    if (typeof seconds !== 'number') return { status: 404, body: { message: 'No thumbnails of this' } };
    // Only the running time goes into the key, so titles of equal length share a sheet.
    const key = `thumbnails ${seconds}`;
    const sheet = kept.get(key) ?? thumbnailsOf(seconds);
    kept.set(key, sheet);
    return { headers: { 'Content-Type': 'image/jpeg' }, body: await sheet };
  };

  return {
    'GET /image/:id/:key': async ({ params, query }) => {
      if (params.key === 'keyframes') return thumbnails(params.id);
      const known = subjectOf(params.id);
      if (!known) return { status: 404, body: { message: 'No picture of this' } };
      const subject = {
        ...known,
        title: services.settings.renamed[params.id] ?? known.title,
        hasCorner: !!library.find(params.id)?.pr,
      };
      const [, kind, ratio] = params.key.match(/^(\d+)-(\d+x\d+)/) ?? [];
      const size = sizeOf(ratio, query);
      const key = [params.id, kind, size.width, size.height, subject.title].join(' ');
      const picture = kept.get(key) ?? takePhoto(subject, Number(kind ?? 0), size);
      kept.set(key, picture);
      // A failed picture leaves the map, so the next request tries again.
      picture.catch(() => kept.delete(key));
      // A Map lists its keys in the order they were first set, so the earliest added goes, however
      // recently it was used.
      const [oldest] = kept.keys();
      if (kept.size > KEPT) kept.delete(oldest);
      return {
        headers: { 'Content-Type': 'image/webp', 'Cache-Control': 'public, max-age=3600' },
        body: await picture,
      };
    },
  };
};
