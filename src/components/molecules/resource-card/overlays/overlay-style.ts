/*
 * Finds the overlay style that a template name selects in the theme, and derives from it whether
 * all the parts checked lie absolutely over the picture.
 */
import { type CardOverlayStyle, memoByTheme, OVERLAY_TAG_FIELDS, type ScaledTheme } from '../../../theme';

/**
 * One shared object, so lookups without a match keep returning the same reference.
 */
const NO_STYLE: CardOverlayStyle = {};

export const getOverlayStyle = (theme: ScaledTheme, cardOverlayTemplate?: string): CardOverlayStyle =>
  (cardOverlayTemplate && theme.molecules.cardOverlay?.[cardOverlayTemplate]) || NO_STYLE;

/** Whether nothing of the overlay stands below the picture. */
export const isLaidOver = memoByTheme((theme, cardOverlayTemplate?: string): boolean => {
  // A part that isn't configured counts as laid over, so an empty style gives true.
  const style = getOverlayStyle(theme, cardOverlayTemplate);
  const { tags, progressBar } = theme.atoms;
  const tagOf = (key?: string) => (key ? tags?.[key] : undefined);
  return [
    ...OVERLAY_TAG_FIELDS.map((field) => tagOf(style[field])),
    style.progressBarStyleKey ? progressBar?.[style.progressBarStyleKey] : undefined,
    style.playIcon,
    style.playingIcon,
    style.replayIcon,
    style.watchedIcon,
    style.upNextMeta,
    style.titleMetaData,
  ].every((part) => !part || part.position === 'absolute');
});
