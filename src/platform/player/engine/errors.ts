import { PlatformErrorCategory, PlayerErrorCodes } from '../contract/error-codes';
import { PlatformError, type PlatformErrorRecord } from '../contract/platform-error';
import { RefusedCall } from '../service/requests';

/** What the engine says about a failure; the numbers are its own. */
export interface EngineError {
  category: number;
  code: number;
  severity?: number;
  data?: readonly unknown[];
}

const RECOVERABLE = 1;
const NETWORK = 1;
const MEDIA = 3;
const DRM = 6;
const BAD_HTTP_STATUS = 1001;
/** The load was given up because another one began, or the player was released. */
const INTERRUPTED = [7000, 7003];

const COMPONENTS: Record<number, number> = {
  [MEDIA]: PlayerErrorCodes.MEDIA_PLAYBACK_FAILURE,
  [DRM]: PlayerErrorCodes.DRM_LICENSE_FAILURE,
};

/** Only the browser's player has this one. The texts know it. */
const BROWSER_TOO_OLD = 0x218;
/** Without such a source a browser can't be given the pieces of a film, at no other try either. */
const takesPieces = () => 'MediaSource' in window || 'ManagedMediaSource' in window;

const componentOf = ({ category }: EngineError) =>
  category === MEDIA && !takesPieces()
    ? BROWSER_TOO_OLD
    : (COMPONENTS[category] ?? PlayerErrorCodes.MEDIA_SOURCE_FAILURE);

const isEngineError = (failure: unknown): failure is EngineError =>
  typeof (failure as EngineError | null)?.code === 'number' && typeof (failure as EngineError).category === 'number';

export const isNetworkFailure = (failure: unknown) => isEngineError(failure) && failure.category === NETWORK;
/** The service answers, but doesn't have it. */
export const isMissing = (failure: unknown) =>
  isEngineError(failure) && failure.code === BAD_HTTP_STATUS && Number(failure.data?.[1]) === 404;
export const wasInterrupted = (failure: unknown) => isEngineError(failure) && INTERRUPTED.includes(failure.code);
/** The film goes on in spite of it. */
export const isHarmless = (failure: unknown) => isEngineError(failure) && failure.severity === RECOVERABLE;

/** The refusal or the status at the bottom of a failure that the engine wrapped. */
const causeOf = (failure: EngineError): Partial<PlatformErrorRecord> => {
  const [first, status] = failure.data ?? [];
  if (failure.code === BAD_HTTP_STATUS) return { httpStatusCode: Number(status) };
  if (first instanceof RefusedCall) {
    const { httpStatusCode, internalError } = first.userInfo;
    return { httpStatusCode, internalError };
  }
  return isEngineError(first) ? causeOf(first) : {};
};

export const playbackError = (component: number, errorDescription: string, more?: Partial<PlatformErrorRecord>) =>
  new PlatformError({
    ...more,
    errorCode: PlatformErrorCategory.ERROR_CATEGORY_MASK_PLAYBACK | component,
    errorDescription,
  });

export const errorOf = (failure: unknown): PlatformError => {
  if (failure instanceof RefusedCall) return new PlatformError(failure.userInfo);
  if (!isEngineError(failure)) {
    return playbackError(PlayerErrorCodes.MEDIA_SOURCE_FAILURE, "The film can't be loaded", {
      contextDescription: String(failure),
    });
  }
  return playbackError(componentOf(failure), "The film can't be played", {
    contextDescription: `Engine error ${failure.code}`,
    ...causeOf(failure),
  });
};
