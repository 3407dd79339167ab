import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../application';
import { usePageName } from '../../application';
import { PauseWhileCovered, playerStore, usePlayerStore } from '../../player';
import { useAddressOfPlayed, withParentalControl, withPass, withTitleKind } from '../../screens';
import { getPlaybackSource } from './gate/playback-source';
import { PlayerTemplate } from './PlayerTemplate';

/** Plays one item on the whole screen. While it plays on another display, the screen stays upright. */
function Player({ route, navigation }: ScreenProps<'Player'>) {
  const params = route.params ?? {};
  const { resource, resourceId, resourceType, container, action } = params;
  useAddressOfPlayed({ navigation, route });
  usePageName(usePlayerStore((state) => (state.resource ?? resource)?.getTitle()));
  const [isCasting, setIsCasting] = useState(() => playerStore.getState().isCastSessionActive);
  // What the other display won't have fills this one.
  const playsHere = usePlayerStore(({ playbackState }) => playbackState !== 'IDLE');
  if (isCasting && playsHere) setIsCasting(false);
  if (!resource && !(resourceId && resourceType)) return null;
  return (
    <View style={styles.screen}>
      <PlayerTemplate
        // A second press in quick succession changes what this page is asked for.
        key={resource?.id ?? resourceId}
        resource={resource}
        resourceId={resourceId}
        resourceType={resourceType}
        container={container}
        playerType={isCasting ? 'portrait' : 'landscape'}
        playbackAction={action}
        playbackSource={getPlaybackSource(params)}
        allowNavigationGoBack
      />
      <PauseWhileCovered />
    </View>
  );
}

export const PlayerScreen = withTitleKind(withParentalControl(withPass(Player)));

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
