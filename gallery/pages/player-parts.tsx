/*
 * Shows single player widgets outside a player: buttons, a tap area and a volume slider on
 * handsets, or the replay button and episode lists on televisions. The shared store and the SDK
 * configuration are set during the first render, before either branch is drawn. The tap area
 * changes the muted flag in the store and in the page's own state together.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useIcons, useTheme } from '../../src/components';
import { device } from '../../src/platform/device';
import { PlayerSDKInstance, PlayerWidgets, playerStore } from '../../src/player';
import { Labelled, Page, Row, Section } from '../layout';
import { useLocalRecords } from '../local-catalogue';

/**
 * Returns a handler that ignores its arguments and logs the fixed text.
 */
const note = (text: string) => () => console.info(text);

/** Controls that only some players have, and what televisions show over theirs. */
export default function PlayerPartsPage() {
  // Used as a run-once step: the initializer finishes before any widget renders, and its undefined
  // result is not kept. An effect would run only after the widgets' first render.
  useState(() => {
    playerStore.setState({ playerControlsVisible: true });
    const additional = { episodesProps: { aspectRatio: '0-16x9' } };
    PlayerSDKInstance.setConfig({ playerAdditionalOptions: additional } as never);
  });
  const { colors, scale } = useTheme();
  const icons = useIcons();
  // Serves the label only. It starts at false without reading the store, and the tap handler is
  // what moves it.
  const [isMuted, setIsMuted] = useState(false);
  return device.isTV ? (
    <TelevisionParts />
  ) : (
    <Page>
      <Section title="Buttons">
        <Row>
          <Labelled label="speed">
            <PlayerWidgets.SpeedButton
              defaultIcon={icons.ic_video_speed}
              text="Speed"
              buttonStyle="playerControlButton"
            />
          </Labelled>
          <Labelled label="full screen">
            <PlayerWidgets.FullscreenToggleButton
              defaultIcon={icons.ic_minimize}
              buttonStyle="playerControlIconButton"
            />
          </Labelled>
          <Labelled label={isMuted ? 'sound off' : 'sound on'}>
            <PlayerWidgets.ToggleAudioButton
              resourceId="sample"
              defaultIcon={icons.ic_sound_off}
              activeIcon={icons.ic_audio}
              buttonStyle="playerControlIconButton"
            />
          </Labelled>
        </Row>
        <Row>
          <PlayerWidgets.TapElement
            onSingleTap={() => {
              // Both calls negate the same rendered value, so store and label receive the same
              // result: from false, both become true and the label reads sound off.
              playerStore.getState().updateIsMuted(!isMuted);
              setIsMuted(!isMuted);
            }}
            onDoubleTap={note('tapped twice')}
          >
            <View style={{ width: scale(200), height: scale(60), backgroundColor: '#31506b' }} />
          </PlayerWidgets.TapElement>
        </Row>
      </Section>
      <Section title="Volume">
        <Row>
          <PlayerWidgets.VolumeSliderControl
            defaultIcon={icons.ic_audio}
            buttonStyle="playerControlIconButton"
            activeTrackTintColor={colors.primary}
            inactiveTrackTintColor={colors.selection5}
            volumeContainerHeight={200}
            sliderStyle={{ height: scale(120) }}
          />
        </Row>
      </Section>
    </Page>
  );
}

function TelevisionParts() {
  const episodes = useLocalRecords('content/series/harbour-lights/episodes?pageSize=12');
  // This writes to the store while rendering, so the check matters: once a resource is present,
  // later renders skip it. A resource that another page left in the store is kept.
  if (episodes && !playerStore.getState().resource) playerStore.setState({ resource: episodes[0] });
  return (
    <Page>
      <PlayerWidgets.ReplayButton width={1800} onPress={note('replayed')} />
      <View style={{ height: 400 }}>
        <PlayerWidgets.EpisodeList episodes={episodes} nowPlayingResource={episodes?.[1]} />
      </View>
      <View style={{ height: 500 }}>
        <PlayerWidgets.PlayList data={episodes} upNextInPlayList={episodes?.[1]} />
      </View>
    </Page>
  );
}
