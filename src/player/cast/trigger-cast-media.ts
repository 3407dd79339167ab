import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { CastConfig } from '../../platform/player';
import { removeUndefinedAndEmpty } from '../../utils';
import { playerContext } from '../context';
import { PlayerGlobalEventsType } from '../events';
import { playerStore } from '../store/player-store';
import { castAuthorizer } from './cast-authorizer';
import { getCastModule } from './cast-module';

/** The receiver needs a moment before its controls can be opened. */
const CONTROLS_DELAY_MS = 1000;

export interface CastRequest {
  castConfig?: CastConfig;
  headers?: Record<string, string>;
  castMetadata?: object;
  castHnAnalyticsData?: object;
  castVideoAnalyticsData?: Record<string, string | undefined>;
}

const openControls = async () => {
  if (device.system === 'ios') await castAuthorizer.showExpandedControls(false);
  else await getCastModule()?.startCastControlActivity?.();
};

async function castMedia(request: CastRequest, castConfig: CastConfig, resource: ResourceRecord): Promise<void> {
  const fields = await playerContext.config?.getCastVideoAnalyticsParameters?.(resource);
  const analytics = removeUndefinedAndEmpty({ ...request.castVideoAnalyticsData, ...fields });
  const { headers, castMetadata, castHnAnalyticsData } = request;
  await castAuthorizer.castMedia(castConfig, headers, castMetadata, castHnAnalyticsData, analytics);
  playerContext.config?.eventEmitter?.emit(PlayerGlobalEventsType.CAST_PLAYBACK_INITIATED, request, true);
  await new Promise((resolve) => setTimeout(resolve, CONTROLS_DELAY_MS));
  openControls().catch(() => undefined);
}

/** Plays something on the connected receiver. False when there was nothing to do. */
export async function triggerCastMedia(request: CastRequest, resource: ResourceRecord): Promise<boolean> {
  const { isCastSessionActive, updateChromeCast } = playerStore.getState();
  if (!request.castConfig || !isCastSessionActive) return false;
  try {
    await castMedia(request, request.castConfig, resource);
  } catch (error) {
    updateChromeCast({ hasOngoingCastPlayback: false });
    throw error;
  }
  // The session may have ended during the wait.
  updateChromeCast({ hasOngoingCastPlayback: playerStore.getState().isCastSessionActive });
  return true;
}
