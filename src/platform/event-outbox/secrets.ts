// Texts come from outside, and may be one word without end. Each expression therefore takes a word as a whole, whether or
// not a secret follows: none looks at the same characters twice.
const SECRET_NAME = /token|secret|password|signature|api_?key/i;
const SECRETS: [RegExp, string][] = [
  // In an address ("accessToken=…"), or in a record written as text ("accessToken":"…").
  [
    new RegExp(`((?:${SECRET_NAME.source})[\\w-]*)(?:(=)[^&#\\s"'\\\\]+|(\\\\*"\\s*:\\s*\\\\*")[^"\\\\]+)?`, 'gi'),
    '$1$2$3',
  ],
  [/\bbearer\s+[^\s"',\\]+/gi, 'Bearer'],
  [/\beyJ[\w-]+(\.[\w-]+){0,2}/g, ''], // a signed token or another coded record, wherever it stands
];

const strip = (name: string, value: unknown): unknown => {
  if (typeof value !== 'string') return value;
  return SECRET_NAME.test(name) ? '' : SECRETS.reduce((text, [pattern, rest]) => text.replace(pattern, rest), value);
};

const clean = (name: string, value: unknown): unknown => {
  if (typeof value !== 'object' || value === null) return strip(name, value);
  try {
    return JSON.parse(JSON.stringify(value), strip);
  } catch {
    return undefined; // what can't be written as text can't be sent either
  }
};

/** Errors quote requests and replies, and with them tokens. These stay on the device. */
export const withoutSecrets = (attributes: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, clean(name, value)]));

const WORDS = /[^\s"'<>/=?&,;:]+/g;
const EMAIL_ADDRESS = /^.+(@|%40)[\w-]+(\.[\w-]+)+/;

/** Failed requests and forms quote the e-mail addresses of viewers. */
export const withoutAddresses = (text = ''): string => text.replace(WORDS, (word) => word.replace(EMAIL_ADDRESS, '…'));
