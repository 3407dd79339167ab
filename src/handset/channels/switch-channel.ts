import {
  constructCastImageUrl,
  PlayerSDKInstance,
  playerStore,
  resourceToCastConfig,
  triggerCastMedia,
} from '../../player';
import { setCurrentLiveProgram, setSelectedChannelId, store } from '../../store';
import type { ResourceRecord } from '../../types';
import { findOnAir } from './guide-selection';

// However long ago the first programme began: a channel is always joined where it is now.
const livePlaybackMode = 'LIVE';

let latestSwitch = 0;

async function cast(program: ResourceRecord, isLatest: () => boolean): Promise<void> {
  const castConfig = await resourceToCastConfig(program, livePlaybackMode, constructCastImageUrl(program));
  if (isLatest()) await triggerCastMedia({ castConfig }, program);
}

/** Plays what a channel shows now, here or on the receiver. Of several switches under way the last one counts. */
export async function switchChannel(channelId: string, mutedOnStart: boolean): Promise<void> {
  const onAir = findOnAir(channelId);
  if (!onAir) return;
  const thisSwitch = ++latestSwitch;
  const isLatest = () => thisSwitch === latestSwitch;
  const { channel, program: resource } = onAir;
  store.dispatch(setCurrentLiveProgram(resource));
  if (playerStore.getState().hasOngoingCastPlayback) {
    await cast(resource, isLatest).catch(() => undefined);
    if (!isLatest()) return;
  } else PlayerSDKInstance.changePlayingResource({ resource, forceRestart: true, mutedOnStart, livePlaybackMode });
  if (channel.id) store.dispatch(setSelectedChannelId(channel.id));
}
