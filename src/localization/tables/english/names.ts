/*
 * Two groups of short names for controls, `names` for screen readers and `system` in the shape
 * that the platform code asks for. Both are part of the English table and are read by path like
 * the rest.
 */
import type { SystemTexts } from '../../../platform/system-texts';

/** What screen readers call the controls that show a sign in place of a text, and what has neither. */
export const names = {
  back: 'Back',
  backSeconds: 'Back {0} seconds',
  brightness: 'Brightness',
  cast: 'Cast',
  clear: 'Clear',
  code: 'Code',
  digit: 'Digit {0}',
  exitFullScreen: 'Exit full screen',
  forward: 'Forward',
  forwardSeconds: 'Forward {0} seconds',
  fullScreen: 'Full screen',
  hideControls: 'Hide controls',
  loading: 'Loading',
  lock: 'Lock',
  pause: 'Pause',
  picture: 'Picture {0}',
  pin: 'PIN',
  place: 'Place',
  play: 'Play',
  playOrPause: 'Play or pause',
  remove: 'Remove {0}',
  rewind: 'Rewind',
  showControls: 'Show controls',
  sound: 'Sound',
  voiceSearch: 'Voice search',
};

/**
 * `satisfies` makes the type check fail when a required text is missing or an unknown one is
 * added, without widening the type of the object.
 */
export const system = {
  film: 'Film',
  paused: 'Paused',
  transportBar: 'Transport bar',
  info: 'Info',
  live: 'LIVE',
  space: 'space',
  delete: 'delete',
  clear: 'clear',
  share: 'Share',
  copyLink: 'Copy link',
  close: 'Close',
} satisfies SystemTexts;
