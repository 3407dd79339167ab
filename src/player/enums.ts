import type { ComponentType } from 'react';
import { nativeModule } from '../platform/native';

/** How the seek bar may move. */
export const SeekType = Object.freeze({
  LINEAR: 'linear',
  LIVE_RESTART: 'live-restart',
  DISABLED: 'disabled',
} as const);
export type SeekType = (typeof SeekType)[keyof typeof SeekType];

/** Where the next item comes from. */
export const QueueTypes = Object.freeze({
  FETCH_FROM_UP_NEXT: 'fetch_from_up_next',
  FETCH_FROM_PLAYLIST: 'fetch_from_playlist',
} as const);
export type QueueTypes = (typeof QueueTypes)[keyof typeof QueueTypes];

export const AdsPlaybackState = Object.freeze({
  AD_PLAYBACK_STARTED: 'AD_PLAYBACK_STARTED',
  AD_PLAYBACK_ENDED: 'AD_PLAYBACK_ENDED',
  AD_BREAK_STARTED: 'AD_BREAK_STARTED',
  AD_BREAK_ENDED: 'AD_BREAK_ENDED',
  AD_TRACK: 'AD_TRACK',
  AD_PROGRESS: 'AD_PROGRESS',
  AD_PROVIDE: 'AD_PROVIDE',
  AD_FAIL: 'AD_FAIL',
} as const);
export type AdsPlaybackState = (typeof AdsPlaybackState)[keyof typeof AdsPlaybackState];

/** The network stack of the player on Android. */
export const PlayerNetworkStack = Object.freeze({
  BUILT_IN: 'BUILT_IN',
  OK_HTTP: 'OK_HTTP',
  CRONET_GPS: 'CRONET_GPS',
} as const);
export type PlayerNetworkStack = (typeof PlayerNetworkStack)[keyof typeof PlayerNetworkStack];

/** How far the player is configured. */
export const PlayerStateType = Object.freeze({
  CONFIGURING: 'CONFIGURING',
  CONFIGURED: 'CONFIGURED',
  ERROR: 'ERROR',
  RESET: 'RESET',
  RELOAD: 'RELOAD',
} as const);
export type PlayerStateType = (typeof PlayerStateType)[keyof typeof PlayerStateType];

/** Keys of the player store's timers. */
export const TimerType = Object.freeze({
  PlayerLoad: 'playerLoadTime',
  MediaTokenLoadTime: 'mediaTokenLoadTime',
} as const);
export type TimerType = (typeof TimerType)[keyof typeof TimerType];

/** Keys of a television's remote control, which can be looked up by their numbers too. */
export enum RemotePressType {
  UpArrow = 0,
  DownArrow = 1,
  LeftArrow = 2,
  RightArrow = 3,
  Select = 4,
  Menu = 5,
  PlayPause = 6,
  PageUp = 30,
  PageDown = 31,
}

/** The device's own module for cast receivers, where it has one. */
export const Cast: object | undefined = nativeModule('CastModule') ?? undefined;

/** What is drawn over the picture while it loads. */
export type LoaderComponentType = ComponentType;
