import { useEffect } from 'react';
import { KsAnalyticsInstance } from '../../../analytics';
import type { EpgChannel, ResourceRecord } from '../../../api';
import { PlayerGlobalEventsType, PlayerSDKInstance, playerStore } from '../../../player';
import { store } from '../../../store';
import { ResourceType } from '../../../types';
import { getAdaptedChannel, getCurrentLiveProgram } from '../../../utils';

const FOLLOWED: readonly (string | undefined)[] = [ResourceType.Channel, ResourceType.Airing];

/** The guide knows the next programme where the player can't tell which one has begun. */
function showProgramOnAir(opened: ResourceRecord): void {
  const { liveData, selectedChannelId } = store.getState().epg;
  const channelId = selectedChannelId || opened.channelId || opened.programInfo?.channelId;
  const channel = getAdaptedChannel(channelId, liveData as EpgChannel[]);
  if (!channel) return;
  const program = getCurrentLiveProgram(channel);
  const { setProgramResource, resource } = playerStore.getState();
  setProgramResource(program);
  const metadata = {
    program_name: program?.programInfo?.getTitle() ?? '',
    program_id: program?.programInfo?.id ?? '',
  };
  KsAnalyticsInstance.playerSession.updateMetadata(resource?.id, metadata).catch(() => undefined);
}

/** Keeps the name of the programme right while a channel goes on. */
export function useUpdateTransitionProgram(opened: ResourceRecord | undefined): void {
  useEffect(() => {
    if (!opened || !FOLLOWED.includes(opened.contentType)) return;
    return PlayerSDKInstance.getEventEmitter()?.on(
      PlayerGlobalEventsType.ON_CHANGE_NEXT_PROGRAM,
      (programId?: string) => {
        if (!programId) showProgramOnAir(opened);
      },
    );
  }, [opened]);
}
