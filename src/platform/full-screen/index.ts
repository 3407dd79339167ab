import type { SetFullScreen, UseFullScreen } from './types';

export type * from './types';

export const useFullScreen: UseFullScreen = () => undefined;
export const setFullScreen: SetFullScreen = () => {};
