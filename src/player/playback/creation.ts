import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import { createPlayer, type NativePlayer, type NativePlayerConfig } from '../../platform/player';
import { store } from '../../store';
import { SEEK_STEP_SECONDS } from '../../types';
import { isAiringContent } from '../../utils';
import { platformAssetToPlayerConfig } from '../configuration/native-config';
import { getInitialPlaybackTime } from '../configuration/playback-request';
import { playerContext } from '../context';
import { answered, releasePlayer } from '../native-player/native-calls';
import { isActiveView, playerStore } from '../store/player-store';
import { getKeptQuality } from '../tracks/kept-quality';
import type { PlayerCreationRequest, PlayerInstanceEntry, PreviewPlayerRequest } from '../types';
import { applyPlayerMutedOutput } from './muted-output';
import type { Creation } from './player-instances';
import { playerListener } from './player-listener';

/** Authorising a playback may take a renewal of the viewer's tokens on the way. */
const AUTHORIZATION_LIMIT_MS = 60_000;

const getNowPlayingTitle = (resource: ResourceRecord): string => {
  const { unknownTitle } = store.getState().localization.strings.uiLibrary ?? {};
  return (
    (isAiringContent(resource) && resource.programInfo?.getTitle()) || resource.getTitle() || String(unknownTitle ?? '')
  );
};

/** What iOS shows of the film outside the application. */
const setNowPlaying = async (player: NativePlayer, config: NativePlayerConfig, request: PlayerCreationRequest) => {
  const { resource, getInitialNowPlayingArtworkUrl } = request;
  const title = getNowPlayingTitle(resource);
  await player.setNowPlayingInfo({ assetUrl: config.mediaURL, mediaType: config.mediaType, title });
  const artwork = getInitialNowPlayingArtworkUrl?.(resource);
  if (artwork) await player.setNowPlayingArtworkImage(artwork);
};

const getPreference = (initialPlaybackTime?: number, preferredPeakBitRate = 0) => ({
  initialPlaybackTime,
  preferredInitialForwardBufferDuration: 0,
  preferredPeakBitRate,
  shouldAutoResumeAfterInterruption: true,
  shouldHandleAudioInterruption: true,
  ...(device.system === 'ios' && { assignRemoteActions: true, skipInterval: String(SEEK_STEP_SECONDS.key) }),
  ...(device.isTV && { addInterstitialMarkers: playerContext.config?.addInterstitialMarkers ?? true }),
});

interface Recipe extends Pick<PlayerInstanceEntry, 'resource' | 'isPreview' | 'playerConfig'> {
  isWanted: () => boolean;
  /** Before anybody can see or hear the player. */
  prepare?: (player: NativePlayer) => Promise<void>;
  start: (player: NativePlayer) => Promise<void>;
}

/** Whatever goes wrong on the way, no player stays behind. */
const build = async (creation: Creation, { isWanted, prepare, start, ...recipe }: Recipe): Promise<void> => {
  const creating = createPlayer(recipe.playerConfig);
  const player = await answered(creating).catch((failure) => {
    creating.then((late) => releasePlayer({ player: late })).catch(() => undefined);
    throw failure;
  });
  // Only a player can give back what its authorisation has taken.
  if (!isWanted()) return releasePlayer({ player });
  const listener = playerListener(player);
  const analyticsConfig = { reportingInterval: playerContext.config?.reportingInterval };
  const entry: PlayerInstanceEntry = { ...recipe, player, listener, analyticsConfig };
  try {
    if (prepare) await answered(prepare(player));
    player.addListener(listener);
    if (!isWanted()) return await releasePlayer(entry);
    await creation.record(entry);
    await answered(start(player));
  } catch (failure) {
    await creation.drop(entry);
    throw failure;
  }
};

/** Has a record authorised and plays it. */
export const createContentPlayer = async (
  { identifier, ...request }: PlayerCreationRequest & { identifier: string },
  creation: Creation,
): Promise<void> => {
  const { resource, livePlaybackMode, playerContainerViewId, startMuted } = request;
  const hasView = () => device.isTV || isActiveView(playerContainerViewId);
  const isWanted = () =>
    creation.isWanted() && hasView() && playerStore.getState().activePlayerIdentifiers.includes(identifier);
  if (!isWanted()) return;

  const initialPlaybackTime = getInitialPlaybackTime(resource, livePlaybackMode);
  const playerConfig = await answered(
    platformAssetToPlayerConfig({ ...request, headers: request.authorizerHeaders, initialPlaybackTime }),
    AUTHORIZATION_LIMIT_MS,
  );

  await build(creation, {
    resource,
    isPreview: false,
    playerConfig,
    isWanted,
    prepare: async (player) => {
      if (device.system === 'ios') await setNowPlaying(player, playerConfig, request);
      void KsAnalyticsInstance.playerSession.attachPlayer(resource.id, player.getNativeID());
      const quality = await getKeptQuality();
      playerStore.getState().updateVideoQuality(quality);
      await player.setPlayerPreference(getPreference(initialPlaybackTime, quality?.maxValue));
    },
    start: async (player) => {
      if (startMuted) {
        await applyPlayerMutedOutput(player, true);
        playerStore.getState().updateIsMuted(true);
      } else if (!device.isTV) {
        // a television's shell starts its player
        await player.play();
      }
    },
  });
};

export const createPreviewPlayer = (
  { streamUrl, mediaType = 'OTHER', resource }: PreviewPlayerRequest,
  creation: Creation,
): Promise<void> =>
  build(creation, {
    resource,
    isPreview: true,
    playerConfig: {
      mediaURL: streamUrl,
      mediaType,
      repeatPlaybackOnStreamEnd: true,
      useCustomPlayerControls: false,
    },
    isWanted: creation.isWanted,
    start: async (player) => {
      if (!device.isTV) await player.play();
    },
  });
