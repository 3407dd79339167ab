import type { OverlayOptions } from 'sharp';
import { drawPicture, hasBackground, type PictureSize } from './picture';
import { randomFrom } from './random';
import type { Subject } from './subjects';

const QUALITY = 86;
const GRAIN_SIDE = 96;
const GRAIN_STRENGTH = 13;

/** Film grain: black and white specks, hardly to be seen, that keep soft skies from showing steps. */
function grain(): OverlayOptions {
  const random = randomFrom(1);
  const pixels = Buffer.alloc(GRAIN_SIDE ** 2 * 4);
  for (let at = 0; at < pixels.length; at += 4) {
    pixels.fill(random() < 0.5 ? 0 : 255, at, at + 3);
    pixels[at + 3] = random(0, GRAIN_STRENGTH);
  }
  return { input: pixels, raw: { width: GRAIN_SIDE, height: GRAIN_SIDE, channels: 4 }, tile: true };
}

const GRAIN = grain();

/** A picture as a WebP photo: devices can't show drawings, and browsers show photos with half the effort. */
export async function takePhoto(subject: Subject, kind: number, size: PictureSize): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const drawing = sharp(Buffer.from(drawPicture(subject, kind, size)));
  // Small pictures need none, and can't take a tile larger than themselves.
  const hasGrain = hasBackground(subject, kind) && Math.min(size.width, size.height) >= GRAIN_SIDE;
  const photo = hasGrain ? drawing.composite([GRAIN]) : drawing;
  return photo.webp({ quality: QUALITY, effort: 1 }).toBuffer();
}
