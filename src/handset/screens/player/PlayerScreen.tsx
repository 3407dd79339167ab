import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PauseWhileCovered, playerStore } from '../../../player';
import type { ScreenProps } from '../../navigator/screens';
import { getPlaybackSource } from './gate/playback-source';
import { PlayerTemplate } from './PlayerTemplate';

/** Plays one item on the whole screen. While it plays on another display, the screen stays upright. */
export function PlayerScreen({ route }: ScreenProps<'Player'>) {
  const params = route.params ?? {};
  const { resource, resourceId, resourceType, container, action } = params;
  const [isCasting] = useState(() => playerStore.getState().isCastSessionActive);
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

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
