type Action = MediaSessionAction | 'enterpictureinpicture';

/** What the system's own controls and windows may ask of the page; without an answer they don't offer it. */
export const answerMediaKey = (action: Action, answer: ((details: MediaSessionActionDetails) => void) | null) => {
  try {
    navigator.mediaSession?.setActionHandler(action as MediaSessionAction, answer);
  } catch {
    // This browser doesn't know the key.
  }
};
