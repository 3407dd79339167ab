import { pageMemory } from '../platform/open-pages';
import type { KeyValueStorage } from '../platform/storage';
import type { RootState } from '../types';
import { type PersistedPart, persistedSlices, rootPart, sessionToken, sessionViewer } from './persisted-parts';
import { type AnyReducer, addReducers, restoreState, store } from './store';

const VERSION = 1;
/**
 * A storage that doesn't answer must not keep the application from starting. It's given its time in steps: after one in
 * which the page slept or was busy, the answer may only just have got through.
 */
const READING_STEPS = 5;
const READING_STEP_MS = 1000;

export interface Persistence {
  /** True once the stored parts are back in the store, or known to be lost. */
  isRestored: () => boolean;
  /** Tells when `isRestored` changes. The answer ends that. */
  subscribe: (listener: () => void) => () => void;
  /** Ends the writing. */
  stop: () => void;
}

const rootParts: PersistedPart[] = [];

/**
 * Prepares reducers that join the store under their state keys. With a storage, the whole slices named in
 * `persistedKeys` survive restarts there; slices that are persisted on their own stay so.
 */
export const StoreInitializer = (
  reducers: Record<string, AnyReducer>,
  storage?: KeyValueStorage | null,
  persistedKeys: readonly string[] = [],
) => ({
  init: (): void => {
    addReducers(reducers);
    if (storage && persistedKeys.length > 0) rootParts.push(rootPart(storage, persistedKeys));
  },
});

const inTime = <Value>(reading: Promise<Value>): Promise<Value | null> => {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<null>((resolve) => {
    const wait = (steps: number) => {
      if (steps === 0) resolve(null);
      else timer = setTimeout(wait, READING_STEP_MS, steps - 1);
    };
    wait(READING_STEPS);
  });
  return Promise.race([reading, late]).finally(() => clearTimeout(timer));
};

const parse = (part: PersistedPart, text: string) => {
  try {
    const { version, state } = JSON.parse(text);
    return version === VERSION ? part.read(state) : undefined;
  } catch {
    return undefined;
  }
};

/**
 * The open pages of a browser share its storage, and each may be signed in to an account of its own. The first session
 * has the place where new pages look. A page with another one remembers where that lies.
 */
const SESSION_PLACE = 'session-place';
const ownPlace = () => pageMemory.read(SESSION_PLACE) ?? '';
const itemOf = (part: PersistedPart, place = ownPlace()) => (part.isOfSession ? part.name + place : part.name);

/** What can't be understood is removed: one wrong field makes all others of its part doubtful. */
const readPart = async (part: PersistedPart, place?: string): Promise<Record<string, object>> => {
  try {
    const item = itemOf(part, place);
    const text = await inTime(part.storage.getItem(item));
    if (text === null) return {};
    const fields = parse(part, text);
    if (!fields) await inTime(part.storage.removeItem(item));
    return fields ?? {};
  } catch {
    return {}; // the storage is out of order: start like a new installation
  }
};

const sliceOf = (state: RootState, key: string) => state[key as keyof RootState];

const slicesOf = (part: PersistedPart, state: RootState) => part.keys.map((key) => sliceOf(state, key));

const areSame = (a: unknown[], b: unknown[]) => a.every((slice, index) => slice === b[index]);

/** The refresh tokens that this page has had. */
const ownTokens = new Set<string>();

/** The refresh token in a place, if another page has stored it. */
const findOthersToken = async (place: string): Promise<string | undefined> => {
  const { refresh } = (await readPart(sessionToken(), place)) as Partial<RootState>;
  return refresh?.refreshToken && !ownTokens.has(refresh.refreshToken) ? refresh.refreshToken : undefined;
};

/** Tells whether the session that's stored in a place is another page's. */
const isOthersPlace = async (place: string) => (await findOthersToken(place)) !== undefined;

/** Another page's session mustn't end because this page has none any more. */
const isOthersSession = async () => !store.getState().refresh.refreshToken && isOthersPlace(ownPlace());

