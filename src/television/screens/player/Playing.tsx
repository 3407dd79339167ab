import { useCallback } from 'react';
import type { ResourceRecord } from '../../../api';
import type { ContainerIdName } from '../../../navigation';
import { type PlayerEvent, TvOSPlayer } from '../../../player';
import { PlayerEvents } from '../../../types';
import {
  LIVE_KINDS,
  useEpisodesTab,
  useGuide,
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
    <TvOSPlayer
      resource={resource}
      container={container}
      playerData={usePlayerData(resource)}
      overlayProps={useOverlayProps()}
      currentPlayingMetadata={usePlayingMetadata(resource)}
      epgData={useGuide(resource)}
      epgSupportedContentTypes={LIVE_KINDS}
      customInfoTab={useEpisodesTab(resource)}
      UpNextComponent={UpNext}
      SuggestedNextComponent={SuggestedNext}
      onEvent={hearPlayer}
    />
  );
}
