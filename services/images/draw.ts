/*
 * Builds an SVG picture as text from a title's name and colours, with a fixed look when the title
 * has none.
 */
import type { Look, Text } from '../catalogue/types';
import { english } from '../content/localized';

export interface PictureSize {
  width: number;
  height: number;
}

const NEUTRAL: Look = { colors: ['#1f2937', '#4b5563', '#9ca3af'], motif: 'shapes' };

/**
 * The name ends up inside markup, where a bare "<" or "&" would break the document.
 */
const escape = (text: string) =>
  text.replace(/[<>&"]/g, (sign) => ({ '<': '&lt;', '>': '&gt;', '&': '&amp;', '"': '&quot;' })[sign] ?? '');

/** A title's picture in its colours. Kinds 3, 12 and 13 are logos and lettering: transparent, with the name alone. */
export function drawPicture(
  subject: { title: Text; look?: Look } | undefined,
  kind: number,
  { width, height }: PictureSize,
): string {
  const { colors } = subject?.look ?? NEUTRAL;
  const name = escape(subject ? english(subject.title) : '');
  const lettering = [3, 12, 13].includes(kind);
  // Names shorter than eight characters count as eight. At 400 by 200 with 16 characters the width
  // allows 40 and the height 50, so 40 wins; nothing goes below 8.
  const size = Math.max(8, Math.min(height / 4, (width * 1.6) / Math.max(8, name.length)));
  // Three colours stand at 0, 0.5 and 1. The lower bound of 1 keeps a single colour from dividing
  // zero by zero.
  const stops = colors.map(
    (color, index) => `<stop offset="${index / Math.max(1, colors.length - 1)}" stop-color="${color}"/>`,
  );
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">`,
    `<defs><linearGradient id="g" x2="1" y2="1">${stops.join('')}</linearGradient></defs>`,
    lettering ? '' : `<rect width="${width}" height="${height}" fill="url(#g)"/>`,
    `<text x="50%" y="50%" text-anchor="middle" dominant-baseline="middle" font-family="sans-serif" font-weight="700"`,
    ` font-size="${size.toFixed(1)}" fill="#fff">${lettering ? name : ''}</text></svg>`,
  ].join('');
}
