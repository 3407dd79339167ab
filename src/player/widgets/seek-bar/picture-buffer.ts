/**
 * Two places for preview pictures: one is seen, the other takes the next picture until that has loaded. So the preview
 * never flashes empty while a finger moves along the bar.
 */
export interface PictureBuffer {
  readonly pictures: readonly [string, string];
  readonly seen: 0 | 1;
  /** The picture that takes the other's place once it has loaded. */
  readonly awaited?: string;
}

export const EMPTY_BUFFER: PictureBuffer = { pictures: ['', ''], seen: 0 };

/** The same buffer when the picture changes nothing. */
export function withPicture(buffer: PictureBuffer, picture: string): PictureBuffer {
  const { pictures, seen } = buffer;
  if (!picture || pictures.includes(picture)) return buffer;
  if (!pictures[seen]) return { ...buffer, pictures: seen === 0 ? [picture, pictures[1]] : [pictures[0], picture] };
  return { seen, awaited: picture, pictures: seen === 0 ? [pictures[0], picture] : [picture, pictures[1]] };
}

/** Tells how the loading of a picture ended. */
export function afterLoading(buffer: PictureBuffer, place: 0 | 1, hasLoaded: boolean): PictureBuffer {
  const { pictures, seen, awaited } = buffer;
  if (place === seen || !awaited || pictures[place] !== awaited) return buffer;
  return { pictures, seen: hasLoaded ? place : seen };
}
