import { useEffect } from 'react';
import * as z from 'zod/mini';
import type { DynamicTagColorsState, ProfileAvatarConfig, ProfileAvatarsState, TagColorMap } from '../types';
import { useAppSelector } from './hooks';
import { useLoad } from './loading/use-load';
import { updateDynamicTagColors } from './slices/dynamic-tag-colors';
import { updateProfileAvatars } from './slices/profile-avatars';
import { store } from './store';

const color = z.catch(z.optional(z.string()), undefined);
const tagColor = z.object({ backgroundColor: color, textColor: color });
const avatar = z.object({ id: z.string(), src: z.string() });

/** An odd entry costs nothing but itself. A file in which all are odd is another one. */
const readEntries = <Value>(entries: object, schema: z.ZodMiniType<Value>): [name: string, value: Value][] => {
  const all = Object.entries(entries);
  const read = all.flatMap(([name, entry]): [string, Value][] => {
    const { success, data } = schema.safeParse(entry);
    return success ? [[name, data]] : [];
  });
  if (all.length > 0 && read.length === 0) throw new TypeError('The file has another form');
  return read;
};
const readTagColors = (file: unknown): TagColorMap =>
  Object.fromEntries(readEntries(z.record(z.string(), z.unknown()).parse(file), tagColor));
const readAvatars = (file: unknown): ProfileAvatarConfig => {
  const { icons } = z.object({ icons: z.array(z.unknown()) }).parse(file);
  return { icons: readEntries(icons, avatar).map(([, icon]) => icon) };
};

/** Pictures that the application brings along: none so far. */
const BUILT_IN_AVATARS: ProfileAvatarConfig = { icons: [] };

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
const download = async <Value>(address: string, read: (file: unknown) => Value): Promise<Value> => {
  const response = await fetch(address);
  const { ok, status } = response;
  if (!ok) throw Object.assign(new Error(`The download answered ${status}`), { status });
  return read(await response.json());
};

const useConfiguredAddress = (key: string) =>
  useAppSelector((state) => {
    const address = state.appConfig.configs?.[key];
    return typeof address === 'string' && address ? address : undefined;
  });

const recordTagColors = (change: Partial<DynamicTagColorsState>) => store.dispatch(updateDynamicTagColors(change));
const recordAvatars = (change: Partial<ProfileAvatarsState>) => store.dispatch(updateProfileAvatars(change));

async function fetchTagColors(address: string): Promise<true> {
  recordTagColors({ loading: true, error: undefined });
  try {
    recordTagColors({ loading: false, dynamicTagColors: await download(address, readTagColors) });
  } catch (error) {
    recordTagColors({ loading: false, error: messageOf(error) });
    throw error;
  }
  return true;
}

async function fetchAvatars(address: string): Promise<true> {
  recordAvatars({ loading: true, error: undefined });
  try {
    recordAvatars({ loading: false, config: await download(address, readAvatars) });
  } catch (error) {
    recordAvatars({ loading: false, config: BUILT_IN_AVATARS, error: messageOf(error) });
    throw error;
  }
  return true;
}

/** Fetches the badge colours of content tags, once. */
export const useAppTagColors = (): DynamicTagColorsState => {
  const state = useAppSelector(({ dynamicTagColors }) => dynamicTagColors);
  const address = useConfiguredAddress('contentTagColorsConfigUrl');
  const isHeld = !!state.dynamicTagColors;
  useEffect(() => {
    if (!address && !isHeld) recordTagColors({ error: 'No address for the tag colours is configured' });
  }, [address, isHeld]);
  useLoad(fetchTagColors, isHeld ? undefined : address);
  return state;
};

/** Fetches the pictures that profiles can choose from, once. Without them the built-in ones serve. */
export const useFetchProfileAvatars = (): ProfileAvatarsState => {
  const state = useAppSelector(({ profileAvatars }) => profileAvatars);
  const address = useConfiguredAddress('profileAvatarConfigUrl');
  const isHeld = !!state.config && state.config !== BUILT_IN_AVATARS;
  useEffect(() => {
    if (!address && !isHeld) recordAvatars({ config: BUILT_IN_AVATARS });
  }, [address, isHeld]);
  useLoad(fetchAvatars, isHeld ? undefined : address);
  return state;
};
