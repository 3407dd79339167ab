import { useEffect, useRef, useState } from 'react';
import { useLatest } from '../../components';
import type { NativePlayer } from '../../platform/player';
import { useShowSkipMarker } from '../skip/use-show-skip-marker';
import { useAdsStore } from '../store/ads-store';
import { playerStore, usePlayerStore } from '../store/player-store';
import { playerManager } from './player-manager';
import type { TvOSPlayerProps } from './types';
import { useGetPlayerMetaData } from './use-get-player-metadata';

const GUIDE_HEIGHT = 250;
const CUSTOM_TAB_HEIGHT = 300;

/** The buttons that skip a part of the film while it's on. */
function useContextualActions(props: TvOSPlayerProps, player: NativePlayer | undefined, isLoaded: boolean) {
  const { contextualMetaData } = useGetPlayerMetaData(props.resource, props.currentPlayingMetadata);
  const { skipMarker } = useShowSkipMarker(props.resource.markers);
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  const isAopActive = usePlayerStore((state) => state.isAopActive);
  const isPlaybackEnded = usePlayerStore((state) => state.isPlaybackEnded);
  useEffect(() => {
    if (!player || !isLoaded || isPlaybackEnded) return;
    const action =
      skipMarker && !isAdPlaying && !isAopActive && contextualMetaData.find(({ type }) => type === skipMarker.type);
    if (action) void playerManager.addContextualAction(action);
    else void playerManager.removeContextualAction();
  }, [player, isLoaded, isPlaybackEnded, skipMarker, isAdPlaying, isAopActive, contextualMetaData]);
}

/** Fills the shell's panel and its buttons. The answer is whether the film has loaded. */
export function useShellContents(props: TvOSPlayerProps, player: NativePlayer | undefined): boolean {
  const { resource, epgData, epgSupportedContentTypes, customInfoTab } = props;
  const { infoMetaData } = useGetPlayerMetaData(resource, props.currentPlayingMetadata);
  const onPlayerReady = useLatest(props.onPlayerReady);
  const hasLoaded = usePlayerStore((state) => state.playbackState === 'LOADED');
  const [isLoaded, setIsLoaded] = useState(false);
  if (player && hasLoaded && !isLoaded) setIsLoaded(true);

  useEffect(() => {
    if (isLoaded && player) void playerManager.updatePlayerMetadata(infoMetaData, player.getNativeID());
  }, [isLoaded, player, infoMetaData]);
  useEffect(() => {
    if (!isLoaded || !player) return;
    onPlayerReady.current?.();
    playerStore.getState().setPlayerControlsVisibility(true);
  }, [isLoaded, player, onPlayerReady]);

  // Both lists may come later than the film. Each is sent once.
  const sent = useRef({ guide: false, tab: false });
  const guide = epgSupportedContentTypes?.includes(resource.contentType) ? epgData : undefined;
  useEffect(() => {
    if (!isLoaded || !guide?.length || sent.current.guide) return;
    sent.current.guide = true;
    for (const { id, getTitle } of guide) {
      void playerManager.setCustomComponent('KsTabbedProgramGuide', getTitle(), { id }, false, GUIDE_HEIGHT);
    }
  }, [isLoaded, guide]);
  useEffect(() => {
    if (!isLoaded || !customInfoTab || sent.current.tab) return;
    sent.current.tab = true;
    const { componentName, title, props: tabProps } = customInfoTab;
    // Records have functions, which a native panel can't take: the component finds them in the store.
    const { data, ...plainProps } = tabProps;
    playerStore.getState().updateCustomInfoTabData(data);
    void playerManager.setCustomComponent(componentName, title, plainProps, true, CUSTOM_TAB_HEIGHT);
  }, [isLoaded, customInfoTab]);

  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  useEffect(() => {
    if (!player) return;
    player.setRequiresLinearPlayback(isAdPlaying).catch(() => undefined);
    void playerManager.setRequiresLinearPlayback(isAdPlaying, true);
    void playerManager.showPlayerTransportBar(!isAdPlaying);
  }, [player, isAdPlaying]);

  useContextualActions(props, player, isLoaded);
  return isLoaded;
}
