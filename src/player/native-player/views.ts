import type { ViewProps } from 'react-native';
import { nativeView } from '../../platform/native';
import type { PlaybackViewProps } from '../../platform/player';

/** The library's views; null where the host has none. */
export const KsZorPlaybackView = nativeView<PlaybackViewProps & ViewProps>('KsZorPlaybackView');
export const KsZorMediaRouteBtnView = nativeView<ViewProps>('KsZorMediaRouteBtnView');
export const KsZorAirplayView = nativeView<ViewProps>('KsZorAirplayView');
export const KsZorBannerView = nativeView<ViewProps>('KsZorBannerView');
export const MicrodramaView = nativeView<ViewProps>('MicrodramaView');
