import { useEffect } from 'react';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import {
  AdsPlaybackState,
  PlayerLocalEventsType,
  PlayerSDKInstance,
  playerAdsStore,
  playerStore,
} from '../../../player';

/** A film that stops again at once wasn't watched. */
const PLAY_REPORT_MS = 1000;

/** Reports a record when it has run for a moment without an advertisement, and once. */
function reportPlays(): () => void {
  let reportedId: string | undefined;
  let timer: ReturnType<typeof setTimeout>;
  const report = () => {
    segmentAnalyticsPlayerHelper().onVideoPlay();
    reportedId = playerStore.getState().resource?.id;
  };
  const follow = () => {
    clearTimeout(timer);
    const { playbackState, isAdPlaying, resource } = playerStore.getState();
    if (playbackState === 'STARTED' && !isAdPlaying && resource?.id !== reportedId) {
      timer = setTimeout(report, PLAY_REPORT_MS);
    }
  };
  follow();
  const unsubscribe = playerStore.subscribe((state, before) => {
    const isSame =
      state.playbackState === before.playbackState &&
      state.isAdPlaying === before.isAdPlaying &&
      state.resource === before.resource;
    if (!isSame) follow();
  });
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
}

const reportSwitches = () =>
  playerStore.subscribe((state, before) => {
    const helper = segmentAnalyticsPlayerHelper();
    if (state.isInPipMode !== before.isInPipMode) {
      if (state.isInPipMode) helper.onPipOpen();
      else helper.onPipClose();
    }
    if (state.playerControlLockState !== before.playerControlLockState) {
      helper.onPlaybackControl('screen_lock', state.playerControlLockState ? 'locked' : 'unlocked');
    }
  });

const reportAdBreaks = () =>
  playerAdsStore.subscribe(({ adPlayState }, before) => {
    if (adPlayState === before.adPlayState) return;
    if (adPlayState === AdsPlaybackState.AD_BREAK_STARTED) segmentAnalyticsPlayerHelper().onAdBreakStarted();
    if (adPlayState === AdsPlaybackState.AD_BREAK_ENDED) segmentAnalyticsPlayerHelper().onAdBreakEnded();
  });

/** What the viewer does on the seek bar. During an advertisement that changes nothing. */
function reportScrubs(): () => void {
  const { onScrubManualStarted, onScrubManualEnded, onScrubJump } = segmentAnalyticsPlayerHelper();
  const emitter = PlayerSDKInstance.getPlayerLocalEventEmitter();
  const on = <Detail>(event: string, report: (detail: Detail) => void) =>
    emitter.on(event, (detail: Detail) => {
      if (!playerAdsStore.getState().isAdPlaying) report(detail);
    });
  const stops = [
    on(PlayerLocalEventsType.SCRUB_MANUAL_STARTED, onScrubManualStarted),
    on(PlayerLocalEventsType.SCRUB_MANUAL_ENDED, onScrubManualEnded),
    on(PlayerLocalEventsType.SCRUB_JUMP, onScrubJump),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Tells the Segment reports what happens in the player while its screen is open. */
export function usePlayerSegmentAnalytics(): void {
  useEffect(() => {
    const stops = [reportPlays(), reportSwitches(), reportAdBreaks(), reportScrubs()];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
