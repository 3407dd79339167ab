import type { EventAttributes } from './types';

const SECRET = '[\\w-]*(?:token|secret|password|signature|api_?key)[\\w-]*';
const SECRETS: [RegExp, string][] = [
  [new RegExp(`\\b(${SECRET})=[^&#\\s"'\\\\]+`, 'gi'), '$1='], // in an address
  [new RegExp(`(${SECRET}\\\\*"\\s*:\\s*\\\\*")[^"\\\\]+`, 'gi'), '$1'], // in a record written as text
  [/\bbearer\s+[^\s"',\\]+/gi, 'Bearer'],
  [/\beyJ[\w-]+\.[\w-]+(\.[\w-]+)?/g, ''], // a signed token, wherever it stands
];

const strip = (value: unknown): unknown => {
  if (typeof value !== 'string') return value;
  return SECRETS.reduce((text, [pattern, rest]) => text.replace(pattern, rest), value);
};

/** Errors quote requests and replies, and with them tokens. These stay on the device. */
export const withoutSecrets = (attributes: EventAttributes): EventAttributes =>
  Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, strip(value)]));
