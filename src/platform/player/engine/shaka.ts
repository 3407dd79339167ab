import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';

export type Shaka = typeof shaka;
export type ShakaPlayer = shaka.Player;
export type ShakaError = shaka.extern.Error;

let loading: Promise<Shaka> | undefined;
/** The engine is large: it's fetched with the first film. */
export const loadShaka = (): Promise<Shaka> => {
  loading ??= import('shaka-player/dist/shaka-player.compiled-es2021.js').then(({ default: engine }) => {
    engine.polyfill.installAll();
    return engine;
  });
  loading.catch(() => {
    loading = undefined;
  });
  return loading;
};
