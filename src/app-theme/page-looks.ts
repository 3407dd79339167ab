import type { PageLook } from '../platform/page-look';
import type { EditionKey } from '../utils';

/** A sign in strokes, on the edition's background. */
const icon = (background: string, color: string, d: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><rect width="32" height="32" rx="7" fill="${background}"/><path d="${d}" fill="none" stroke="${color}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
  )}`;
const NIGHT = '#080D2C';
const COAL = '#121212';

interface EditionLook extends Omit<PageLook, 'title'> {
  readonly accent: string;
}

const look = (background: string, accent: string, sign: string): EditionLook => ({
  background,
  accent,
  icon: icon(background, accent, sign),
});

/** How each edition looks where its theme isn't: in the browser around its pages, and before the first of them. */
export const pageLooks: Readonly<Record<EditionKey, EditionLook>> = {
  wexa: look(NIGHT, '#01E2FF', 'M10 10l12 12M22 10L10 22'),
  zirvo: look(COAL, '#FF6D2E', 'M10 10h12L10 22h12'),
  vy: look(COAL, '#FF5E00', 'M9 10l7 13 7-13'),
  brel: look(COAL, '#FF6D2E', 'M11 8v15M11 18a5 5 0 1 0 10 0a5 5 0 1 0-10 0'),
};
