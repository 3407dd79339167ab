import { later } from '../../components';

export const VideoPreview = later(async () => (await import('./VideoPreview')).VideoPreview);
