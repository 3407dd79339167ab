import { comesLater } from '../../platform/line';
import { loadPlayerControls, PlayerSDKInstance } from '../../player';
import type { PlayerScreen } from './PlayerScreen';

let fetched: typeof PlayerScreen | undefined;

/** The screen, unless its code has to be fetched first. */
export const fetchedPlayerScreen = () => fetched;

/** With the controls at hand a viewer gets out of a film that fails for want of a connection, too. */
export const fetchPlayerScreen = async () => {
  const [file] = await Promise.all([import('./PlayerScreen'), loadPlayerControls()]);
  fetched = file.PlayerScreen;
  return fetched;
};

/** A film is one press away from here: all that it needs comes as soon as nothing in sight is awaited. */
export const expectFilm = (): void => {
  if (fetched) return;
  comesLater(() => {
    PlayerSDKInstance.prepare();
    return fetchPlayerScreen();
  });
};
