export { cubicBezier } from './curves';
export { Fading } from './Fading';
export { MovingView } from './MovingView';
export { Turning } from './Turning';

/** What animations pass as `useNativeDriver`: whether the host can run them beside the script thread. */
export const NATIVE_DRIVER = true;

/** The name by which the host's transitions know a view's ground. */
export const GROUND = 'backgroundColor';
