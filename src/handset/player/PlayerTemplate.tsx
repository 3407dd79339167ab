import { type RefObject, useCallback, useMemo, useRef, useState } from 'react';
import { StatusBar } from 'react-native';
import type { ResourceRecord } from '../../api';
import { useText } from '../../localization';
import type { RootRoutes } from '../../navigation';
import { type HandsetPlayerHandle, type LivePlaybackMode, usePlayerStore } from '../../player';
import { PlayerSlate } from '../../screens';
import { isCatchupPlaybackResource, isLive } from '../../utils';
import { PlaybackErrorHandler } from './errors/PlaybackErrorHandler';
import { PlayerWifiErrorHandler } from './errors/PlayerWifiErrorHandler';
import { resolvePlaybackSource } from './gate/playback-source';
import { useAllowPlayback } from './gate/use-allow-playback';
import { useAppPlayerHelper } from './hooks/use-app-player-helper';
import { usePlayerSegmentAnalytics } from './hooks/use-player-segment-analytics';
import { useUpdateTransitionProgram } from './hooks/use-update-transition-program';
import { useWatchReports } from './hooks/use-watch-reports';
import { MainContentWrapper, TransitionLoaderOverlay } from './layout';
import { NewsPlayList } from './news/NewsPlayList';
import { PlayerLoader } from './PlayerLoader';
import { PlayingView } from './PlayingView';
import type { PlaybackSource } from './player-rules';
import { SidePanel } from './SidePanel';
import { useNowPlayingChannel } from './template/use-now-playing-channel';
import { usePlayerFrame } from './template/use-player-frame';

type RouteParams = NonNullable<RootRoutes['Player']>;

export interface PlayerTemplateProps
  extends Pick<RouteParams, 'resource' | 'resourceId' | 'resourceType' | 'container'> {
  /** "portrait" is part of an upright screen, and fills the screen only when the viewer wants that. */
  playerType?: 'landscape' | 'portrait';
  /** Starts with the sound that the player store holds; else with sound. */
  muteAudioOnStart?: boolean;
  /** "play-again" begins at the start. */
  playbackAction?: string;
  /** For an owner who ends the playback itself. */
  playerRef?: RefObject<HandsetPlayerHandle | null>;
  playbackSource?: PlaybackSource;
  /** Closing the player leads back to the screen before. */
  allowNavigationGoBack?: boolean;
  autoPreview?: boolean;
}

/** How a live item is watched; nothing for any other. */
const chooseLivePlaybackMode = (
  item: ResourceRecord | undefined,
  isFromStart: boolean,
): LivePlaybackMode | undefined => {
  if (!item?.id || !isLive(item)) return undefined;
  if (isCatchupPlaybackResource(item)) return 'CATCHUP';
  return isFromStart ? 'RESTART' : 'LIVE';
};

/** The body of every player: it settles what is played, and lays everything over the picture. */
export function PlayerTemplate({
  resource,
  resourceId,
  resourceType,
  container,
  playerType = 'landscape',
  muteAudioOnStart = false,
  playbackAction,
  playerRef,
  playbackSource,
  allowNavigationGoBack = false,
  autoPreview,
}: PlayerTemplateProps) {
  const text = useText();
  const source = resolvePlaybackSource(playbackSource, resource, resourceType);
  const gate = useAllowPlayback({ resource, resourceId, resourceType }, source);
  const found = gate.playbackResourceFromGate ?? resource;
  const isPlayedAgain = playbackAction === 'play-again';
  const item = useMemo(
    () => (found && isPlayedAgain ? { ...found, progressOffset: undefined } : found),
    [found, isPlayedAgain],
  );
  const [isFromStart, setIsFromStart] = useState(false);
  const livePlaybackMode = useMemo(() => chooseLivePlaybackMode(item, isFromStart), [item, isFromStart]);

  const kind = item?.contentType ?? resourceType;
  const reportAbandon = useWatchReports(Boolean(kind) && (!isLive(kind) || isCatchupPlaybackResource(item)));
  const frame = usePlayerFrame({
    isEmbedded: playerType === 'portrait',
    playbackSource: source,
    allowNavigationGoBack,
    onLeave: reportAbandon,
  });
  const { isInline, back } = frame;
  const close = () => void back();

  useAppPlayerHelper(source);
  useUpdateTransitionProgram(resource);
  usePlayerSegmentAnalytics();
  useNowPlayingChannel(item);

  const ownRef = useRef<HandsetPlayerHandle>(null);
  const handle = playerRef ?? ownRef;
  const disposePlayer = useCallback(() => {
    reportAbandon();
    handle.current?.disposePlayerAndState();
  }, [reportAbandon, handle]);
  const isMuted = usePlayerStore((state) => muteAudioOnStart && state.muted);
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);

  if (gate.allowPlayback === undefined || gate.allowPlaybackOnCellularData === undefined) return <PlayerLoader />;
  if (!gate.allowPlaybackOnCellularData) {
    return (
      <PlayerWifiErrorHandler
        onBackPress={allowNavigationGoBack ? close : undefined}
        onUseMobileDataPress={gate.setAllowPlaybackOnCellularData}
      />
    );
  }
  if (gate.smartWatchGateError) {
    return (
      <PlaybackErrorHandler
        onBackPress={close}
        showActions={!isInline}
        showRestart={false}
        overrideTitle={text('playbackError.title')}
        overrideMessage={text('playbackError.internalPlayerError')}
      />
    );
  }
  const cover = frame.isCovered && !isInPipMode && (
    <TransitionLoaderOverlay>
      <PlayerLoader />
    </TransitionLoaderOverlay>
  );
  if (!gate.allowPlayback) {
    return (
      <MainContentWrapper>
        {cover || (
          <PlayerSlate
            onBackPress={close}
            onWatchLive={() => gate.setAllowPlayback(true)}
            onWatchFromStart={() => {
              setIsFromStart(true);
              gate.setAllowPlayback(true);
            }}
            resource={item}
          />
        )}
      </MainContentWrapper>
    );
  }
  if (!item && !(resourceId && resourceType)) return null;
  return (
    <MainContentWrapper>
      {!isInline && <StatusBar hidden translucent backgroundColor="transparent" />}
      <PlayingView
        key={item?.id ?? resourceId}
        playerRef={handle}
        resource={item}
        resourceId={resourceId}
        resourceType={resourceType}
        livePlaybackMode={livePlaybackMode}
        shouldForceRestart={isPlayedAgain}
        autoPreview={autoPreview}
        isMuted={isMuted}
        playbackSource={source}
        frame={frame}
        disposePlayer={disposePlayer}
      />
      {cover}
      <SidePanel>
        <NewsPlayList container={container} initialResource={item} />
      </SidePanel>
    </MainContentWrapper>
  );
}
