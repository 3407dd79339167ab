export { cubicBezier } from './curves';
export { Fading } from './Fading';
export { MovingView } from './MovingView';
export { Turning } from './Turning';

/** What animations pass as `useNativeDriver`: whether the host can run them beside the script thread. */
export const NATIVE_DRIVER = true;
