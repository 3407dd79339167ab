export { AnimatedImage } from './AnimatedImage';
export { CachedImage } from './CachedImage';
export type * from './types';
