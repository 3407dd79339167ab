import { createError, PlatformErrorCategory, PlatformErrorCodes } from '../../platform/player';
import type { PlayerInstanceEntry } from '../types';

const ANSWER_LIMIT_MS = 15_000;

/** Players are made and ended one after another: a native call that never answers would block every later film. */
export const answered = <Result>(call: Promise<Result>, limitMs = ANSWER_LIMIT_MS): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    const code =
      PlatformErrorCategory.ERROR_CATEGORY_MASK_NETWORK | PlatformErrorCodes.PLATFORM_SERVICE_CALL_INTERRUPTED;
    timer = setTimeout(() => reject(createError(code, 'No answer')), limitMs);
  });
  return Promise.race([call, limit]).finally(() => clearTimeout(timer));
};

const attempt = async (call: () => unknown) => {
  try {
    await answered(Promise.resolve(call()));
  } catch {
    // the player goes in any case
  }
};

/** Ends a player, whatever state it's in. */
export const releasePlayer = async ({
  player,
  listener,
}: Pick<PlayerInstanceEntry, 'player'> & Partial<Pick<PlayerInstanceEntry, 'listener'>>): Promise<void> => {
  await attempt(() => player.stop());
  if (listener) await attempt(() => player.removeListener(listener));
  await attempt(() => player.dispose());
};
