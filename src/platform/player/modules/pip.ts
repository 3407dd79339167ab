import { moduleEvents, type NativeEvents } from '../../native';
import { answerMediaKey } from '../engine/media-keys';
import { latestPlayer } from '../players';

const tell = (event: NativeEvents['KsZorPip']['lifecycleEvent']) =>
  moduleEvents('KsZorPip').emit('lifecycleEvent', event);

/** The browser's small window for films. */
export const pictureInPicture = () => {
  document.addEventListener('enterpictureinpicture', () => tell('pip_requested'));
  // Closing the window stops the film; the way back to the page leaves it running. Between two films nothing runs, and
  // some browsers close it then by themselves: the next one mustn't stand still for that.
  document.addEventListener('leavepictureinpicture', ({ target }) => {
    const { paused, readyState } = target as HTMLVideoElement;
    tell(paused && readyState > HTMLMediaElement.HAVE_NOTHING ? 'pip_close' : 'pip_maximize');
  });
  document.addEventListener('visibilitychange', () => {
    if (!document.hidden) tell('onResume');
  });

  const enter = () => {
    latestPlayer()
      ?.picture.video.requestPictureInPicture()
      .catch(() => {});
  };
  return {
    // Browsers without such a window don't know this element either.
    isPIPEnabled: () => !!document.pictureInPictureElement,
    enableAutoPipSwitch: () => answerMediaKey('enterpictureinpicture', enter),
    disableAutoPipSwitch: () => answerMediaKey('enterpictureinpicture', null),
    updatePipPlaybackState: (isPlaying: boolean) => {
      if (navigator.mediaSession) navigator.mediaSession.playbackState = isPlaying ? 'playing' : 'paused';
    },
    updatePipSeekActionsEnabled: (isEnabled: boolean) => {
      answerMediaKey('seekbackward', isEnabled ? () => tell('pip_rewind') : null);
      answerMediaKey('seekforward', isEnabled ? () => tell('pip_fast_forward') : null);
    },
  };
};
