import { storage } from '../../platform/storage';
import type { VideoQuality } from '../store/player-state';
import { PlayerQualityId } from './video-quality';

const STORAGE_KEY_VIDEO_QUALITY = 'player_video_quality';

/** Later playbacks begin with it, so that who saves data goes on saving it. */
export const keepQuality = ({ id, minValue, maxValue }: VideoQuality): Promise<void> =>
  storage.setItem(STORAGE_KEY_VIDEO_QUALITY, JSON.stringify({ id, minValue, maxValue }));

/** Nothing where the viewer leaves the choice to the player. */
export async function getKeptQuality(): Promise<VideoQuality | undefined> {
  try {
    const { id, minValue, maxValue } = JSON.parse((await storage.getItem(STORAGE_KEY_VIDEO_QUALITY)) ?? '');
    if (id === PlayerQualityId.AUTO || !(maxValue > 0)) return undefined;
    return { id, minValue: Number(minValue) || 0, maxValue: Number(maxValue) };
  } catch {
    return undefined;
  }
}
