import { readdirSync, readFileSync } from 'node:fs';
import { extname, join, relative } from 'node:path';
import type { Handler, Reply, Routes } from '../http/router';

const LIBRARY = join(process.cwd(), 'services/media/clip');

const TYPES: Record<string, string> = {
  '.mpd': 'application/dash+xml',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.mp4': 'video/mp4',
  '.vtt': 'text/vtt; charset=utf-8',
};

/** The part of a file that a "Range" header asks for: players fetch tracks piece by piece. */
function partOf(bytes: Buffer, range: string | undefined): Reply {
  const [, first, last] = range?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (!first && !last) return { body: bytes };
  const from = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const to = first && last ? Math.min(Number(last), bytes.length - 1) : bytes.length - 1;
  if (from > to) return { status: 416, headers: { 'Content-Range': `bytes */${bytes.length}` } };
  return {
    status: 206,
    headers: { 'Content-Range': `bytes ${from}-${to}/${bytes.length}` },
    body: bytes.subarray(from, to + 1),
  };
}

/** The media library: one clip in several forms. */
export function mediaRoutes(): Routes {
  // Only what lies in the library can be asked for, whatever the address says.
  const names = readdirSync(LIBRARY, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => relative(LIBRARY, join(entry.parentPath, entry.name)).replaceAll('\\', '/'));
  const files = new Set(names);

  const file: Handler = ({ params, headers }) => {
    const name = `${params.folder}/${params.file}`;
    if (!files.has(name)) return { status: 404, body: { message: 'No such file in the media library' } };
    const part = partOf(readFileSync(join(LIBRARY, name)), headers.range);
    const type = TYPES[extname(name)];
    return { ...part, headers: { 'Content-Type': type, 'Accept-Ranges': 'bytes', ...part.headers } };
  };

  return {
    'GET /:folder/:file': file,
    'HEAD /:folder/:file': file,
  };
}
