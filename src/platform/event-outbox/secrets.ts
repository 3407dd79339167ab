const SECRET = '[\\w-]*(?:token|secret|password|signature|api_?key)[\\w-]*';
const SECRET_NAME = new RegExp(`^${SECRET}$`, 'i');
const SECRETS: [RegExp, string][] = [
  [new RegExp(`\\b(${SECRET})=[^&#\\s"'\\\\]+`, 'gi'), '$1='], // in an address
  [new RegExp(`(${SECRET}\\\\*"\\s*:\\s*\\\\*")[^"\\\\]+`, 'gi'), '$1'], // in a record written as text
  [/\bbearer\s+[^\s"',\\]+/gi, 'Bearer'],
  [/\beyJ[\w-]+\.[\w-]+(\.[\w-]+)?/g, ''], // a signed token, wherever it stands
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
