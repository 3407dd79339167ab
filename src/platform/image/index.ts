export { AnimatedImage } from './AnimatedImage';
export { CachedImage } from './CachedImage';
export { preparePictures } from './prepare-pictures';
export type * from './types';
