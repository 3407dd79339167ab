import { create } from 'zustand';
import { device } from '../../platform/device';
import type {
  AdBreakRecord,
  AdCuePoints,
  AdProgressRecord,
  AdRecord,
  AdTrackRecord,
  PlatformError,
} from '../../platform/player';
import { AdsPlaybackState } from '../enums';
import { playerStore } from './player-store';

/** The advertisements inside the current playback. Times are milliseconds, whatever the player counts in. */
export interface PlayerAdsState {
  /** An ad break is under way. */
  isAdPlaying: boolean;
  adPlayState?: AdsPlaybackState;
  adInfo?: AdRecord;
  adTrack?: AdTrackRecord;
  adBreakInfo?: AdBreakRecord;
  adBreakDuration?: number;
  /** Where the stream's breaks lie. */
  adCuePoints?: AdCuePoints;
  adProgress?: AdProgressRecord;
  adError?: PlatformError;
  adDuration?: number;
  /** Time played of the current ad. */
  currentAdPosition?: number;
  completedAdsInAdBreak: number;
  /** The length of those ads together. */
  completedAdBreakDuration: number;
}

/** Each is called with what the player reports. */
export interface PlayerAdsActions {
  onAdStart: (ad: AdRecord) => void;
  onAdEnd: (ad: AdRecord) => void;
  onAdBreakStart: (adBreak: AdBreakRecord) => void;
  onAdBreakEnd: (adBreak?: AdBreakRecord) => void;
  onAdTrack: (report: AdTrackRecord) => void;
  onAdProgress: (progress: AdProgressRecord) => void;
  onAdProvide: (cuePoints: AdCuePoints) => void;
  onAdFail: (error: PlatformError) => void;
  reset: () => void;
}

const NO_ADS: { [Name in keyof Required<PlayerAdsState>]: PlayerAdsState[Name] } = {
  isAdPlaying: false,
  adPlayState: undefined,
  adInfo: undefined,
  adTrack: undefined,
  adBreakInfo: undefined,
  adBreakDuration: undefined,
  adCuePoints: undefined,
  adProgress: undefined,
  adError: undefined,
  adDuration: undefined,
  currentAdPosition: undefined,
  completedAdsInAdBreak: 0,
  completedAdBreakDuration: 0,
};

const countsInSeconds = () => device.system === 'ios';

const toMilliseconds = (time: unknown): number | undefined => {
  const value = time === undefined || time === null || time === '' ? Number.NaN : Number(time);
  if (!Number.isFinite(value)) return undefined;
  return countsInSeconds() ? value * 1000 : value;
};

export const useAdsStore = create<PlayerAdsState & PlayerAdsActions>((set, get) => {
  /** The player store has to know whether an ad is playing, and knows it first. */
  const write = (changes: Partial<PlayerAdsState>) => {
    if (changes.isAdPlaying !== undefined) playerStore.getState().updateIsAdPlaying(changes.isAdPlaying);
    set(changes);
  };

  return {
    ...NO_ADS,

    onAdBreakStart: (adBreakInfo) =>
      write({
        isAdPlaying: true,
        adPlayState: AdsPlaybackState.AD_BREAK_STARTED,
        adBreakInfo,
        adBreakDuration: toMilliseconds(adBreakInfo?.duration) ?? get().adBreakDuration,
      }),
    onAdStart: (adInfo) =>
      write({
        isAdPlaying: true,
        adPlayState: AdsPlaybackState.AD_PLAYBACK_STARTED,
        adInfo,
        adDuration: toMilliseconds(adInfo?.duration) ?? get().adDuration,
        adError: undefined,
      }),
    onAdTrack: (adTrack) => write({ adPlayState: AdsPlaybackState.AD_TRACK, adTrack }),
    onAdProgress: (adProgress) => {
      const progress = adProgress?.progress ?? 0;
      write({
        adPlayState: AdsPlaybackState.AD_PROGRESS,
        adProgress,
        // time played on iOS, time left elsewhere
        currentAdPosition: countsInSeconds() ? progress * 1000 : (get().adDuration ?? 0) - progress,
      });
    },
    onAdEnd: (ad) => {
      const { completedAdsInAdBreak, completedAdBreakDuration } = get();
      write({
        adPlayState: AdsPlaybackState.AD_PLAYBACK_ENDED,
        adInfo: undefined,
        adDuration: undefined,
        completedAdsInAdBreak: completedAdsInAdBreak + 1,
        completedAdBreakDuration: completedAdBreakDuration + (toMilliseconds(ad?.duration) ?? 0),
      });
    },
    onAdBreakEnd: () =>
      write({
        isAdPlaying: false,
        adPlayState: AdsPlaybackState.AD_BREAK_ENDED,
        adBreakInfo: undefined,
        adBreakDuration: undefined,
        adInfo: undefined,
        adTrack: undefined,
        adProgress: undefined,
        adDuration: undefined,
        currentAdPosition: undefined,
        completedAdsInAdBreak: 0,
        completedAdBreakDuration: 0,
      }),
    onAdProvide: (cuePoints) =>
      write({
        adPlayState: AdsPlaybackState.AD_PROVIDE,
        adCuePoints: {
          ...cuePoints,
          cuepoints: (cuePoints?.cuepoints ?? []).map((time) => toMilliseconds(time) ?? 0),
        },
      }),
    onAdFail: (adError) => write({ ...NO_ADS, adPlayState: AdsPlaybackState.AD_FAIL, adError }),
    reset: () => set(NO_ADS),
  };
});

/** The same store for code outside components. */
export const playerAdsStore = useAdsStore;
export const { reset: resetAdsState } = useAdsStore.getState();
