import type { NativePlayer, PlayerAdListener, PlayerListener } from '../../platform/player';
import { onProgressUpdate, resumePlaybackIfPlayerVisible } from '../live/progress';
import { getSelectedTextTrack, handleTrackAvailabilityChange } from '../live/tracks';
import { PIPListener } from '../pip/pip-listener';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { handleProgramEvent } from './live-program';

const toWholeSeconds = (milliseconds = 0) => Math.trunc(milliseconds / 1000);
/** What the player can't tell now it reports again later. */
const ignoreFailure = () => undefined;

export const playerAdListener = (): Required<PlayerAdListener> => {
  const ads = playerAdsStore.getState;
  return {
    onAdStart: (ad) => ads().onAdStart(ad),
    onAdEnd: (ad) => ads().onAdEnd(ad),
    onAdBreakStart: (adBreak) => ads().onAdBreakStart(adBreak),
    onAdBreakEnd: (adBreak) => ads().onAdBreakEnd(adBreak),
    onAdTrack: (report) => ads().onAdTrack(report),
    onAdProgress: (progress) => ads().onAdProgress(progress),
    onAdProvide: (cuePoints) => ads().onAdProvide(cuePoints),
    onAdFail: (error) => ads().onAdFail(error),
  };
};

/** Carries what a player reports into the stores. */
export const playerListener = (player: NativePlayer): PlayerListener => {
  const state = playerStore.getState;
  return {
    onStateChanged: (playback, buffering, seeking) => state().updatePlaybackState(playback, buffering, seeking),
    onProgressUpdate: (position, duration, playerContext) => {
      onProgressUpdate(player, position, duration, playerContext).catch(ignoreFailure);
    },
    onTrackAvailabilityChanged: () => {
      handleTrackAvailabilityChange(player).then(state().updateTracks).catch(ignoreFailure);
    },
    onTrackVariantChanged: () => {
      getSelectedTextTrack(player)
        .then(({ displayName }) => state().updateActiveTrack({ captionActiveTrack: displayName }))
        .catch(ignoreFailure);
    },
    onError: (error) => state().updatePlayerError(error),
    onNetworkInfoChanged: (info) => state().updateNetworkBandwidthInfo(info),
    onStreamInfoChanged: ({ totalPlayTimeMs, programWatchedDurationMs, videoResolution }) =>
      state().updatePlaybackStreamInfo({
        playbackDurationSec: toWholeSeconds(totalPlayTimeMs),
        programPlaybackDurationSec: toWholeSeconds(programWatchedDurationMs),
        videoResolution: videoResolution && `${videoResolution.width}x${videoResolution.height}`,
      }),
    onStreamEnd: () => state().updatePlaybackEnd({ isPlaybackEnded: true }),
    onAirplayConnected: (isConnected) => void resumePlaybackIfPlayerVisible(player, isConnected),
    onEventReceived: (name, _value, payload) => void handleProgramEvent(name, payload),
    ...playerAdListener(),
    ...PIPListener(),
  };
};
