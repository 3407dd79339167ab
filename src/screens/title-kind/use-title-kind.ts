import { useEffect } from 'react';
import { APISDKInstance } from '../../api';
import type { ScreenProps } from '../../application';
import { store, useLoad } from '../../store';

const fetchKind = async (id: string) => {
  const { getContentIdsLookup } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getContentIdsLookup.initiate({ assetIds: [id] })).unwrap();
  return data[0]?.contentType;
};

/** Looks up the kind of a title that an address names without it, as messengers cut them, and completes the address. */
export function useTitleKind({ navigation, route }: ScreenProps<'Player'> | ScreenProps<'DetailsScreen'>) {
  const { resource, resourceId, resourceType } = route.params ?? {};
  const isKnown = Boolean(resource || resourceType);
  const { data: kind, isMissing, error } = useLoad(fetchKind, isKnown ? undefined : resourceId);
  useEffect(() => {
    if (!isKnown && kind) navigation.setParams({ resourceType: kind });
  }, [isKnown, kind, navigation]);
  return { isKnown, isMissing: !isKnown && (!resourceId || isMissing), error };
}
