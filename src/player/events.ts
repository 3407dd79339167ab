import type { ResourceRecord } from '../api';
import type { LivePlaybackMode } from '../platform/player';

/** Events of the player's own emitter, between its controls and the screen that lays them out. */
export const PlayerLocalEventsType = Object.freeze({
  ResetControlFadeTimer: 'ResetControlFadeTimer',
  CANCEL_UP_NEXT_COUNTDOWN: 'CancelUpNextCountDown',
  SCRUB_MANUAL_STARTED: 'ScrubManualStarted',
  SCRUB_MANUAL_ENDED: 'ScrubManualEnded',
  SCRUB_JUMP: 'ScrubJump',
} as const);
export type PlayerLocalEventsType = (typeof PlayerLocalEventsType)[keyof typeof PlayerLocalEventsType];

/** Events of the application's emitter. */
export const PlayerGlobalEventsType = Object.freeze({
  UP_NEXT_COUNT_DOWN: 'UpNextCountDown',
  SetPlayerResource: 'SetPlayerResource',
  ON_CHANGE_PLAYING_CONTENT: 'OnChangePlayingContent',
  CAST_PLAYBACK_INITIATED: 'CastPlaybackInitiated',
  CAST_PLAYBACK_DISCONNECTED: 'CastPlaybackDisconnected',
  REWIND_ANIMATION: 'RewindAnimation',
  FORWARD_ANIMATION: 'ForwardAnimation',
  GET_NEXT_PROGRAM_ID: 'GetNextProgramId',
  ON_CHANGE_NEXT_PROGRAM: 'OnChangeNextProgram',
  LIVE_ENDED: 'LiveEnded',
} as const);
export type PlayerGlobalEventsType = (typeof PlayerGlobalEventsType)[keyof typeof PlayerGlobalEventsType];

/** Asks the mounted player for another record. */
export interface PlayerResourceChangePayload {
  resource: ResourceRecord;
  /** Begins anew even when the record is already playing. */
  forceRestart?: boolean;
  /** Nobody asked for this playback. */
  autoPreview?: boolean;
  mutedOnStart?: boolean;
  livePlaybackMode?: LivePlaybackMode;
}
