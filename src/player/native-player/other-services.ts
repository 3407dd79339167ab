import { device } from '../../platform/device';
import { requireNativeModule } from '../../platform/native';
import { facade } from './facade';

/** Services of the native library that editions may use; most hosts have none of them. */

export const ShortsPlayer = {
  /** Nobody waits for the short film, nor hears of its failure. */
  play: async (item: unknown) => {
    void (async () => requireNativeModule('KsZorPlayer').playShorts?.(item))().catch(() => {});
  },
};

const backgroundAudio = facade('KsZorAudioService', ['startAudioService']);
export const audioService = {
  startAudioService: async () => {
    if (device.system === 'android') await backgroundAudio.startAudioService();
  },
};

export const bidService = facade('KsZorAPSService', [], ['getAmazonPublisherServicesBids']);

export const broadpeakSessionManager = facade('KsZorBroadpeakSessionManager', [
  'initWithConfig',
  'dispose',
  'isConfigured',
]);

const CONVIVA = [
  'initConviva',
  'buildConvivaAnalytics',
  'recordConvivaAppBackground',
  'recordConvivaAppForeground',
  'recordConvivaUserWaitStarted',
  'recordConvivaUserWaitEnded',
  'recordConvivaSeekStart',
  'recordConvivaSeekEnd',
  'recordPlaybackStart',
  'recordPlaybackError',
  'recordPlaybackWarning',
  'setMediaUrl',
  'updateProgramTitle',
  'releaseConvivaState',
] as const;
export const convivaManager = facade('KsZorConvivaModule', CONVIVA);

const DATAZOOM = ['initWithConfig', 'setSessionMetadata', 'setPlayerSessionMetadata', 'report'] as const;
export const datazoomManager = facade('KsZorDatazoomModule', DATAZOOM);

export const googleDAI = facade('KsZorGoogleDAI', ['initialize']);

const IMMERSIVE = ['setupImmersiveMode', 'revertImmersiveMode'] as const;
export const immersiveController = facade('KsZorImmersiveController', IMMERSIVE);
