import { EventEmitter } from 'eventemitter3';

export const AnalyticsGlobalEventsType = Object.freeze({
  LOGIN_COMPLETED: 'login_completed',
  REGISTRATION_COMPLETED: 'registration_completed',
} as const);
export type AnalyticsGlobalEventsType = (typeof AnalyticsGlobalEventsType)[keyof typeof AnalyticsGlobalEventsType];

const emitter = new EventEmitter<AnalyticsGlobalEventsType>();

/** Tells what analytics has noticed to whoever reports more about it. */
export const analyticsEvents = {
  /** The answer removes the handler. */
  on(type: AnalyticsGlobalEventsType, handler: () => void): () => void {
    const listener = () => handler();
    emitter.on(type, listener);
    return () => {
      emitter.off(type, listener);
    };
  },
  emit(type: AnalyticsGlobalEventsType): void {
    emitter.emit(type);
  },
};
