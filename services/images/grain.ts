/*
 * Makes a small PNG by hand, once when the module loads, and gives out SVG markup that repeats it
 * over a surface.
 */
import { crc32, deflateSync } from 'node:zlib';
import { randomFrom } from './random';

const SIDE = 64;

/**
 * A PNG chunk: the length counts the data alone, while the checksum covers name and data.
 */
const chunk = (name: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(body) >>> 0);
  return Buffer.concat([length, body, sum]);
};

/** A tile of film grain: four greys, two bits each, mostly transparent. */
function tile(): string {
  const random = randomFrom(64);
  // Each row is a leading filter byte, 0 for unfiltered, and 16 random bytes; at four pixels a
  // byte that makes 64.
  const rows = Array.from({ length: SIDE }, () =>
    Buffer.from([0, ...Array.from({ length: SIDE / 4 }, () => Math.floor(random(0, 256)))]),
  );
  const header = Buffer.from([0, 0, 0, SIDE, 0, 0, 0, SIDE, 2, 3, 0, 0, 0]);
  const png = Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from([0, 0, 0, 0, 0, 0, 255, 255, 255, 255, 255, 255])),
    chunk('tRNS', Buffer.from([10, 3, 3, 10])),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return `data:image/png;base64,${png.toString('base64')}`;
}

const GRAIN = tile();

/** Pattern and surface; `pixel` is the size of a pixel in the picture's units. */
export const grain = (width: number, height: number, pixel: number) => {
  const side = (SIDE * pixel).toFixed(1);
  // The rectangle finds the pattern by its id, so the two go out together. With a pixel of 2 the
  // tile is 128.0 units wide.
  const pattern = `<pattern id="grain" width="${side}" height="${side}" patternUnits="userSpaceOnUse"><image href="${GRAIN}" width="${side}" height="${side}"/></pattern>`;
  return `${pattern}<rect width="${width.toFixed(0)}" height="${height}" fill="url(#grain)"/>`;
};
