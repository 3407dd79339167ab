const FADE_MS = 220;

/** Takes the launch screen away: the element "splash" that the page may carry. */
export const hideBootSplash = async ({ fade = false } = {}): Promise<void> => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  if (fade) await splash.animate([{ opacity: 1 }, { opacity: 0 }], FADE_MS).finished;
  splash.remove();
};
