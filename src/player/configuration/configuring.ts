import { playerContext } from '../context';
import { updatePlayerState } from '../store/player-store';
import type { UserAuthDelegate } from '../types';

const loadConfiguring = () => import('./configure-player');
const ignoreFailure = () => undefined;
let delegate: UserAuthDelegate | undefined;
let configuring: Promise<unknown> = Promise.resolve();

/**
 * From now on the delegate answers for the viewer whenever something is to be played. One configuration waits for the
 * other, so that a failing one can't overrule one that has succeeded.
 */
export function configurePlayer(next: UserAuthDelegate) {
  delegate = next;
  if (!playerContext.services) updatePlayerState('CONFIGURING');
  const completion = configuring.then(async () => {
    try {
      return await (await loadConfiguring()).configurePlayer(next);
    } catch (error) {
      if (!playerContext.services) updatePlayerState('ERROR');
      throw error;
    }
  });
  configuring = completion.catch(ignoreFailure);
  return completion;
}

/** After a failure: nobody else would try before the viewer's next token. */
export function configureAgain(): void {
  if (delegate) configurePlayer(delegate).catch(ignoreFailure);
}
