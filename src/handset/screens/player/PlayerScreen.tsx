import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../../components';
import { navigationSDK } from '../../../navigation';
import { viewNumber } from '../../../platform/native';
import { HandsetPlayer, QueueTypes, usePlayerStore } from '../../../player';
import { useAppSelector } from '../../../store';
import { ResourceType } from '../../../types';
import { LoadingSpinner } from '../../components/LoadingSpinner';
import type { ScreenProps } from '../../navigator/screens';
import { PlaybackErrorHandler } from './errors/PlaybackErrorHandler';
import { PlayerWifiErrorHandler } from './errors/PlayerWifiErrorHandler';
import { PlayerControls } from './PlayerControls';
import { getPlaybackSource, getSeekSettings } from './seek-settings';
import { useMobileDataPermission } from './use-mobile-data-permission';

const { NewsClip, WebEpisode, TVEpisode, TVSeries, WebSeries } = ResourceType;
const queueTypeByContentTypes = {
  [QueueTypes.FETCH_FROM_PLAYLIST]: [NewsClip],
  [QueueTypes.FETCH_FROM_UP_NEXT]: [WebEpisode, TVEpisode, TVSeries, WebSeries],
};
const autoPlaySupportedContentTypes = Object.values(queueTypeByContentTypes).flat();
const AUTO_PLAY_COUNTDOWN_SECONDS = 15;

const PlayerLoader = () => {
  const { scale } = useTheme();
  return <LoadingSpinner isLoading size={scale(80)} />;
};

const close = () => navigationSDK.goBack();

/** Plays one item on the whole screen. */
export function PlayerScreen({ route }: ScreenProps<'Player'>) {
  const { resource: requested, resourceId, resourceType, action } = route.params ?? {};
  const isPlayedAgain = action === 'play-again';
  const resource = useMemo(
    () => (requested && isPlayedAgain ? { ...requested, progressOffset: undefined } : requested),
    [requested, isPlayedAgain],
  );
  const { isAllowed, allow } = useMobileDataPermission();
  const postPlayThreshold = useAppSelector((state) => state.appConfig.configs?.upNextPercentageThreshold);
  const playing = usePlayerStore((state) => state.resource);
  const playbackSource = getPlaybackSource(route.params);
  const container = useRef<View>(null);
  const [containerId, setContainerId] = useState<number>();

  if (!resource && !(resourceId && resourceType)) return null;
  return (
    <View ref={container} style={styles.screen} onLayout={() => setContainerId(viewNumber(container.current))}>
      {isAllowed === undefined && <PlayerLoader />}
      {isAllowed === false && <PlayerWifiErrorHandler onBackPress={close} onUseMobileDataPress={allow} />}
      {isAllowed && containerId !== undefined && (
        <HandsetPlayer
          playerContainerViewId={containerId}
          resource={resource}
          resourceId={resourceId}
          resourceType={resourceType}
          isMuted={false}
          shouldForceRestart={isPlayedAgain}
          {...getSeekSettings(playing, playbackSource)}
          LoaderComponent={PlayerLoader}
          enableAutoPipSwitch
          disablePIP={false}
          queueTypeByContentTypes={queueTypeByContentTypes}
          autoPlaySupportedContentTypes={autoPlaySupportedContentTypes}
          autoPlayCountDownInSeconds={AUTO_PLAY_COUNTDOWN_SECONDS}
          postPlayThresholdInPercent={Number(postPlayThreshold) || undefined}
        />
      )}
      {isAllowed && <PlayerControls onBackPress={close} playbackSource={playbackSource} />}
      <PlaybackErrorHandler onBackPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
