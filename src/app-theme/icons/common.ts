/*
 * Holds the white glyphs that every edition has. The wexa table points at many of these very
 * objects, while the other editions lay the whole table over wexa's icons, so a change to an entry
 * can show in all of them.
 */
import type { Glyph } from './drawing';
import * as glyphs from './glyphs';
import { crown } from './own-glyphs';

/**
 * Only a fallback: a colour in the caller's style goes before it.
 */
const color = '#FFFFFF';

/** The icons of every edition. */
export const commonIcons = {
  pause: { path: glyphs.pause, color },
  play_inline: { path: glyphs.playCircleOutline, color },
  home: { path: glyphs.home, color },
  myCourt: { path: glyphs.accountCircleOutline, color },
  settings: { path: glyphs.cogOutline, color },
  checkmark: { path: glyphs.checkBold, color },
  premium_rating: { path: crown, color },
  dolby: { path: glyphs.surroundSound, color },
  backspace: { path: glyphs.backspaceOutline, color },
  forward: { path: glyphs.fastForward, color },
  back: { path: glyphs.arrowLeft, color },
  cast: { path: glyphs.cast, color },
  rewind: { path: glyphs.rewind, color },
  play: { path: glyphs.play, color },
  selected_tickmark: { path: glyphs.check, color },
  ic_play: { path: glyphs.playCircle, color },
  ic_see_all: { path: glyphs.arrowRightCircleOutline, color },
} as const satisfies Record<string, Glyph>;
