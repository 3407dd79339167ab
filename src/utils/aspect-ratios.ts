import { AspectRatio, type ImageType } from '../types';

const RATIO_NAMES = new Map<number, string>(
  Object.entries(AspectRatio).map(([key, ratio]) => [ratio, key.slice(1).replace('by', 'x')]),
);

const numbersOf = (text: string, separator: string) =>
  text.split(separator).map((part) => (part.trim() ? Number(part) : Number.NaN));

/** "16x9" as width divided by height. What isn't such a text counts as square. */
export const aspectRatioFromString = (text?: string | null): number => {
  const [width, height] = numbersOf(text ?? '', 'x');
  const ratio = width / height;
  return ratio > 0 && Number.isFinite(ratio) ? ratio : 1;
};

/** The text of one of the known ratios: "16x9" for 16/9. */
export const aspectRatioAsString = (ratio: number): string => RATIO_NAMES.get(ratio) ?? 'Unknown';

export const AspectRatioUtil = Object.freeze({ fromString: aspectRatioFromString, asString: aspectRatioAsString });

const INVALID_RATIO = "Invalid aspect ratio format. Use 'width:height' (e.g., '16:9')";

/** "21:9" as width divided by height; fails for a text of another form. */
export const getAspectRatioFromKey = (text: unknown): number => {
  if (typeof text !== 'string') return 0;
  const parts = numbersOf(text, ':');
  if (parts.length !== 2 || !parts.every((part) => part > 0)) throw new Error(INVALID_RATIO);
  return parts[0] / parts[1];
};

export const calculateHeight = (width: number, ratio: number | string): number => {
  if (width < 0) throw new Error('Width must be non-negative');
  const quotient = typeof ratio === 'number' ? ratio : getAspectRatioFromKey(ratio);
  if (!(quotient > 0)) throw new Error('Aspect ratio must be positive');
  return width / quotient;
};

/** The orientation of an image-ratio key ("0-16x9" or "16x9"). */
export const getAspectRatioOrientation = (key?: string | null): 'landscape' | 'portrait' => {
  const [width, height] = numbersOf(key?.split('-').at(-1) ?? '', 'x');
  return width > height ? 'landscape' : 'portrait';
};

/** The ratio ("16x9") of the first image of that kind among keys such as "0-16x9". */
export const ratioOfImageKind = (
  keys: readonly string[] | null | undefined,
  imageType: ImageType,
): string | undefined => {
  const prefix = `${imageType}-`;
  return keys?.find((key) => key.startsWith(prefix))?.slice(prefix.length);
};
