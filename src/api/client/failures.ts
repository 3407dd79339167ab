import type { ApiFailure } from './types';

/** The form in which a request reports a failure of its own steps. */
export const asFailure = (error: unknown): { error: ApiFailure } => ({
  error: { status: 'CUSTOM_ERROR', error: error instanceof Error ? error.message : String(error) },
});

/** Whether a request failed without an answer of the service: there's no connection, or it was lost on the way. */
export const gotNoReply = (error: object | undefined): boolean =>
  error !== undefined && 'status' in error && (error.status === 'FETCH_ERROR' || error.status === 'TIMEOUT_ERROR');
