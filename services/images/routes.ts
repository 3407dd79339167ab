import type { Library } from '../content/library';
import type { Routes } from '../http/router';
import { drawPicture, type PictureSize } from './draw';

const MAX_SIDE = 4000;

/** The size asked for; a side that wasn't asked for follows from the ratio. */
const sizeOf = (ratio: string | undefined, query: URLSearchParams): PictureSize => {
  const [across, down] = (ratio ?? '16x9').split('x').map(Number);
  const shape = across > 0 && down > 0 ? across / down : 16 / 9;
  const side = (name: string) => Math.min(MAX_SIDE, Math.max(0, Math.round(Number(query.get(name)) || 0)));
  const width = side('width') || (side('height') ? Math.round(side('height') * shape) : 640);
  return { width, height: side('height') || Math.round(width / shape) };
};

/** The image resizer: a picture's address names an identifier, then the kind and the ratio. */
export const imageRoutes = (library: Library): Routes => ({
  'GET /image/:id/:key': ({ params, query }) => {
    const [, kind, ratio] = params.key.match(/^(\d+)-(\d+x\d+)/) ?? [];
    return {
      headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=3600' },
      body: drawPicture(library.look(params.id), Number(kind ?? 0), sizeOf(ratio, query)),
    };
  },
});
