import { requireNativeModule } from '../../platform/native';
import type { CastConfig, PlatformClient } from '../../platform/player';
import { addCastListener, removeCastListener } from './cast-events';

/** The cast session of the device. Refusals reach the caller as the native side words them. */
interface CastModule {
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

const native = async () => requireNativeModule<CastModule>('KsZorCastAuthorizer');

export const castAuthorizer = {
  initWithConfig: async () => (await native()).initWithConfig(),
  dispose: async () => (await native()).dispose(),
  isConfigured: async () => (await native()).isConfigured(),
  castMedia: async (...media: Parameters<CastModule['castMedia']>) => (await native()).castMedia(...media),
  getCastPlaybackState: async () => (await native()).getCastPlaybackState(),
  getCastState: async () => (await native()).getCastState(),
  playCast: async () => (await native()).playCast(),
  pauseCast: async () => (await native()).pauseCast(),
  stopCast: async () => (await native()).stopCast(),
  authorizeUserData: async (data: Parameters<CastModule['authorizeUserData']>[0]) =>
    (await native()).authorizeUserData(data),
  attachListener: async () => (await native()).attachListener(),
  detachListener: async () => (await native()).detachListener(),
  setCastPreferredTrackVariant: async (kind: unknown, track: unknown) =>
    (await native()).setCastPreferredTrackVariant(kind, track),
  seek: async (position: number) => (await native()).seek(position),
  showExpandedControls: async (flag = false) => (await native()).showExpandedControls(flag),
  jumpToNextItem: async () => (await native()).jumpToNextItem(),
  getCurrentItem: async () => (await native()).getCurrentItem(),
  sendCustomMessage: async (message: unknown) => (await native()).sendCustomMessage({ message }),
  getDeviceName: async () => (await native()).getDeviceName(),
  addListener: addCastListener,
  removeListener: removeCastListener,
};
