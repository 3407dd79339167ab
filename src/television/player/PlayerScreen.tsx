import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { ErrorDisplayTemplate, LoadingSpinner, type ScreenProps } from '../../application';
import { useGetResourceDetails } from '../../details';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { PauseWhileCovered, PlayerSDKInstance } from '../../player';
import {
  NoContentFound,
  needsSlate,
  PlayerSlate,
  useAddressOfPlayed,
  useEndedLive,
  useLiveRestart,
  usePlaybackErrorTexts,
  withParentalControl,
  withPass,
  withTitleKind,
} from '../../screens';
import { setActiveScreen, store, useAppSelector } from '../../store';
import { ActiveScreen } from '../../types';
import { isSeries } from '../../utils';
import { type PlaybackFailure, Playing } from './Playing';

type Params = NonNullable<ScreenProps<'Player'>['route']['params']>;

const close = () => navigationSDK.goBack();
const noteScreen = () => void store.dispatch(setActiveScreen(ActiveScreen.Player));

/** What the route asks for. Of a series it's the episode with which the viewer goes on. */
function useRequestedRecord({ resource, resourceId, resourceType, action }: Params) {
  const userType = useAppSelector((state) => state.user.userType);
  const isKnown = !!resource && !isSeries(resource);
  const { details, isMissing } = useGetResourceDetails(isKnown ? {} : { resource, resourceId, resourceType, userType });
  const { detailsResource, playableResource } = details;
  const found = isSeries(detailsResource) ? playableResource : detailsResource;
  const record = isKnown ? resource : found;
  return useMemo(() => {
    const isFromStart = record && action === 'play-again';
    return { record: isFromStart ? ({ ...record, progressOffset: 0 } as ResourceRecord) : record, isMissing };
  }, [record, action, isMissing]);
}

/** Plays one item on the whole screen of a television. Another item takes the place of the route. */
function Player({ route, navigation }: ScreenProps<'Player'>) {
  useAddressOfPlayed({ navigation, route });
  const { record: requested, isMissing } = useRequestedRecord(route.params ?? {});
  const [failure, setFailure] = useState<PlaybackFailure>();
  const [place, setPlace] = useState<number>();
  const [entry, setEntry] = useState<'direct' | 'start' | 'live' | 'replay'>();
  const record = useMemo(
    () => (requested && place ? ({ ...requested, progressOffset: place } as ResourceRecord) : requested),
    [requested, place],
  );
  // Settled once: a channel goes on when the programme is over that it was opened with.
  if (record && !entry && !needsSlate(record)) setEntry('direct');
  const live = useEndedLive();
  useFocusEffect(useCallback(() => noteScreen(), []));

  const retry = () => {
    PlayerSDKInstance.configureAgain();
    setPlace((before) => failure?.place || before);
    setFailure(undefined);
  };
  useLiveRestart(failure?.isPassing, retry);
  if (failure) return <Failure code={failure.code} onRetry={retry} />;
  if (isMissing) {
    return (
      <View style={styles.screen}>
        <NoContentFound />
      </View>
    );
  }
  if (record && live.hasEnded) {
    const watchReplay = () => {
      live.beginAnew();
      setEntry('replay');
    };
    return <PlayerSlate eventEnded resource={record} onBackPress={close} onWatchReplay={watchReplay} />;
  }
  if (record && !entry) {
    return (
      <PlayerSlate
        resource={record}
        onBackPress={close}
        onWatchFromStart={() => setEntry('start')}
        onWatchLive={() => setEntry('live')}
      />
    );
  }
  const { container } = route.params ?? {};
  return (
    <View style={styles.screen}>
      {record ? (
        <Playing
          key={record.id}
          resource={record}
          watchFromStart={entry === 'start'}
          container={typeof container === 'object' ? container : undefined}
          onFailure={setFailure}
          onClose={close}
        />
      ) : (
        <LoadingSpinner isLoading />
      )}
      <PauseWhileCovered />
    </View>
  );
}

function Failure({ code, onRetry }: { code?: string; onRetry: () => void }) {
  const text = useText();
  const { errorTitle, errorMessage } = usePlaybackErrorTexts(code);
  return (
    <ErrorDisplayTemplate
      title={errorTitle}
      description={errorMessage}
      errorCode={code}
      primaryButtonText={text('player.tryAgain')}
      onPrimaryButtonPress={onRetry}
      secondaryButtonText={text('player.close')}
      onSecondaryButtonPress={close}
    />
  );
}

export const PlayerScreen = withTitleKind(withParentalControl(withPass(Player)));

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
