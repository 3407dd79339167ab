import { device } from '../../platform/device';
import { playerContext } from '../context';
import { playerStore, updatePlayerState } from '../store/player-store';
import type { UserAuthDelegate } from '../types';

const loadConfiguring = () => import('./configure-player');
const ignoreFailure = () => undefined;
let delegate: UserAuthDelegate | undefined;
let configuring: Promise<unknown> = Promise.resolve();

/** A page that never comes to rest mustn't keep the player from its services. */
const REST_LIMIT_MS = 5000;
let isExpected = false;
let endRest = () => {};
const rest = () =>
  new Promise<void>((resolve) => {
    endRest = resolve;
    setTimeout(resolve, REST_LIMIT_MS);
  });

/** The page has nothing better to do, or somebody is about to watch: nothing waits any longer. */
export function configureNow(): void {
  isExpected = true;
  endRest();
}

/**
 * From now on the delegate answers for the viewer whenever something is to be played. One configuration waits for the
 * other, so that a failing one can't overrule one that has succeeded. At the start of a visit it may wait until the page
 * has come to rest.
 */
export function configurePlayer(next: UserAuthDelegate, waitsForRest = false) {
  delegate = next;
  if (!playerContext.services) updatePlayerState('CONFIGURING');
  endRest();
  const isEarly = waitsForRest && !isExpected && !playerContext.services && !device.isTV;
  const beginning = isEarly ? rest() : undefined;
  const completion = configuring.then(async () => {
    await beginning;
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

/** After a failure, if there was one: nobody else would try before the viewer's next token. */
export function configureAgain(): void {
  if (delegate && playerStore.getState().playerState === 'ERROR') configurePlayer(delegate).catch(ignoreFailure);
}
