import { device } from '../../platform/device';
import { requireNativeModule } from '../../platform/native';
import { facade } from './facade';

type Call = (...args: unknown[]) => Promise<unknown>;
type Calls<Names extends string> = Record<Names, Call>;

/** Services of the native library that editions may use; most hosts have none of them. */

interface ShortsModule {
  playShorts(item: unknown): Promise<unknown>;
}
export const ShortsPlayer = {
  /** Nobody waits for the short film, nor hears of its failure. */
  play: async (item: unknown) => {
    void (async () => requireNativeModule<ShortsModule>('KsZorPlayer').playShorts(item))().catch(() => {});
  },
};

const backgroundAudio = facade<Calls<'startAudioService'>>('KsZorAudioService', ['startAudioService']);
export const audioService = {
  startAudioService: async () => {
    if (device.system === 'android') await backgroundAudio.startAudioService();
  },
};

export const bidService = facade<Calls<'getAmazonPublisherServicesBids'>>(
  'KsZorAPSService',
  [],
  ['getAmazonPublisherServicesBids'],
);

export const broadpeakSessionManager = facade<Calls<'initWithConfig' | 'dispose' | 'isConfigured'>>(
  'KsZorBroadpeakSessionManager',
  ['initWithConfig', 'dispose', 'isConfigured'],
);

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
export const convivaManager = facade<Calls<(typeof CONVIVA)[number]>>('KsZorConvivaModule', CONVIVA);

const DATAZOOM = ['initWithConfig', 'setSessionMetadata', 'setPlayerSessionMetadata', 'report'] as const;
export const datazoomManager = facade<Calls<(typeof DATAZOOM)[number]>>('KsZorDatazoomModule', DATAZOOM);

export const googleDAI = facade<Calls<'initialize'>>('KsZorGoogleDAI', ['initialize']);

const IMMERSIVE = ['setupImmersiveMode', 'revertImmersiveMode'] as const;
export const immersiveController = facade<Calls<(typeof IMMERSIVE)[number]>>('KsZorImmersiveController', IMMERSIVE);
