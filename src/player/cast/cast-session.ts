import { device } from '../../platform/device';
import { getApiDeviceType } from '../../utils';
import { playerContext } from '../context';
import { PlayerGlobalEventsType } from '../events';
import { type CastFields, playerStore } from '../store/player-store';
import { castAuthorizer } from './cast-authorizer';
import type { CastListener } from './cast-events';

const updateCast = (fields: CastFields) => playerStore.getState().updateChromeCast(fields);

/** Changes with every start and end, so that a slow start can't revive a session that's over. */
let session = 0;

async function openSession(castDeviceID: string): Promise<void> {
  const opened = ++session;
  await castAuthorizer.attachListener();
  const platformClient = { id: device.uniqueId, type: getApiDeviceType() };
  await castAuthorizer.authorizeUserData({ castDeviceID, platformClient });
  if (opened === session) updateCast({ isCastSessionActive: true });
}

async function closeSession(): Promise<void> {
  const closed = ++session;
  playerContext.config?.eventEmitter?.emit(PlayerGlobalEventsType.CAST_PLAYBACK_DISCONNECTED);
  // The session is over whether or not the listener lets go.
  await castAuthorizer.detachListener().catch(() => undefined);
  if (closed !== session) return;
  updateCast({
    isCastSessionActive: false,
    isCastDevRegSuccess: false,
    isCastSessionEnded: true,
    hasOngoingCastPlayback: false,
  });
}

const sessionListener: CastListener = {
  castError: () => void castAuthorizer.detachListener().catch(() => undefined),
  castSessionDeviceRegSuccess: () => updateCast({ isCastDevRegSuccess: true }),
  castSessionStarted: ({ castDeviceID }) => void openSession(castDeviceID).catch(() => undefined),
  castSessionEnded: () => void closeSession(),
};

/** From now on the player's store knows whether a receiver is connected. */
export async function initChromeCastSession(): Promise<void> {
  if (!(await castAuthorizer.isConfigured())) await castAuthorizer.initWithConfig();
  const state = await castAuthorizer.getCastState();
  if (state === 'Connected' || state === 'connected') updateCast({ isCastSessionActive: true });
  castAuthorizer.addListener(sessionListener);
}
