/** Announces, with the payload "READY", that every package is configured. */
export const INIT_STATE_EVENT = 'INIT_STATE';
export const READY = 'READY';
