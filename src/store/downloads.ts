import { useEffect } from 'react';
import * as z from 'zod/mini';
import type { DynamicTagColorsState, ProfileAvatarConfig, ProfileAvatarsState, TagColorMap } from '../types';
import { useAppDispatch, useAppSelector } from './hooks';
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

const download = async <Value>(address: string, schema: z.ZodMiniType<Value>): Promise<Value> => {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The download answered ${response.status}`);
  return schema.parse(await response.json());
};
const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const useConfiguredAddress = (key: string) =>
  useAppSelector((state) => {
    const address = state.appConfig.configs?.[key];
    return typeof address === 'string' && address ? address : undefined;
  });

/** Fetches the badge colours of content tags, once. */
export const useAppTagColors = (): DynamicTagColorsState => {
  const dispatch = useAppDispatch();
  const address = useConfiguredAddress('contentTagColorsConfigUrl');
  useEffect(() => {
    const { dynamicTagColors, loading } = store.getState().dynamicTagColors;
    if (dynamicTagColors || loading) return;
    if (!address) {
      dispatch(updateDynamicTagColors({ error: 'No address for the tag colours is configured' }));
      return;
    }
    dispatch(updateDynamicTagColors({ loading: true, error: undefined }));
    download(address, tagColors).then(
      (colors) => dispatch(updateDynamicTagColors({ dynamicTagColors: colors, loading: false })),
      (error) => dispatch(updateDynamicTagColors({ loading: false, error: messageOf(error) })),
    );
  }, [address, dispatch]);
  return useAppSelector((state) => state.dynamicTagColors);
};

/** Fetches the pictures that profiles can choose from, once. Without them the built-in ones serve. */
export const useFetchProfileAvatars = (): ProfileAvatarsState => {
  const dispatch = useAppDispatch();
  const address = useConfiguredAddress('profileAvatarConfigUrl');
  useEffect(() => {
    const { config, loading } = store.getState().profileAvatars;
    if ((config && config !== BUILT_IN_AVATARS) || loading) return;
    if (!address) {
      dispatch(updateProfileAvatars({ config: BUILT_IN_AVATARS }));
      return;
    }
    dispatch(updateProfileAvatars({ loading: true, error: undefined }));
    download(address, avatars).then(
      (config) => dispatch(updateProfileAvatars({ config, loading: false })),
      (error) => dispatch(updateProfileAvatars({ config: BUILT_IN_AVATARS, loading: false, error: messageOf(error) })),
    );
  }, [address, dispatch]);
  return useAppSelector((state) => state.profileAvatars);
};
