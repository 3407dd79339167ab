import { useCallback } from 'react';
import type { ResourceRecord } from '../../../api';
import { useEpg } from '../../../live';
import type { ContainerIdName } from '../../../navigation';
import { type PlayerEvent, TvOSPlayer } from '../../../player';
import { useAppSelector } from '../../../store';
import { PlayerEvents } from '../../../types';
import {
  isOnChannel,
  LIVE_KINDS,
  useEpisodesTab,
  useOverlayProps,
  usePlayerData,
  usePlayingMetadata,
} from './player-inputs';
import { SuggestedNext } from './SuggestedNext';
import { UpNext } from './UpNext';

interface Props {
  resource: ResourceRecord;
  container?: ContainerIdName;
  onFailure: (failure: { code?: string }) => void;
  onClose: () => void;
}

/** Loads what's on the channels. */
function Guide() {
  useEpg();
  return null;
}

/** The player with everything that it shows beside the film. */
export function Playing({ resource, container, onFailure, onClose }: Props) {
  const hearPlayer = useCallback(
    ({ name, value }: PlayerEvent) => {
      if (name === PlayerEvents.PLAYER_DISMISSED) onClose();
      if (name === PlayerEvents.PLAYBACK_ERROR) onFailure({ code: value ? String(value) : undefined });
    },
    [onClose, onFailure],
  );
  return (
    <>
      {isOnChannel(resource) && <Guide />}
      <TvOSPlayer
        resource={resource}
        container={container}
        playerData={usePlayerData(resource)}
        overlayProps={useOverlayProps()}
        currentPlayingMetadata={usePlayingMetadata(resource)}
        epgData={useAppSelector((state) => state.epg.liveData)}
        epgSupportedContentTypes={LIVE_KINDS}
        customInfoTab={useEpisodesTab(resource)}
        UpNextComponent={UpNext}
        SuggestedNextComponent={SuggestedNext}
        onEvent={hearPlayer}
      />
    </>
  );
}
