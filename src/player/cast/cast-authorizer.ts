import { type CastConfig, fetchPlayer, type PlatformClient } from '../../platform/player';
import { facade } from '../native-player/facade';
import { addCastListener, removeCastListener } from './cast-events';

/** The cast session of the device. Refusals reach the caller as the native side words them. */
interface CastAuthorizer {
  initWithConfig(): Promise<void>;
  dispose(): Promise<void>;
  isConfigured(): Promise<boolean>;
  castMedia(
    castConfig: CastConfig,
    headers?: object,
    castMetadata?: object,
    castHnAnalyticsData?: object,
    castVideoAnalyticsData?: object,
  ): Promise<void>;
  getCastPlaybackState(): Promise<unknown>;
  /** "Connected" or "connected", or anything else. */
  getCastState(): Promise<string>;
  playCast(): Promise<void>;
  pauseCast(): Promise<void>;
  stopCast(): Promise<void>;
  authorizeUserData(data: { castDeviceID: string; platformClient: PlatformClient }): Promise<void>;
  attachListener(): Promise<void>;
  detachListener(): Promise<void>;
  setCastPreferredTrackVariant(kind: unknown, track: unknown): Promise<void>;
  seek(position: number): Promise<void>;
  showExpandedControls(flag: boolean): Promise<void>;
  jumpToNextItem(): Promise<void>;
  getCurrentItem(): Promise<unknown>;
  sendCustomMessage(message: { message: unknown }): Promise<void>;
  getPlayerID(): Promise<number>;
  getDeviceName(): Promise<string>;
}

const native = facade<CastAuthorizer>('KsZorCastAuthorizer', [
  'initWithConfig',
  'dispose',
  'isConfigured',
  'castMedia',
  'getCastPlaybackState',
  'getCastState',
  'playCast',
  'pauseCast',
  'stopCast',
  'authorizeUserData',
  'attachListener',
  'detachListener',
  'setCastPreferredTrackVariant',
  'seek',
  'showExpandedControls',
  'jumpToNextItem',
  'getCurrentItem',
  'sendCustomMessage',
  'getPlayerID',
  'getDeviceName',
]);

export const castAuthorizer = {
  ...native,
  showExpandedControls: (flag = false) => native.showExpandedControls(flag),
  sendCustomMessage: (message: unknown) => native.sendCustomMessage({ message }),
  /** The handle of what plays on the receiver. */
  getPlayer: async () => fetchPlayer(await native.getPlayerID()),
  addListener: addCastListener,
  removeListener: removeCastListener,
};
