import { BackHandler, TVEventControl } from 'react-native';

// Back leaves the application on an Apple television, unless the application has asked for the key. On its first page it
// has to leave, so the key is asked for only while there's something to close or to go back to.
const uses = new Set<unknown>();

function setUse(use: unknown, isThere: boolean) {
  const wasAsked = uses.size > 0;
  if (isThere) uses.add(use);
  else uses.delete(use);
  const isAsked = uses.size > 0;
  if (isAsked === wasAsked) return;
  if (isAsked) TVEventControl.enableTVMenuKey();
  else TVEventControl.disableTVMenuKey();
}

/** Listens to Back while it has something to close. Who listens last is asked first, and answers whether that was it. */
export function listenToBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  setUse(handler, true);
  return () => {
    subscription.remove();
    setUse(handler, false);
  };
}

/** Says whether there's a page to go back to. */
export const notePageBefore = (isThere: boolean) => setUse('page', isThere);
