import { thumbnailSheet } from './library';
import { FILM_SECONDS, THUMBNAILS } from './reels';

const { width, height, columns, everySeconds } = THUMBNAILS;
const MOST = 100;
const CHANNELS = 3;

/** How the thumbnails of a title of this length lie on their sheet. */
export const thumbnailGrid = (seconds: number) => {
  const interval = Math.ceil(Math.max(seconds, 1) / MOST / everySeconds) * everySeconds;
  return { width, height, columns, intervalMs: interval * 1000 };
};

/** The sheet of a title: the film's own thumbnails in the order in which the title shows them. */
export async function thumbnailsOf(seconds: number): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const film = await sharp(thumbnailSheet()).raw().toBuffer();
  const interval = thumbnailGrid(seconds).intervalMs / 1000;
  const count = Math.ceil(seconds / interval);
  const rows = Math.ceil(count / columns);
  const sheet = Buffer.alloc(columns * width * rows * height * CHANNELS);
  const at = (cell: number, line: number) =>
    ((Math.floor(cell / columns) * height + line) * columns + (cell % columns)) * width * CHANNELS;
  for (let cell = 0; cell < count; cell += 1) {
    const shown = Math.floor(((cell * interval) % FILM_SECONDS) / everySeconds);
    for (let line = 0; line < height; line += 1) {
      film.copy(sheet, at(cell, line), at(shown, line), at(shown, line) + width * CHANNELS);
    }
  }
  const raw = { width: columns * width, height: rows * height, channels: CHANNELS } as const;
  return sharp(sheet, { raw }).jpeg({ quality: 75 }).toBuffer();
}
