import type { ComponentType } from 'react';
import { View } from 'react-native';
import { LoadingSpinner, type ScreenProps } from '../../application';
import { NoContentFound } from '../collections/NoContentFound';
import { useTitleKind } from './use-title-kind';

type PlayerProps = ScreenProps<'Player'>;

/** The player's screen also for addresses that name a title without its kind. */
export const withTitleKind = (Player: ComponentType<PlayerProps>): ComponentType<PlayerProps> =>
  function PlayerOfKnownKind(props) {
    const { isKnown, isMissing, error } = useTitleKind(props);
    if (isKnown) return <Player {...props} />;
    return (
      <View style={{ flex: 1, backgroundColor: 'black' }}>
        {isMissing || error ? <NoContentFound /> : <LoadingSpinner isLoading />}
      </View>
    );
  };
