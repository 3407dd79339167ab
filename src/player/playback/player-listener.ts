import type { NativePlayer, PlayerAdListener, PlayerListener } from '../../platform/player';
import { PIPListener } from '../pip/pip-listener';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { getSelectedTextTrack, handleTrackAvailabilityChange } from '../tracks/tracks';
import { handleStreamEnd } from './live-program';
import { ProgramEvents } from './program-events';
import { keepLastPosition, noteLength, onProgressUpdate, resumePlaybackIfPlayerVisible } from './progress';

const toWholeSeconds = (milliseconds = 0) => Math.trunc(milliseconds / 1000);

/** An answer that comes when another film is on belongs to nobody; what the player can't tell it reports again later. */
const tell = async <Answer>(question: Promise<Answer>, write: (answer: Answer) => void) => {
  const { resource } = playerStore.getState();
  try {
    const answer = await question;
    if (playerStore.getState().resource === resource) write(answer);
  } catch {
    // what was known before stays
  }
};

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
  const programEvents = new ProgramEvents(player);
  return {
    onStateChanged: (playback, buffering, seeking) => {
      state().updatePlaybackState(playback, buffering, seeking);
      if (playback === 'LOADED') noteLength(player).catch(() => undefined);
    },
    onProgressUpdate: (position, duration, playerContext) => {
      onProgressUpdate(player, position, duration, playerContext).catch(() => undefined);
      programEvents.follow().catch(() => undefined);
    },
    onTrackAvailabilityChanged: () => void tell(handleTrackAvailabilityChange(player), state().updateTracks),
    onTrackVariantChanged: () =>
      void tell(getSelectedTextTrack(player), ({ displayName }) =>
        state().updateActiveTrack({ captionActiveTrack: displayName }),
      ),
    onError: (error) => {
      const place = keepLastPosition(player).catch(() => undefined);
      void tell(place, () => state().updatePlayerError(error));
    },
    onNetworkInfoChanged: (info) => state().updateNetworkBandwidthInfo(info),
    onStreamInfoChanged: ({ totalPlayTimeMs, programWatchedDurationMs, videoResolution }) =>
      state().updatePlaybackStreamInfo({
        playbackDurationSec: toWholeSeconds(totalPlayTimeMs),
        programPlaybackDurationSec: toWholeSeconds(programWatchedDurationMs),
        videoResolution: videoResolution && `${videoResolution.width}x${videoResolution.height}`,
      }),
    onStreamEnd: () => {
      handleStreamEnd();
      programEvents.end();
    },
    onAirplayConnected: (isConnected) => void resumePlaybackIfPlayerVisible(player, isConnected),
    onEventReceived: (name, _value, payload) => void programEvents.hear(name, payload),
    ...playerAdListener(),
    ...PIPListener(),
  };
};
