import type { Playback } from './playback';

/** Long enough for the film to get its small window, and for the application to see what ran when it left the screen. */
const PAUSE_AFTER_MS = 300;

/**
 * A page goes on playing out of sight; a phone doesn't, unless the film has a small window of its own. Nor does a film
 * begin there. It's for the application to go on on return.
 */
export const pauseWhenHidden = (playback: Playback) => {
  const { video } = playback;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const pause = () => {
    timer = undefined;
    if (document.hidden && document.pictureInPictureElement !== video && playback.state === 'STARTED') playback.pause();
  };
  const follow = () => {
    clearTimeout(timer);
    timer = document.hidden ? setTimeout(pause, PAUSE_AFTER_MS) : undefined;
  };
  const begin = () => {
    if (!timer) pause();
  };
  document.addEventListener('visibilitychange', follow);
  video.addEventListener('playing', begin);
  return () => {
    clearTimeout(timer);
    document.removeEventListener('visibilitychange', follow);
    video.removeEventListener('playing', begin);
  };
};
