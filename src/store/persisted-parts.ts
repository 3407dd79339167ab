import * as z from 'zod/mini';
import type { KeyValueStorage } from '../platform/storage';
import { storage } from '../platform/storage';
import {
  type PersistUtilsState,
  type RefreshState,
  type RootState,
  type SystemMessagesState,
  UserType,
} from '../types';
import { ENVIRONMENT_ITEM } from './kept-environment';
import { sensitiveInfo } from './sensitive-info';

/** A part of the state that survives restarts under one item of a storage. */
export interface PersistedPart {
  name: string;
  storage: KeyValueStorage;
  /** The state keys that it's taken from. */
  keys: readonly string[];
  /** Belongs to the session, and is removed only with that. */
  isOfSession?: boolean;
  pick(state: RootState): object;
  /**
   * What was stored, as fields by state key; nothing when any of it isn't what this version writes. What an earlier
   * version didn't store yet is left out: it has its start value.
   */
  read(stored: unknown): Record<string, object> | undefined;
}

const text = z.optional(z.string());
const flag = z.optional(z.boolean());

/** Only the fields that the shape names are kept. */
const slicePart = <Key extends keyof RootState & string>(
  key: Key,
  keeper: KeyValueStorage,
  shape: { [Field in keyof RootState[Key]]?: z.ZodMiniType<RootState[Key][Field]> },
): PersistedPart => {
  const fields = Object.keys(shape) as (keyof RootState[Key])[];
  const schema = z.partial(z.object(shape as Record<string, z.ZodMiniType>));
  return {
    name: key,
    storage: keeper,
    keys: [key],
    pick: (state) => Object.fromEntries(fields.map((field) => [field, state[key][field]])),
    read: (stored) => {
      const { data } = schema.safeParse(stored);
      return data && { [key]: data };
    },
  };
};

/** The token with which the next start takes up the session. */
export const sessionToken = (): PersistedPart => ({
  ...slicePart('refresh', sensitiveInfo('appKeychain'), { refreshToken: text } satisfies Record<
    keyof RefreshState,
    unknown
  >),
  isOfSession: true,
});

/** Who is signed in, and watches. */
export const sessionViewer = (): PersistedPart => ({
  ...slicePart('user', sensitiveInfo('userKeychain'), { selectedProfileId: text, userType: z.enum(UserType) }),
  isOfSession: true,
});

export const persistedSlices = (): PersistedPart[] => [
  sessionToken(),
  sessionViewer(),
  // The choice alone. What it stands for (addresses, keys, languages) comes with each build.
  slicePart(ENVIRONMENT_ITEM.name, sensitiveInfo(ENVIRONMENT_ITEM.service), { name: text, customerKey: text }),
  slicePart('persistUtils', storage, {
    isFirstLaunch: z.boolean(),
    allowedCellularDataUsageForPlayback: z.boolean(),
  } satisfies Record<keyof PersistUtilsState, unknown>),
  slicePart('systemMessages', storage, {
    showSystemMessage: z.boolean(),
    title: text,
    description: text,
    ctaList: z.optional(z.array(z.object({ text: z.string(), type: z.string() }))),
    isDismissible: flag,
    lastDisplayedMessageId: text,
    viewedTimes: z.number(),
    lastSeenDate: text,
  } satisfies Record<keyof SystemMessagesState, unknown>),
];

/** Whole slices that are kept together under one item. */
export const rootPart = (keeper: KeyValueStorage, keys: readonly string[]): PersistedPart => {
  const schema = z.record(z.string(), z.record(z.string(), z.unknown()));
  return {
    name: 'root',
    storage: keeper,
    keys,
    pick: (state) => Object.fromEntries(keys.map((key) => [key, state[key as keyof RootState]])),
    read: (stored) => {
      const { data } = schema.safeParse(stored);
      return data && Object.fromEntries(Object.entries(data).filter(([key]) => keys.includes(key)));
    },
  };
};
