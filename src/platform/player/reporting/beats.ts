import type { NativePlayerConfig } from '../contract/configuration';
import { PlatformError } from '../contract/platform-error';
import { RefusedCall } from '../service/requests';
import { playerSession } from '../service/session';

const USUAL_BEAT_MS = 60_000;
/** Leaves the network to the first picture, and waits for it: before that nobody is anywhere in the film. */
const FIRST_BEAT_MS = 1000;
const UNKNOWN_TOKEN = 401;

interface Film {
  /** Nothing before the first picture. */
  positionMs(): number | undefined;
  /** A programme or event began or ended. */
  hear(name: string, pgmId?: string): void;
  /** The account may not watch here any longer. */
  end(error: PlatformError): void;
}
interface ProgramNews {
  name: string;
  pgmId?: string;
}

/** Calls again and again, after the pause that each call answers. The result ends it. */
const repeat = (call: () => Promise<number>, first: number) => {
  let over = false;
  let timer: ReturnType<typeof setTimeout>;
  const turn = async () => {
    const pause = await call();
    if (!over) timer = setTimeout(turn, pause);
  };
  timer = setTimeout(turn, first);
  return () => {
    over = true;
    clearTimeout(timer);
  };
};

/**
 * Tells the services that somebody is watching, during pauses too. The stream counts since it was authorised, so the
 * result gives it back also when nothing was seen yet.
 */
export const sendBeats = ({ heartbeatConfig, enableHeartbeatService, streamId }: NativePlayerConfig, film: Film) => {
  if (!heartbeatConfig || !enableHeartbeatService) return () => {};
  const { platformClient, contentId, heartbeatServiceEndpoint, streamConcurrencyServiceEndpoint } = heartbeatConfig;
  const beatMs = heartbeatConfig.heartbeatSyncIntervalMs ?? USUAL_BEAT_MS;
  let { heartbeatToken } = heartbeatConfig;
  let over = false;

  const beat = async () => {
    const positionMs = film.positionMs();
    if (positionMs === undefined) return FIRST_BEAT_MS;
    try {
      const reply = await playerSession.post(heartbeatServiceEndpoint ?? '', {
        heartbeatToken,
        contentId,
        platformClient,
        positionMs,
      });
      if (over) return beatMs;
      heartbeatToken = String(reply.heartbeatToken ?? heartbeatToken);
      for (const { name, pgmId } of (reply.events ?? []) as ProgramNews[]) film.hear(name, pgmId);
      return Number(reply.nextBeatMs) || beatMs;
    } catch {
      return beatMs; // the token is still good for the next one
    }
  };

  const claim = (action: 'keep' | 'release') =>
    playerSession.post(streamConcurrencyServiceEndpoint ?? '', { streamId, platformClient, action });
  const keep = async () => {
    await claim('keep').catch((failure) => {
      const refusal = failure instanceof RefusedCall ? failure.userInfo : undefined;
      if (!over && refusal?.internalError && refusal.httpStatusCode !== UNKNOWN_TOKEN)
        film.end(new PlatformError(refusal));
    });
    return beatMs;
  };
  const release = () => void claim('release').catch(() => {});

  const ends = [repeat(beat, FIRST_BEAT_MS)];
  if (streamConcurrencyServiceEndpoint && streamId) {
    addEventListener('pagehide', release);
    ends.push(repeat(keep, beatMs), release, () => removeEventListener('pagehide', release));
  }
  return () => {
    over = true;
    for (const end of ends.splice(0)) end();
  };
};