/** The profiles of the account that is being signed in, as soon as they are known. */
const nextProfiles = () =>
  inTime(
    new Promise<RootState['user']['profiles']>((resolve) => {
      const look = () => {
        const { profiles } = store.getState().user;
        if (profiles.length === 0) return;
        stopLooking();
        resolve(profiles);
      };
      const stopLooking = store.subscribe(look);
      look();
    }),
  );

/** A viewer who signs in on two pages goes on in one place: the service may have ended the first of the sessions. */
const isOthersAccount = async (place: string): Promise<boolean> => {
  if (!(await isOthersPlace(place))) return false;
  const { user } = (await readPart(sessionViewer(), place)) as Partial<RootState>;
  const profiles = await nextProfiles();
  return !profiles?.some(({ contactID }) => contactID === user?.selectedProfileId);
};

/** Finds a place for the session that begins here. */
const choosePlace = async (): Promise<void> => {
  let place = '';
  for (let number = 2; await isOthersAccount(place); number++) place = `-${number}`;
  pageMemory.keep(SESSION_PLACE, place);
};
let choosing: Promise<void> | undefined;

/** The refresh token that another page has stored since for the session that this one is in. */
export const findRenewedToken = async (): Promise<string | undefined> => {
  await choosing;
  return findOthersToken(ownPlace());
};

/** What is being written at this moment. */
const writes = new Set<Promise<void>>();

/** Settles as soon as another page can find what this one holds now. */
export const whenStored = async (): Promise<void> => {
  await inTime(Promise.all(writes));
};

/** Stores the part whenever it differs from what was last seen: one write at a time, and only the newest state waits. */
const createWriter = (part: PersistedPart, lastSeen: RootState) => {
  const textOf = (state: RootState) => JSON.stringify({ version: VERSION, state: part.pick(state) });
  // No more than it compares: a whole state would keep the storefront of that time in memory.
  let seen = slicesOf(part, lastSeen);
  let stored = textOf(lastSeen);
  let wanted = stored;
  let writing = false;

  const write = async () => {
    if (writing) return;
    writing = true;
    while (wanted !== stored) {
      const text = wanted;
      // what a refused write leaves behind is outdated: a token that was signed out must not come back
      const discard = () => part.storage.removeItem(itemOf(part));
      if (part.isOfSession) await choosing;
      if (!part.isOfSession || !(await isOthersSession())) {
        await part.storage
          .setItem(itemOf(part), text)
          .catch(discard)
          .catch(() => {});
      }
      stored = text;
    }
    writing = false;
  };
  return () => {
    const state = store.getState();
    const slices = slicesOf(part, state);
    if (areSame(slices, seen)) return;
    seen = slices;
    wanted = textOf(state);
    const end = write().finally(() => writes.delete(end));
    writes.add(end);
  };
};

/** Brings back what earlier starts have stored, and from then on stores every change. */
export const startPersistence = (): Persistence => {
  const listeners = new Set<() => void>();
  const parts = [...persistedSlices(), ...rootParts];
  const atStart = store.getState();
  let restored = false;
  let stopWriting = () => {};
  let stopped = false;

  const restore = async () => {
    const fields = Object.assign({}, ...(await Promise.all(parts.map((part) => readPart(part)))));
    if (stopped) return;
    const now = store.getState();
    // what has been set since the start is newer than what was stored
    const unchanged = Object.entries(fields).filter(([key]) => sliceOf(now, key) === sliceOf(atStart, key));
    store.dispatch(restoreState(Object.fromEntries(unchanged) as Record<string, object>));
    const writers = parts.map((part) => {
      const isUnchanged = areSame(slicesOf(part, now), slicesOf(part, atStart));
      return createWriter(part, isUnchanged ? store.getState() : atStart);
    });
    let wasSignedIn = true; // whoever comes back stays where they are
    const write = () => {
      const { refreshToken } = store.getState().refresh;
      if (refreshToken) ownTokens.add(refreshToken);
      if (refreshToken && !wasSignedIn) choosing = choosePlace();
      wasSignedIn = refreshToken !== undefined;
      for (const writePart of writers) writePart();
    };
    write();
    stopWriting = store.subscribe(write);
    restored = true;
    for (const listener of listeners) listener();
  };
  void restore();

  return {
    isRestored: () => restored,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    stop: () => {
      stopped = true;
      stopWriting();
    },
  };
};
