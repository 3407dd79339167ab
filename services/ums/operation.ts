import type { Services } from '../context';
import type { Session } from '../state';
import type { Account } from './accounts';

/** A refusal by the service: it's answered with status 200, as data. */
export class Refused extends Error {
  constructor(
    readonly code: string,
    message: string,
    /** What stands beside the failure in the reply. */
    readonly beside: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

export const sessionExpired = (code = 'eV2124') => new Refused(code, 'Your session has expired. Please sign in again.');

export type Message = Record<string, unknown>;

/** Who asks: the account and device of the access token. */
export interface SignedIn {
  account: Account;
  session: Session;
}

/** Operations that anybody may ask for, and those that need an access token. The former may still ask whose it is. */
export type OpenOperation = (message: Message, services: Services, whoAsks: () => SignedIn) => Message;
export type SignedInOperation = (message: Message, services: Services, by: SignedIn) => Message;

export const text = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
