/** Long enough for the application to see what ran when it left the screen, and to go on with it on return. */
const PAUSE_AFTER_MS = 300;

/** A page goes on playing out of sight; a phone doesn't, unless the film has a small window of its own. */
export const pauseWhenHidden = (video: HTMLVideoElement, pause: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const follow = () => {
    clearTimeout(timer);
    if (!document.hidden) return;
    timer = setTimeout(() => {
      if (document.pictureInPictureElement !== video) pause();
    }, PAUSE_AFTER_MS);
  };
  document.addEventListener('visibilitychange', follow);
  return () => {
    clearTimeout(timer);
    document.removeEventListener('visibilitychange', follow);
  };
};
