import { nativeView } from '../../platform/native';

/** The library's views; null where the host has none. */
export const KsZorPlaybackView = nativeView('KsZorPlaybackView');
export const KsZorMediaRouteBtnView = nativeView('KsZorMediaRouteBtnView');
export const KsZorAirplayView = nativeView('KsZorAirplayView');
export const KsZorBannerView = nativeView('KsZorBannerView');
export const MicrodramaView = nativeView('MicrodramaView');
