import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { ResourceRecord } from '../../api';
import { LoadingSpinner } from '../../application';
import { useEpg } from '../../live';
import type { PlayedContainer } from '../../navigation';
import { type PlayerEvent, playerStore, TvOSPlayer, usePlayerStore } from '../../player';
import { useAppSelector } from '../../store';
import { PlayerEvents } from '../../types';
import { isCatchupPlaybackResource, isLinear, isLive, LINEAR_KINDS } from '../../utils';
import { useClipList, useListTab, useOverlayProps, usePlayerData, usePlayingMetadata } from './player-inputs';
import { SuggestedNext } from './SuggestedNext';
import { UpNext } from './UpNext';

export interface PlaybackFailure {
  code?: string;
  /** How far the film had come, in milliseconds. */
  place?: number;
  /** The newest picture of what is on was out of reach, and will come again. */
  isPassing: boolean;
}

interface Props {
  resource: ResourceRecord;
  /** Of what is on now. */
  watchFromStart?: boolean;
  container?: PlayedContainer;
  onFailure: (failure: PlaybackFailure) => void;
  onClose: () => void;
}

/** Loads what's on the channels. */
function Guide() {
  useEpg();
  return null;
}

/** Turns while the picture is on its way. */
function Waiting() {
  const isWaiting = usePlayerStore(
    ({ playbackState, bufferingState, isPlaybackEnded }) =>
      !isPlaybackEnded && (bufferingState === 'ACTIVE' || playbackState === 'IDLE' || playbackState === 'LOADING'),
  );
  return <LoadingSpinner isLoading={isWaiting} backgroundColor="transparent" style={styles.waiting} />;
}

/** The player with everything that it shows beside the film. */
export function Playing({ resource, watchFromStart, container, onFailure, onClose }: Props) {
  const hearPlayer = useCallback(
    ({ name, value }: PlayerEvent) => {
      if (name === PlayerEvents.PLAYER_DISMISSED) onClose();
      if (name !== PlayerEvents.PLAYBACK_ERROR) return;
      const isOnAir = isLive(resource) && !isCatchupPlaybackResource(resource);
      const { currentPosition, playerError } = playerStore.getState();
      onFailure({
        code: value ? String(value) : undefined,
        place: isOnAir ? undefined : currentPosition,
        isPassing: isOnAir && !watchFromStart && !playerError?.internalError,
      });
    },
    [resource, watchFromStart, onClose, onFailure],
  );
  const list = useClipList(resource, container);
  return (
    <>
      {isLinear(resource) && <Guide />}
      <TvOSPlayer
        resource={resource}
        watchFromStart={watchFromStart}
        container={container}
        playerData={usePlayerData(resource, list)}
        overlayProps={useOverlayProps()}
        currentPlayingMetadata={usePlayingMetadata(resource)}
        epgData={useAppSelector((state) => state.epg.liveData)}
        epgSupportedContentTypes={LINEAR_KINDS}
        customInfoTab={useListTab(resource, list)}
        UpNextComponent={UpNext}
        SuggestedNextComponent={SuggestedNext}
        onEvent={hearPlayer}
      />
      <Waiting />
    </>
  );
}

// Over the picture, under what follows the film.
const styles = StyleSheet.create({ waiting: { zIndex: 110, pointerEvents: 'none' } });
