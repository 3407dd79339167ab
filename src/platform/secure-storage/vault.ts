interface SealedItem {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}
/** Where the browser keeps the key and what it sealed. */
export interface Vault {
  /** The one key of this browser. It's made at the first call, and its bytes can never be read. */
  key(): Promise<CryptoKey>;
  get(name: string): Promise<SealedItem | undefined>;
  put(name: string, item: SealedItem): Promise<void>;
  delete(name: string): Promise<void>;
}

/** Something else in the key's place would keep everything from being stored, for good. */
const isKey = (value: unknown): value is CryptoKey => value instanceof CryptoKey;
const makeKey = () => crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);

const DATABASE = 'secure-storage';
const KEYS = 'keys';
const ITEMS = 'items';
const KEY_NAME = 'main';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const finished = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
    transaction.onerror = () => reject(transaction.error);
  });

const openDatabase = () => {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ITEMS);
  };
  return settled(request);
};

export const browserVault = (): Vault => {
  let opening: Promise<IDBDatabase> | undefined;
  const database = () => {
    opening ??= openDatabase().then(
      (db) => {
        // another tab deletes or upgrades it, or the browser drops the connection: open again at the next call
        db.onversionchange = () => {
          db.close();
          opening = undefined;
        };
        db.onclose = () => {
          opening = undefined;
        };
        return db;
      },
      (error) => {
        opening = undefined;
        throw error;
      },
    );
    return opening;
  };
  const write = async (store: string, change: (items: IDBObjectStore) => void) => {
    const transaction = (await database()).transaction(store, 'readwrite');
    change(transaction.objectStore(store));
    await finished(transaction);
  };
  const read = async <T>(store: string, name: string): Promise<T | undefined> =>
    settled((await database()).transaction(store).objectStore(store).get(name));

  return {
    key: async () => {
      const known = await read(KEYS, KEY_NAME);
      if (isKey(known)) return known;
      const made = await makeKey();
      // two tabs may start at once: the first key stays, and both use it
      await write(KEYS, (keys) => {
        const first = keys.get(KEY_NAME);
        first.onsuccess = () => {
          if (!isKey(first.result)) keys.put(made, KEY_NAME);
        };
      });
      return (await read<CryptoKey>(KEYS, KEY_NAME)) ?? made;
    },
    get: (name) => read(ITEMS, name),
    put: (name, item) => write(ITEMS, (items) => items.put(item, name)),
    delete: (name) => write(ITEMS, (items) => items.delete(name)),
  };
};

/** For a host without a database: what is sealed lasts as long as the page. */
export const memoryVault = (): Vault => {
  const items = new Map<string, SealedItem>();
  let made: Promise<CryptoKey> | undefined;
  return {
    key: () => {
      made ??= makeKey();
      return made;
    },
    get: async (name) => items.get(name),
    put: async (name, item) => {
      items.set(name, item);
    },
    delete: async (name) => {
      items.delete(name);
    },
  };
};
