import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { canTurnScreen } from '../../../application';
import { useLatest } from '../../../components';
import { navigationSDK, useFocusEffect } from '../../../navigation';
import { setFullScreen, useFullScreen } from '../../../platform/full-screen';
import { PlayerGlobalEventsType, PlayerSDKInstance, playerStore } from '../../../player';
import { setIsPlayerFullscreen, store, useAppSelector } from '../../../store';
import { useCustomWindowDimensions } from '../../../utils';
import type { BackAction } from '../layer-props';
import { PlaybackSource } from '../player-rules';
import { usePlayerOrientationOnUpdate } from '../use-player-orientation-on-update';
import { setAppBarsHidden, setChromeHidden, setSystemBarsHidden } from './chrome';
import { PlayerTransitionState, usePlayerTransition } from './use-player-transition';

const { Idle, EnteringFullscreen, ExitingFullscreen, Closing } = PlayerTransitionState;

interface Options {
  /** The player is part of an upright screen, and fills it only when the viewer wants that. */
  isEmbedded: boolean;
  playbackSource?: PlaybackSource;
  allowNavigationGoBack: boolean;
  onLeave: () => void;
}

const setFullscreen = (isFullscreen: boolean) => store.dispatch(setIsPlayerFullscreen(isFullscreen));
/** A page of its own, and not a player that is part of another screen. */
export const hasPlayerInFront = () => navigationSDK.getCurrentRoute()?.name === 'Player';

/** How much of the screen the player has, and the ways into full screen, out of it and out of the player. */
export function usePlayerFrame({ isEmbedded, playbackSource, allowNavigationGoBack, onLeave }: Options) {
  const navigation = useNavigation();
  const isFullscreen = useAppSelector(({ browse }) => browse.isPlayerFullscreen);
  const { width, height } = useCustomWindowDimensions();
  // Around a page of its own there's nothing that leads back.
  const isInline = isEmbedded && !allowNavigationGoBack && !isFullscreen && (height >= width || !canTurnScreen());
  const { isLandscape, onClosePlayer, lockToPortraitCallback } = usePlayerOrientationOnUpdate(
    isEmbedded && !isFullscreen,
  );
  const { transition, startTransition } = usePlayerTransition({
    isEmbedded,
    isLandscape,
    onExited: () => setChromeHidden(false),
  });

  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The loader covers the picture first. */
  const close = (onComplete?: () => void) => {
    if (!isInline) startTransition(Closing);
    setFullscreen(false);
    clearTimeout(closing.current);
    closing.current = setTimeout(() => onClosePlayer(allowNavigationGoBack, onComplete));
  };

  const enterFullscreen = () => {
    if (!isEmbedded || isFullscreen) return;
    const { resource, setPlayerControlsVisibility } = playerStore.getState();
    PlayerSDKInstance.muteAudio(resource?.id ?? '', false);
    setPlayerControlsVisibility(false);
    startTransition(EnteringFullscreen);
    setChromeHidden(true);
    setFullscreen(true);
  };
  const leaveFullscreen = () => {
    if (isInline) return;
    if (!isEmbedded || !isFullscreen) return close();
    playerStore.getState().setPlayerControlsVisibility(false);
    lockToPortraitCallback();
    setSystemBarsHidden(false);
    startTransition(ExitingFullscreen);
    setFullscreen(false);
  };

  const hasScreen = useFullScreen();
  /** On a computer a film with a page of its own stays, and gets the whole screen besides its window. */
  const toggleFullscreen = () => {
    if (isEmbedded || hasScreen === undefined) leaveFullscreen();
    else setFullScreen(!hasScreen);
  };
  // Escape takes the screen away without asking the page: a channel is part of it again.
  const onScreenLost = useLatest(() => {
    if (isEmbedded && !hasPlayerInFront()) leaveFullscreen();
  });
  const hadScreen = useRef(hasScreen);
  useEffect(() => {
    if (hadScreen.current && !hasScreen) onScreenLost.current();
    hadScreen.current = hasScreen;
  }, [hasScreen, onScreenLost]);

  const latestBack = useLatest<BackAction>((options) => {
    if (isEmbedded && !hasPlayerInFront()) {
      if (isFullscreen) {
        leaveFullscreen();
        return true;
      }
      if (playbackSource === PlaybackSource.EPG) return false;
      if (!navigation.canGoBack()) return true;
    }
    playerStore.getState().toggleSidePanelVisibility(false);
    onLeave();
    close(options?.onClosePlayerComplete);
    return true;
  });
  const back = useCallback<BackAction>((options) => latestBack.current(options), [latestBack]);

  useFocusEffect(
    useCallback(() => {
      if (!isEmbedded) setFullscreen(true);
      const backPresses = BackHandler.addEventListener('hardwareBackPress', () => back());
      return () => {
        backPresses.remove();
        setSystemBarsHidden(false);
      };
    }, [isEmbedded, back]),
  );
  useEffect(
    () =>
      PlayerSDKInstance.getEventEmitter()?.on(
        PlayerGlobalEventsType.CAST_PLAYBACK_INITIATED,
        (_request: unknown, isSessionActive: boolean) => {
          if (isSessionActive) back();
        },
      ),
    [back],
  );
  useEffect(
    () => () => {
      clearTimeout(closing.current);
      setAppBarsHidden(false);
      // The next player may already have the rest of the screen.
      if (!store.getState().browse.isPlayerFullscreen || hasPlayerInFront()) return;
      setFullscreen(false);
      setSystemBarsHidden(false);
    },
    [],
  );

  return { isInline, isFullscreen, isCovered: transition !== Idle, back, enterFullscreen, toggleFullscreen };
}
