export { cubicBezier } from './curves';
export { Fading } from './Fading';
export { MovingView } from './MovingView';
export { Turning } from './Turning';

/** The browser has no native driver; asking for it only earns a warning. */
export const NATIVE_DRIVER = false;

/** The name by which the host's transitions know a view's ground. */
export const GROUND = 'background-color';
