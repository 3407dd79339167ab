import { BadRequest } from '../http/readRequest';

const refusals = {
  place: { status: 403, code: 40050140, message: 'Not available in this place' },
  pass: { status: 403, code: 40050150, message: 'A pass is needed' },
  notYet: { status: 403, code: 40050126, message: 'Not available yet' },
  gone: { status: 410, code: 40050113, message: 'No longer available' },
  unknown: { status: 404, code: 40050113, message: 'No such title' },
  streams: { status: 403, code: 40060105, message: 'Too many streams at the same time' },
  token: { status: 401, code: 401, message: 'No valid token' },
  license: { status: 403, code: 403, message: 'The licence token has expired' },
};

export type Refusal = keyof typeof refusals;

/** Ends a player's request. Clients tell the viewer why by the code. */
export const refuse = (reason: Refusal, message = refusals[reason].message) => {
  const { status, code } = refusals[reason];
  return new BadRequest(message, status, { code, message });
};
