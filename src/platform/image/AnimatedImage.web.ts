/** A page's own styles know transitions: twenty pictures of a rail are drawn faster without a layer that adds them. */
export { CachedImage as AnimatedImage } from './CachedImage';
