import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { APISDKInstance } from '../../api';
import { LoadingSpinner, type ScreenProps } from '../../application';
import { store, useLoad } from '../../store';
import { NoContentFound } from '../collections/NoContentFound';

type PlayerProps = ScreenProps<'Player'>;

const fetchKind = async (id: string) => {
  const { getContentIdsLookup } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getContentIdsLookup.initiate({ assetIds: [id] })).unwrap();
  return data[0]?.contentType;
};

/** The player's screen also for addresses that name a title without its kind, as messengers cut them. */
export const withTitleKind = (Player: ComponentType<PlayerProps>): ComponentType<PlayerProps> =>
  function PlayerOfKnownKind(props) {
    const { navigation, route } = props;
    const { resource, resourceId, resourceType } = route.params ?? {};
    const isKnown = Boolean(resource || resourceType);
    const { data: kind, isMissing, error } = useLoad(fetchKind, isKnown ? undefined : resourceId);
    useEffect(() => {
      if (!isKnown && kind) navigation.setParams({ resourceType: kind });
    }, [isKnown, kind, navigation]);
    if (isKnown) return <Player {...props} />;
    return (
      <View style={{ flex: 1, backgroundColor: 'black' }}>
        {!resourceId || isMissing || error ? <NoContentFound /> : <LoadingSpinner isLoading />}
      </View>
    );
  };
