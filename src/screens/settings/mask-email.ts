import { getText } from '../../localization';

const MIN_LOCAL_PART_LENGTH = 3;
const SHOWN_AT_START = 2;
const SHOWN_AT_END = 1;

/** Enough of an address to recognise it by: "an****a@example.com". */
export function maskEmail(email?: string): string {
  if (!email) return getText('deleteAccount.wexa.emailAddressNotAvailable');
  const [local = '', domain] = email.split('@');
  if (local.length < MIN_LOCAL_PART_LENGTH || !domain) return email;
  const hidden = '*'.repeat(local.length - SHOWN_AT_START - SHOWN_AT_END);
  return `${local.slice(0, SHOWN_AT_START)}${hidden}${local.slice(-SHOWN_AT_END)}@${domain}`;
}
