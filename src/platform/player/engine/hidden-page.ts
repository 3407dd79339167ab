import type { Playback } from './playback';

/** Long enough for the application to see what ran when it left the screen, and to go on with it on return. */
const PAUSE_AFTER_MS = 300;

/** A page goes on playing out of sight; a phone doesn't, unless the film has a small window of its own. */
export const pauseWhenHidden = (playback: Playback) => {
  const { video } = playback;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** It would have begun out of sight. Nobody has seen it run, so that it's our turn to go on with it. */
  let isHeld = false;
  const isUnseen = () => document.hidden && document.pictureInPictureElement !== video;
  const leave = () => {
    timer = undefined;
    if (isUnseen() && playback.state === 'STARTED') playback.pause();
  };
  const follow = () => {
    clearTimeout(timer);
    timer = document.hidden ? setTimeout(leave, PAUSE_AFTER_MS) : undefined;
    if (document.hidden || !isHeld) return;
    isHeld = false;
    playback.play();
  };
  const hold = () => {
    if (timer || !isUnseen()) return;
    isHeld = true;
    playback.pause();
  };
  document.addEventListener('visibilitychange', follow);
  video.addEventListener('playing', hold);
  return () => {
    clearTimeout(timer);
    document.removeEventListener('visibilitychange', follow);
    video.removeEventListener('playing', hold);
  };
};
