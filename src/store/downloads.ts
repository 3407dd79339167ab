import { useEffect } from 'react';
import * as z from 'zod/mini';
import type { DynamicTagColorsState, ProfileAvatarConfig, ProfileAvatarsState, TagColorMap } from '../types';
import { useAppSelector } from './hooks';
import { useLoad } from './loading/use-load';
import { updateDynamicTagColors } from './slices/dynamic-tag-colors';
import { updateProfileAvatars } from './slices/profile-avatars';
import { store } from './store';

const color = z.optional(z.string());
const tagColors: z.ZodMiniType<TagColorMap> = z.record(
  z.string(),
  z.object({ backgroundColor: color, textColor: color }),
);
const avatars: z.ZodMiniType<ProfileAvatarConfig> = z.object({
  icons: z.array(z.object({ id: z.string(), src: z.string() })),
});

/** Pictures that the application brings along: none so far. */
const BUILT_IN_AVATARS: ProfileAvatarConfig = { icons: [] };

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
const download = async <Value>(address: string, schema: z.ZodMiniType<Value>): Promise<Value> => {
  const response = await fetch(address);
  const { ok, status } = response;
  if (!ok) throw Object.assign(new Error(`The download answered ${status}`), { status });
  return schema.parse(await response.json());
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
    recordTagColors({ loading: false, dynamicTagColors: await download(address, tagColors) });
  } catch (error) {
    recordTagColors({ loading: false, error: messageOf(error) });
    throw error;
  }
  return true;
}

async function fetchAvatars(address: string): Promise<true> {
  recordAvatars({ loading: true, error: undefined });
  try {
    recordAvatars({ loading: false, config: await download(address, avatars) });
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
