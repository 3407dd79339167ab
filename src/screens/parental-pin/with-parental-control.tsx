import { type ComponentType, useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { LoadingSpinner, type ScreenProps } from '../../application';
import {
  admitToPlayer,
  isAdmittedToPlayer,
  isParentalControlOn,
  keepForPin,
  needsParentalPin,
  notePinGiven,
} from '../../controller';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { useLoad } from '../../store';
import { fetchTitle } from '../title-kind/fetch-title';

type PlayerProps = ScreenProps<'Player'>;
type Params = NonNullable<PlayerProps['route']['params']>;

/** Nothing as long as the title's rating isn't known. */
function useNeedsPin({ resource, resourceId, resourceType }: Params): boolean | undefined {
  const [isAdmitted] = useState(() => isAdmittedToPlayer(resource?.id ?? resourceId));
  const [isFree] = useState(() => isAdmitted || !isParentalControlOn());
  useEffect(() => admitToPlayer(undefined), []);
  useFocusEffect(
    useCallback(() => {
      notePinGiven(isAdmitted);
      return () => notePinGiven(false);
    }, [isAdmitted]),
  );
  const found = useLoad(fetchTitle, isFree || resource ? undefined : { resourceId, resourceType });
  const { isMissing } = found;
  const title = resource ?? found.data;
  return useMemo(() => {
    if (isFree) return false;
    if (title) return needsParentalPin(title);
    return isMissing ? needsParentalPin({ contentType: resourceType }) : undefined;
  }, [isFree, title, isMissing, resourceType]);
}

/**
 * The player's screen behind the parental PIN. However a viewer gets there, they pass here: by a link, an address or the
 * browser's Forward, too.
 */
export const withParentalControl = (Player: ComponentType<PlayerProps>): ComponentType<PlayerProps> => {
  function PlayerOrPin(props: PlayerProps) {
    const { navigation, route } = props;
    const { params } = route;
    const needsPin = useNeedsPin(params ?? {});
    useEffect(() => {
      if (!needsPin) return;
      keepForPin(params?.resource?.id ?? params?.resourceId, () => navigationSDK.replace('Player', params));
      navigation.replace('ParentalPin');
    }, [needsPin, navigation, params]);
    if (needsPin === false) return <Player {...props} />;
    return (
      <View style={{ flex: 1, backgroundColor: 'black' }}>
        <LoadingSpinner isLoading />
      </View>
    );
  }
  return function GuardedPlayer(props) {
    const { resource, resourceId } = props.route.params ?? {};
    return <PlayerOrPin key={resource?.id ?? resourceId} {...props} />;
  };
};
