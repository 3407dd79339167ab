/*
 * Lists the wexa icons in two tables, because getWexaIcons puts the logo and the device icons
 * between them: a name in a later layer replaces the same name in an earlier one. The other
 * editions start from that whole map too, so a name added here reaches them unless the common
 * icons or their logo replace it. The step icons follow the seek step for touch, for which only 10
 * and 15 have glyphs; with 15, ic_step_back shows rewind15 while rewind keeps rewind10. Each
 * colour is a fallback for callers whose style names none.
 */
import { SEEK_STEP_SECONDS } from '../../types';
import { commonIcons } from './common';
import type { Glyph } from './drawing';
import * as glyphs from './glyphs';
import { audioDescription, closes, crown, opens, stack, thinPlus } from './own-glyphs';

// This edition's palette has no colour for icons as such, so each brings its own: light on the navy pages, dark where it
// stands on a white field, badge or gold button, and a grey between them where it meets both.
const LIGHT = '#FFFFFF';
/**
 * For the ic_inactive icons. The plus and play-again icons have the same path as their light
 * partners, so there this grey is the only difference between the two states; play, episodes and
 * similarShows also change from an outlined to a filled glyph.
 */
const RESTING = '#CCCCCC';
/**
 * The same path can appear in both shades: the crown is white as premium_rating and dark as
 * ic_premium_logo, so the name must be picked for the ground it stands on. A dark icon would
 * hardly show on a navy page.
 */
const DARK = '#080D2C';
/**
 * Used by ic_down and ic_live_off. The latter is the same circle as ic_live, so grey against red
 * is all that tells them apart.
 */
const BETWEEN = '#8C8C8C';

/** With the seconds of a step in them. */
const step = {
  10: { back: glyphs.rewind10, forward: glyphs.fastForward10 },
  15: { back: glyphs.rewind15, forward: glyphs.fastForward15 },
}[SEEK_STEP_SECONDS.touch];

/**
 * One object for both add and ic_plus. Drawings are remembered by the glyph object and not by its
 * contents, so both names get the same component; two equal literals would give two components,
 * and React would mount anew when one replaced the other.
 */
const plus: Glyph = { path: glyphs.plus, color: LIGHT };

