import EventEmitter from 'eventemitter3';
import type { ResourceRecord } from '../../api';

export const RNComponentsGlobalEventsType = Object.freeze({
  GET_RESOURCE_ENTITLEMENT_STATUS: 'get_resource_entitlement_status',
} as const);

export interface ResourceEntitlementStatus {
  /** The record needs a paid entitlement. */
  isPremium: boolean;
  /** The signed-in user may play the record. */
  isEntitled: boolean;
}

interface Questions {
  get_resource_entitlement_status: (
    resource: ResourceRecord,
    answer: (status: ResourceEntitlementStatus) => void,
  ) => void;
}
type Question = keyof Questions;

/** The library's channel to the application: components ask, and whoever registered answers before `emit` returns. */
class ComponentEvents {
  private readonly emitter = new EventEmitter();
  private readonly registrations = new EventEmitter();
  private readonly registrationCounts = new Map<Question, number>();

  emit<Q extends Question>(question: Q, ...details: Parameters<Questions[Q]>): void {
    this.emitter.emit(question, ...details);
  }

  /** Returns what unbinds the handler. */
  on<Q extends Question>(question: Q, handler: Questions[Q]): () => void {
    // A function of its own, so that unbinding leaves another registration of the same handler alone.
    const listener = (...details: Parameters<Questions[Q]>) =>
      (handler as (...all: typeof details) => void)(...details);
    this.emitter.on(question, listener);
    this.registrationCounts.set(question, this.getRegistrationCount(question) + 1);
    this.registrations.emit(question);
    return () => {
      this.emitter.off(question, listener);
    };
  }

  /** Grows with every handler registered: an answer may be out of date once it has changed. */
  getRegistrationCount(question: Question): number {
    return this.registrationCounts.get(question) ?? 0;
  }

  onRegistration(question: Question, listener: () => void): () => void {
    this.registrations.on(question, listener);
    return () => {
      this.registrations.off(question, listener);
    };
  }
}

export const RNComponentsEvents = new ComponentEvents();
