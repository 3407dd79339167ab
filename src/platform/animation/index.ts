export { Fading } from './Fading';
export { Turning } from './Turning';

/** What animations pass as `useNativeDriver`: whether the host can run them beside the script thread. */
export const NATIVE_DRIVER = true;