/** The first layer: device icons may replace these. */
export const wexaIcons = {
  pause: commonIcons.pause,
  play_inline: commonIcons.play_inline,
  ic_play_again: { path: glyphs.replay, color: LIGHT },
  home: commonIcons.home,
  myCourt: commonIcons.myCourt,
  settings: commonIcons.settings,
  checkmark: commonIcons.checkmark,
  premium_rating: commonIcons.premium_rating,
  dolby: commonIcons.dolby,
  backspace: commonIcons.backspace,
  forward: { path: glyphs.fastForward10, color: LIGHT },
  back: { path: glyphs.chevronLeft, color: LIGHT },
  rewind: { path: glyphs.rewind10, color: LIGHT },
  cast: { path: glyphs.castVariant, color: LIGHT },
  play: { path: glyphs.playOutline, color: LIGHT },
  selected_tickmark: { path: glyphs.checkCircle, color: LIGHT },
  ic_play: commonIcons.ic_play,
  ic_inactive_play: { path: glyphs.playCircleOutline, color: RESTING },
  watched: { path: glyphs.eyeCheckOutline, color: LIGHT },
  info: { path: glyphs.informationOutline, color: LIGHT },
  ic_see_all: commonIcons.ic_see_all,
  edit: { path: glyphs.pencilOutline, color: LIGHT },
  continue: { path: glyphs.chevronRight, color: LIGHT },
  success: { path: glyphs.checkBold, color: LIGHT },
  add: plus,
  editFocus: { path: glyphs.accountEditOutline, color: LIGHT },
  ic_email: { path: glyphs.emailOutline, color: LIGHT },
  ic_qr_code: { path: glyphs.qrcode, color: LIGHT },
  ic_inactive_plus: { path: glyphs.plusCircleOutline, color: RESTING },
  ic_active_plus: { path: glyphs.plusCircleOutline, color: LIGHT },
  ic_live_program: { path: glyphs.accessPoint, color: LIGHT },
  ic_plus: plus,
  ic_tick: { path: glyphs.check, color: LIGHT },
  ic_inactive_episodes: { path: glyphs.viewListOutline, color: RESTING },
  ic_episodes: { path: glyphs.viewList, color: LIGHT },
  ic_inactive_similarShows: { path: glyphs.animationPlayOutline, color: RESTING },
  ic_similarShows: { path: glyphs.animationPlay, color: LIGHT },
  ic_help: { path: glyphs.helpCircleOutline, color: LIGHT },
  ic_logout: { path: glyphs.logout, color: LIGHT },
  ic_down: { path: glyphs.chevronDown, color: BETWEEN },
  editAlternate: { path: glyphs.pencil, color: DARK },
  ic_close: { path: glyphs.close, color: LIGHT },
  playing: { path: glyphs.equalizer, color: LIGHT },
  replay: { path: glyphs.replay, color: LIGHT },
  ic_play_next: { path: glyphs.skipNext, color: LIGHT },
  ic_subtitles: { path: glyphs.subtitlesOutline, color: LIGHT },
  ic_episodes_alternative: { path: glyphs.playlistPlay, color: LIGHT },
  ic_playlist: { path: stack, color: LIGHT },
  ic_video_quality: { path: glyphs.highDefinitionBox, color: LIGHT },
  ic_video_speed: { path: glyphs.speedometer, color: LIGHT },
  ic_watch_more: { path: glyphs.viewGridPlusOutline, color: LIGHT },
  ic_lock_player: { path: glyphs.lockOutline, color: LIGHT },
  ic_unlock_player: { path: glyphs.lockOpenOutline, color: DARK },
  ic_maximize: { path: glyphs.fullscreen, color: LIGHT },
  ic_minimize: { path: glyphs.fullscreenExit, color: LIGHT },
  expand: { path: opens, color: LIGHT, box: [12, 7] },
  collapse: { path: closes, color: LIGHT, box: [12, 7] },
  search: { path: glyphs.magnify, color: LIGHT },
  share: { path: glyphs.shareVariant, color: LIGHT },
  trailer: { path: glyphs.movieOpenPlayOutline, color: LIGHT },
  ic_chevron_right: { path: glyphs.chevronRight, color: LIGHT },
  ic_chevron_left_black: { path: glyphs.chevronLeft, color: '#000000' },
  ic_chevron_left: { path: glyphs.chevronLeft, color: LIGHT },
  ic_step_back: { path: step.back, color: LIGHT },
  ic_step_forward: { path: step.forward, color: LIGHT },
  ic_audio: { path: glyphs.volumeHigh, color: LIGHT },
  ic_sound_off: { path: glyphs.volumeOff, color: LIGHT },
  ic_brightness: { path: glyphs.brightness6, color: LIGHT },
  ic_live: { path: glyphs.circle, color: '#E42121' },
  ic_live_off: { path: glyphs.circle, color: BETWEEN },
} as const satisfies Record<string, Glyph>;

/** The last layer: these stay as they are on every device. */
export const wexaFixedIcons = {
  ic_right_arrow: { path: glyphs.chevronRight, color: LIGHT },
  ic_eye_off: { path: glyphs.eyeOffOutline, color: DARK },
  ic_eye_on: { path: glyphs.eyeOutline, color: DARK },
  ic_plus_alt: { path: thinPlus, color: LIGHT },
  back_header: { path: glyphs.arrowLeft, color: LIGHT },
  ic_favorite: { path: glyphs.heart, color: LIGHT },
  ic_inactive_play_again: { path: glyphs.replay, color: RESTING },
  edit_rounded: { path: glyphs.pencilCircle, color: LIGHT },
  ic_adPause: { path: glyphs.pause, color: LIGHT },
  ic_adPlay: { path: glyphs.play, color: LIGHT },
  ic_adExperience: { path: glyphs.advertisements, color: LIGHT },
  ic_premium_logo: { path: crown, color: DARK },
  ic_play_alternate: { path: glyphs.play, color: DARK },
  ic_audio_desc: { path: audioDescription, color: LIGHT, box: [22, 10] },
} as const satisfies Record<string, Glyph>;
