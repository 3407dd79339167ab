import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { nativeView } from '../../platform/native';

/** The shell's views; null where the device has no shell. */
export const PlaybackView = nativeView<ViewProps & { playerID: number; hidden?: boolean }>('KsInlinePlaybackView');
export const PlayerOverlayView = nativeView<{ showOverlay: boolean; children?: ReactNode }>('KsPlayerOverlayView');
export const PlayerMetaDataView = nativeView<{ show: boolean; children?: ReactNode }>('KsPlayerMetaDataView');
