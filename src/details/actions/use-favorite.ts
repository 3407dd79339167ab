import { useCallback, useMemo } from 'react';
import { createStore, useStore } from 'zustand';
import { type ResourceRecord, useLoad } from '../../api';
import { useLatest } from '../../components';
import { FavoriteState } from './favorite-state';

const NEVER = createStore<boolean>(() => false);

/** Whether a title is on the viewer's list, and the press that puts it there or takes it off. */
export function useFavorite(
  id: string | undefined,
  enabled = true,
  resource?: ResourceRecord,
  profileId?: string,
  onChange?: (isFavorite: boolean) => void,
) {
  const favorite = useMemo(() => (id ? new FavoriteState(id) : undefined), [id]);
  const favStatus = useStore(favorite?.wish ?? NEVER);
  const { isLoading, error } = useLoad(async () => favorite?.lookUp(), enabled && id ? id : undefined);

  const context = useLatest({ resource, profileId, onChange });
  const onPress = useCallback(async () => {
    if (enabled) await favorite?.toggle(context.current);
  }, [enabled, favorite, context]);
  return { onPress, favStatus, isFavoriteLoading: isLoading && !error };
}
