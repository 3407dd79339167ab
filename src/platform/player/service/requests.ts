import { PlatformErrorCategory, PlatformErrorCodes } from '../contract/error-codes';
import type { NativeRejection, PlatformErrorRecord } from '../contract/platform-error';

const TIME_LIMIT_MS = 15_000;

/** How the player's modules refuse a call. */
export class RefusedCall extends Error implements NativeRejection {
  constructor(readonly userInfo: PlatformErrorRecord) {
    super(userInfo.errorDescription);
  }
}

const UNANSWERED =
  PlatformErrorCategory.ERROR_CATEGORY_MASK_NETWORK | PlatformErrorCodes.PLATFORM_SERVICE_CALL_INTERRUPTED;
const MALFORMED =
  PlatformErrorCategory.ERROR_CATEGORY_MASK_SERVER | PlatformErrorCodes.PLATFORM_SERVICE_MALFORMED_RESPONSE;
const REFUSED = PlatformErrorCategory.ERROR_CATEGORY_MASK_SERVER | PlatformErrorCodes.PLATFORM_SERVICE_ERROR;

interface Refusal {
  code?: unknown;
  message?: unknown;
}
const parsed = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
/** A cause without a description would get lost, and with it the text that the viewer reads. */
const causeOf = ({ code, message }: Refusal): PlatformErrorRecord | undefined =>
  Number(code) ? { errorCode: Number(code), errorDescription: String(message || 'Refused') } : undefined;

export type Reply = Record<string, unknown>;

/** Sends a request of the player's and gives the record that came back, an empty one where the service had nothing to say. */
export async function send(url: string, request: RequestInit): Promise<Reply> {
  let response: Response;
  let text: string;
  try {
    response = await fetch(url, { signal: AbortSignal.timeout(TIME_LIMIT_MS), ...request });
    text = await response.text();
  } catch (failure) {
    throw new RefusedCall({
      errorCode: UNANSWERED,
      errorDescription: 'No answer',
      contextDescription: String(failure),
    });
  }
  const httpStatusCode = response.status;
  const reply = text ? parsed(text) : {};
  if (!response.ok) {
    throw new RefusedCall({
      errorCode: REFUSED,
      errorDescription: 'The service refused',
      httpStatusCode,
      internalError: causeOf((reply ?? {}) as Refusal),
    });
  }
  if (!reply || typeof reply !== 'object') {
    throw new RefusedCall({ errorCode: MALFORMED, errorDescription: 'The answer is unreadable', httpStatusCode });
  }
  return reply as Reply;
}
