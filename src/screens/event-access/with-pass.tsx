import { type ComponentType, useEffect, useMemo } from 'react';
import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { LoadingSpinner, type ScreenProps } from '../../application';
import { isResourceEntitled, store, useLoad } from '../../store';
import { ResourceType } from '../../types';
import { fetchTitle } from '../title-kind/fetch-title';

type PlayerProps = ScreenProps<'Player'>;

/** While nobody knows what the viewer has, the player's services decide. */
const lacksPass = (title: ResourceRecord): boolean =>
  store.getState().user.userEntitlements !== undefined &&
  title.contentType !== ResourceType.Trailer &&
  !isResourceEntitled(title).isEntitled;

/**
 * The player's screen also for addresses and links, which name a title without its record. They lead past its card: whoever
 * lacks the pass that it costs goes on to where that is had.
 */
export const withPass = (Player: ComponentType<PlayerProps>): ComponentType<PlayerProps> =>
  function PlayerOrPass(props) {
    const { navigation, route } = props;
    const { resource, resourceId, resourceType } = route.params ?? {};
    const { data, isLoading } = useLoad(fetchTitle, resource ? undefined : { resourceId, resourceType });
    const title = isLoading ? undefined : data;
    const isLacking = useMemo(() => title !== undefined && lacksPass(title), [title]);
    useEffect(() => {
      if (title && isLacking) navigation.replace('EventAccess', { resource: title });
    }, [navigation, title, isLacking]);
    const known = useMemo(
      () => (title ? { ...route, params: { ...route.params, resource: title } } : route),
      [route, title],
    );
    if (!isLoading && !isLacking) return <Player {...props} route={known} />;
    return (
      <View style={{ flex: 1, backgroundColor: 'black' }}>
        <LoadingSpinner isLoading />
      </View>
    );
  };
