import { useCallback, useEffect } from 'react';
import { KsAnalyticsInstance } from '../../../analytics';
import type { ResourceRecord } from '../../../api';
import { useTheme } from '../../../components';
import { getText } from '../../../localization';
import { useFocusEffect } from '../../../navigation';
import { device } from '../../../platform/device';
import type { NativePlayer } from '../../../platform/player';
import {
  AdsPlaybackState,
  type Playback,
  playerAdsStore,
  useAdsStore,
  usePlayback,
  usePlayerStore,
} from '../../../player';
import { PathConstants, SegmentAnalyticsSDK } from '../../../segments-analytics';
import { useAppSelector } from '../../../store';
import { isAiringContent, isLinear, isLive } from '../../../utils';
import { PlaybackSource } from '../player-rules';
import { useLiveEdge } from './use-live-edge';

type Player = Playback['player'];

const ignoreFailure = () => undefined;

const SUBTITLE_SIZES = {
  pip: { Small: 12, other: 14 },
  inline: { Small: 16, other: 18 },
  fullscreen: { Small: 21, other: 23 },
};

/** On Android the subtitles have the size that we give them. */
function useSubtitleSize(player: Player): void {
  const { selectDeviceType } = useTheme();
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  const isFullscreen = useAppSelector(({ browse }) => browse.isPlayerFullscreen);
  const isLoaded = usePlayerStore((state) => !['IDLE', 'NONE', 'LOADING'].includes(state.playbackState));
  const sizes = SUBTITLE_SIZES[isInPipMode ? 'pip' : isFullscreen ? 'fullscreen' : 'inline'];
  const subtitleFontSize = selectDeviceType({ Small: sizes.Small }, sizes.other);
  useEffect(() => {
    if (device.system !== 'android' || !isLoaded) return;
    player
      ?.setSubtitleTextStyle({ subtitleFontSize, qualitySelectionBitRate: 0, qualitySelectionType: 'TEXT' })
      .catch(ignoreFailure);
  }, [player, isLoaded, subtitleFontSize]);
}

const getNowPlayingTitle = (resource: ResourceRecord): string =>
  (isAiringContent(resource) && resource.programInfo?.getTitle()) ||
  resource.getTitle() ||
  getText('uiLibrary.unknownTitle');

const AFTER_ADS: readonly (AdsPlaybackState | undefined)[] = [
  undefined,
  AdsPlaybackState.AD_FAIL,
  AdsPlaybackState.AD_BREAK_ENDED,
];

/** iOS names what plays outside the application, and has keys for seeking there. */
function useSystemControls(player: Player, resource: ResourceRecord | undefined, source?: PlaybackSource): void {
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  useEffect(() => {
    if (device.system !== 'ios' || !player || !resource) return;
    const name = (title: string, film: NativePlayer) =>
      film.setNowPlayingInfo({ title, contentIdentifier: resource.id }).catch(ignoreFailure);
    return playerAdsStore.subscribe(({ adPlayState }, before) => {
      if (adPlayState === before.adPlayState) return;
      if (adPlayState === AdsPlaybackState.AD_BREAK_STARTED) void name(getText('uiLibrary.advertisement'), player);
      else if (AFTER_ADS.includes(adPlayState)) void name(getNowPlayingTitle(resource), player);
    });
  }, [player, resource]);

  useEffect(() => {
    if (device.system !== 'ios' || !resource) return;
    const isSeenAsItComes = isLinear(resource) && source !== PlaybackSource.FromSeries;
    player?.setRequiresLinearPlayback(isAdPlaying || isSeenAsItComes).catch(ignoreFailure);
  }, [player, resource, source, isAdPlaying]);
}

/** Tells the analytics which screen this is, and which stream. */
function usePlaybackAttributes(resource: ResourceRecord | undefined): void {
  useFocusEffect(
    useCallback(() => {
      if (!resource?.nu) return;
      SegmentAnalyticsSDK.getInstance()
        .getScreenPathTracker()
        ?.updateCurrentScreenPathAndAttributes(PathConstants.PLAYER, {
          contentNu: resource.nu,
          contentType: resource.contentType,
          isAddProfileScreen: false,
        });
    }, [resource]),
  );

  const wexaStreamID = usePlayerStore((state) => state.clientStreamId);
  const livePlaybackMode = usePlayerStore((state) => state.livePlaybackMode);
  useEffect(() => {
    if (!wexaStreamID || !resource) return;
    const playbackMode = isLive(resource) ? (livePlaybackMode ?? 'LIVE').toLowerCase() : 'vod';
    KsAnalyticsInstance.playerSession.updateMetadata(resource.id, { wexaStreamID }, resource).catch(ignoreFailure);
    void KsAnalyticsInstance.setAttributesGroup('playback', { wexaStreamID, playbackMode });
  }, [wexaStreamID, resource, livePlaybackMode]);
}

/** Ties what plays to the device's player, to the system and to the analytics. */
export function useAppPlayerHelper(source: PlaybackSource | undefined): void {
  const resource = usePlayerStore((state) => state.resource);
  const { player } = usePlayback(resource?.id);
  useLiveEdge(player, source);
  useSubtitleSize(player);
  useSystemControls(player, resource, source);
  usePlaybackAttributes(resource);
}
