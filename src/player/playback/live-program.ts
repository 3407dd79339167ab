import { KsAnalyticsInstance } from '../../analytics';
import { APISDKInstance, type ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { ProgramEvent } from '../../platform/player';
import { store } from '../../store';
import { ResourceType } from '../../types';
import { isLinear } from '../../utils';
import { playerContext } from '../context';
import { PlayerGlobalEventsType } from '../events';
import { playerStore } from '../store/player-store';
import { playback } from './commands';

const fetchRecord = async (id: string, resourceType: string): Promise<ResourceRecord | undefined> => {
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getResource.initiate({ id, resourceType }));
  return data;
};

/** When a change took place by the schedule. The player's news of it can be late, by hours where a phone was away. */
export const fetchTimeOfChange = async (name: string, payload?: ProgramEvent): Promise<number | undefined> => {
  const { resource } = playerStore.getState();
  const program = payload?.pgmId ? await fetchRecord(payload.pgmId, ResourceType.Program) : undefined;
  if (program || name !== 'liveEventEnd' || !resource) return program?.scheduledStartDate?.getTime();
  return (await fetchRecord(resource.id, resource.contentType))?.eventEndDate?.getTime();
};

/** Looks up the programme that's on now. The last one stays when that fails. */
export const fetchAndSetStreamingProgram = async (id: string): Promise<void> => {
  if (!id) return;
  try {
    const data = await fetchRecord(id, ResourceType.Program);
    if (!data) return;
    const { setProgramResource, resource } = playerStore.getState();
    setProgramResource(data);
    const { programInfo } = data;
    await KsAnalyticsInstance.playerSession.updateMetadata(resource?.id, {
      program_name: programInfo?.getTitle() ?? '',
      program_id: programInfo?.id ?? '',
    });
  } catch {
    // a channel plays without the name of its programme
  }
};

/** What comes next needs a permission of its own: the channel begins anew, and asks for it. */
const restartChannel = () => {
  const { resource, muted, livePlaybackMode } = playerStore.getState();
  // A programme watched from its start goes on to its end; only who watches live goes on with the next one.
  if (device.isTV || !resource || !isLinear(resource) || livePlaybackMode !== 'LIVE') return;
  playback.changePlayingResource({ resource, forceRestart: true, mutedOnStart: muted, livePlaybackMode });
};

const endLive = () => {
  const { resource, updateLiveEventEnded } = playerStore.getState();
  playerContext.config?.eventEmitter?.emit(PlayerGlobalEventsType.LIVE_ENDED, resource);
  updateLiveEventEnded(true);
};

/** What is watched from its start ends later than its channel says, with its last picture. */
export const handleStreamEnd = (): void => {
  const { livePlaybackMode, updatePlaybackEnd } = playerStore.getState();
  updatePlaybackEnd({ isPlaybackEnded: true });
  if (livePlaybackMode === 'RESTART') endLive();
};

/** Live content changes while it plays: programmes follow each other, and events end. */
export const handleProgramEvent = async (name: string, payload?: ProgramEvent): Promise<void> => {
  switch (name) {
    case 'liveProgramStart':
      playerContext.config?.eventEmitter?.emit(PlayerGlobalEventsType.ON_CHANGE_NEXT_PROGRAM, payload?.pgmId);
      return fetchAndSetStreamingProgram(payload?.pgmId ?? '');
    case 'liveProgramEnd':
      return restartChannel();
    case 'liveEventEnd':
    case 'overflowEventEnd':
      return endLive();
    case 'liveEventProgressEnd':
      return playerStore.getState().updateLiveEventChannelClosed(true);
  }
};
