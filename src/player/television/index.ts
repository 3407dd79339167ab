import { later } from '../../components';

export type { SuggestedNextProps } from './overlays/SuggestedNextWidget';
export type { UpNextProps } from './overlays/UpNextWidget';
export type { PlayerEvent } from './shell-events';
export type { TvOSPlayerProps } from './types';

export const TvOSPlayer = later(async () => (await import('./TvOSPlayer')).TvOSPlayer);
export const TvOSPreviewPlayer = later(async () => (await import('./preview/TvOSPreviewPlayer')).TvOSPreviewPlayer);
