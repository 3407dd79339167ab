/*
 * Puts a sample state into the shared player store and draws the player controls over a plain
 * background, with no video rendered here. The gallery state names an entry of STATES, and prepare
 * writes it before the controls render for the first time. For the ad it also calls the actions of
 * the ad store in the order break, ad, progress.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { adaptResource, type ResourceRecord } from '../../src/api';
import { useIcons, useTheme } from '../../src/components';
import { BottomPlayerControlsContainer } from '../../src/handset/player/BottomPlayerControlsContainer';
import { CenterPlayerControlsContainer } from '../../src/handset/player/CenterPlayerControlsContainer';
import { type PlayerStoreState, PlayerWidgets, playerAdsStore, playerStore } from '../../src/player';
import { useGalleryState } from '../gallery-state';

const MINUTE_MS = 60_000;
const track = (languageCode: string, type: 'TEXT' | 'AUDIO') => ({
  languageCode,
  displayName: languageCode,
  mimeType: '',
  type,
  bitRate: 0,
});
/**
 * The samples differ only in cty. The casts switch off type checking on both sides of
 * adaptResource, so a change in the expected shape will not show up as a compile error.
 */
const record = (cty: string) => adaptResource({ id: 'sample', cty, de: true } as never) as ResourceRecord;

/**
 * Times are in milliseconds: 38 of 95 minutes puts the position at 40 percent of the film.
 */
const playing: Partial<PlayerStoreState> = {
  resource: record('movie'),
  playbackState: 'STARTED',
  playerControlsVisible: true,
  duration: 95 * MINUTE_MS,
  currentPosition: 38 * MINUTE_MS,
  seekRange: { min: 0, max: 95 * MINUTE_MS },
  textTracks: [track('OFF', 'TEXT'), track('en', 'TEXT')],
  audioTracks: [track('en', 'AUDIO'), track('fr', 'AUDIO')],
};
/**
 * The spread comes first so that the live values replace those of the film. The position stays at
 * 38 minutes, which leaves the behind entry 52 minutes short of the range's end at 90; the live
 * entry moves it to that end.
 */
const live: Partial<PlayerStoreState> = {
  ...playing,
  resource: record('liveevent'),
  isLive: true,
  livePlaybackMode: 'LIVE',
  seekRange: { min: 0, max: 90 * MINUTE_MS },
};

/** By the `state` of the address. */
const STATES: Record<string, Partial<PlayerStoreState>> = {
  film: playing,
  loading: { ...playing, bufferingState: 'ACTIVE' },
  episode: { ...playing, playbackState: 'PAUSED', resource: record('tvepisode') },
  live: { ...live, currentPosition: 90 * MINUTE_MS },
  behind: { ...live, enableLiveSeek: true },
  channel: { ...live, resource: record('livechannel') },
  ad: playing,
};

function prepare(name: string) {
  // A name without an entry falls back to the film.
  playerStore.setState(STATES[name] ?? playing);
  if (name !== 'ad') return;
  const { onAdBreakStart, onAdStart, onAdProgress } = playerAdsStore.getState();
  // A one-minute break of three ads, the current one lasting 20 seconds; progress 8000 is 40
  // percent of it.
  onAdBreakStart({ duration: MINUTE_MS, totalAds: 3 });
  onAdStart({ duration: 20_000, vastProperties: { videoClickThroughURL: 'https://advertiser.example' } });
  onAdProgress({ progress: 8000 });
}

/** The player's controls over a plain picture. */
export default function PlayerControlsPage() {
  const state = useGalleryState() ?? 'film';
  // The initializer runs during the first render, ahead of the children, so they find the state
  // already set. An effect would come too late for that, and a later change of the gallery state
  // does not run it again while the page stays mounted.
  useState(() => prepare(state));
  const { colors, scale, selectDeviceType } = useTheme();
  const icons = useIcons();
  const { BrightnessSliderControl, PlayerControlsRootWrapper } = PlayerWidgets;
  return (
    <GestureHandlerRootView style={styles.picture}>
      <PlayerControlsRootWrapper playerControlsHideTimeout={3_600_000}>
        <View style={{ position: 'absolute', left: 12, top: '20%' }}>
          <BrightnessSliderControl
            defaultIcon={icons.ic_brightness}
            buttonStyle="playerControlIconButton"
            activeTrackTintColor={colors.primary}
            inactiveTrackTintColor={colors.selection5}
            brightnessContainerHeight={200}
            sliderStyle={{ height: scale(100) }}
          />
        </View>
        <CenterPlayerControlsContainer iconSize={selectDeviceType({ Large: 'xl', Medium: 'xl' }, 'lg')} />
        <BottomPlayerControlsContainer style={{ flex: 1 }} />
      </PlayerControlsRootWrapper>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1, backgroundColor: '#31506b' } });
