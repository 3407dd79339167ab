/**
 * Browsers give leave to play with sound, and a small window, to a video element and not to its page. So the page has
 * one, and a film takes it over from the last. Only a film that begins while another has it gets a new one.
 */
let idle: HTMLVideoElement | undefined;

/** As good as new, but for what the browser allows it. */
export const takeVideo = (): HTMLVideoElement => {
  const video = idle ?? document.createElement('video');
  idle = undefined;
  for (const name of video.getAttributeNames()) video.removeAttribute(name);
  return Object.assign(video, { playsInline: true, muted: false, currentTime: 0 });
};

/** To be called once, by the film that has the element, when nothing holds on to it any more. */
export const handOnVideo = (video: HTMLVideoElement) => {
  idle = video;
};

/** An element in the small window stays where it is, or the next film couldn't go on there. */
export const removeVideo = (video: HTMLVideoElement) => {
  if (document.pictureInPictureElement !== video) video.remove();
};

/** Whoever leaves the place of a film leaves its small window, too. */
export const closeSmallWindow = (place: HTMLElement) => {
  const video = document.pictureInPictureElement;
  if (!video || !place.contains(video)) return;
  document.exitPictureInPicture().catch(() => {});
  video.remove();
};
