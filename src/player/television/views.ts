import { nativeView } from '../../platform/native';

/** The shell's views; null where the device has no shell. */
export const PlaybackView = nativeView('KsInlinePlaybackView');
export const PlayerOverlayView = nativeView('KsPlayerOverlayView');
export const PlayerMetaDataView = nativeView('KsPlayerMetaDataView');
