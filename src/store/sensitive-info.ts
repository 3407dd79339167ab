import { secureStorage } from '../platform/secure-storage';
import type { SensitiveInfoStorage } from '../types';

/** The item under which a service lists the keys that it holds. */
const KEY_LIST = 'keys';

const parseKeys = (text: string | null): string[] => {
  try {
    const keys: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(keys) ? keys.filter((key) => typeof key === 'string') : [];
  } catch {
    return [];
  }
};

const lastChanges = new Map<string, Promise<unknown>>();

/** Changes of one service run one after another: two at once would lose a key of the list that both rewrite. */
const inTurn = <Result>(service: string, change: () => Promise<Result>): Promise<Result> => {
  const run = (lastChanges.get(service) ?? Promise.resolve()).then(change, change);
  lastChanges.set(service, run);
  return run;
};

/** The encrypted key-value storage of a service; items lie under "service_key". */
export const sensitiveInfo = (service = ''): SensitiveInfoStorage => {
  const items = secureStorage(service);
  const changeKeys = async (change: (keys: string[]) => string[]) =>
    items.setItem(KEY_LIST, JSON.stringify(change(parseKeys(await items.getItem(KEY_LIST)))));
  return {
    getItem: (key) => items.getItem(key),
    setItem: (key, value) =>
      inTurn(service, async () => {
        await items.setItem(key, value);
        await changeKeys((keys) => (keys.includes(key) ? keys : [...keys, key]));
      }),
    removeItem: (key) =>
      inTurn(service, async () => {
        await items.removeItem(key);
        await changeKeys((keys) => keys.filter((known) => known !== key));
      }),
  };
};
