import { EpisodesOverlay } from './episodes/EpisodesOverlay';
import { NewsPlayList } from './news/NewsPlayList';
import { PostPlayOverlay } from './post-play/PostPlayOverlay';
import type { PlayerLayers } from './slots';

/** What the template mounts. */
export const playerLayers: Partial<PlayerLayers> = { PostPlayOverlay, EpisodesOverlay, NewsPlayList };
