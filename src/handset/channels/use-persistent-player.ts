import { type NavigationProp, type ParamListBase, useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useLatest } from '../../components';
import { navigationSDK } from '../../navigation';
import {
  applyPlayerMutedOutput,
  type HandsetPlayerHandle,
  PlayerGlobalEventsType,
  PlayerSDKInstance,
  playerStore,
  usePlayerStore,
} from '../../player';
import { resetNowPlayingResource, setNowPlayingResource, type useAppDispatch } from '../../store';
import { PlayerEvents, type ResourceRecord } from '../../types';
import { isAiringContent } from '../../utils';
import { findOnAir } from './guide-selection';
import { PlayerMemory } from './player-memory';

export const ROUTE_NAMES = Object.freeze({ CHANNELS: 'Channels', PROGRAM_DETAILS: 'ProgramDetails' } as const);
const OWN_PAGES: readonly (string | undefined)[] = Object.values(ROUTE_NAMES);

/** A player on its way to its first picture takes its sound back. */
const HELD_MUTED: readonly string[] = ['LOADING', 'LOADED', 'STARTED'];

interface Options {
  dispatch: ReturnType<typeof useAppDispatch>;
  /** Of the screen itself. */
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  nowPlayingResource?: ResourceRecord;
  isFocused: boolean;
  /** A visit begins: the viewer comes from anywhere but a programme's sheet. */
  onVisit: () => void;
}

/**
 * The player above the guide. It begins without sound at each visit, and goes on with or without it as the viewer likes:
 * from channel to channel, and below a programme's sheet. It ends when the viewer leaves for anything else.
 */
export function usePersistentPlayer({ dispatch, navigation, nowPlayingResource, isFocused, onVisit }: Options) {
  const isCasting = usePlayerStore((state) => state.hasOngoingCastPlayback ?? false);
  const playbackState = usePlayerStore((state) => state.playbackState);
  const muted = usePlayerStore((state) => state.muted);
  const resourceId = usePlayerStore((state) => state.resource?.id);
  const playerRef = useRef<HandsetPlayerHandle>(null);
  const [memory] = useState(() => new PlayerMemory());
  const latestOnVisit = useLatest(onVisit);

  // What another player has left in the store is no concern of this one.
  const isOwn = (isFocused || memory.isOpeningSheet) && isAiringContent(nowPlayingResource);
  const latestCast = useLatest(isOwn && isCasting ? nowPlayingResource : undefined);

  useLayoutEffect(() => memory.noteFocus(isFocused), [memory, isFocused]);

  const playingId = isFocused && !isCasting ? resourceId : undefined;
  useLayoutEffect(() => {
    if (!playingId) return;
    const applySound = () => memory.applySound(playingId);
    applySound();
    return PlayerSDKInstance.getEventEmitter()?.on(PlayerEvents.PLAYER_INSTANCE_CHANGED, applySound);
  }, [memory, playingId]);

  useEffect(() => memory.noteSound(isFocused), [memory, isFocused, muted, playbackState]);

  useEffect(() => {
    const player = playingId && PlayerSDKInstance.getPlayerInstances().get(playingId)?.player;
    if (!player || !memory.wantsMuted || !HELD_MUTED.includes(playbackState)) return;
    applyPlayerMutedOutput(player, true).then(
      () => playerStore.getState().updateIsMuted(true),
      () => undefined,
    );
  }, [memory, playingId, playbackState]);

  const playbackAction = memory.isToPlayAgain ? 'play-again' : undefined;
  useEffect(() => {
    if (isFocused && nowPlayingResource) memory.notePlaying();
  }, [memory, isFocused, nowPlayingResource]);

  const disposePlayerAndResetState = useCallback(() => {
    playerRef.current?.disposePlayerAndState();
    dispatch(resetNowPlayingResource());
    memory.forgetSheet();
  }, [dispatch, memory]);

  useFocusEffect(
    useCallback(() => {
      if (!memory.isOpeningSheet) latestOnVisit.current();
      memory.forgetSheet();
      return () => {
        requestAnimationFrame(() => {
          if (!memory.isOpeningSheet) disposePlayerAndResetState();
        });
      };
    }, [disposePlayerAndResetState, memory, latestOnVisit]),
  );
  useEffect(() => navigation.addListener('state', memory.forgetSheet), [navigation, memory]);
  // A link leads on from a sheet, which stays open below the new page.
  useEffect(
    () =>
      navigationSDK.getNavigationRef().addListener('state', () => {
        const isCovered = !OWN_PAGES.includes(navigationSDK.getCurrentRoute()?.name);
        if (memory.isOpeningSheet && isCovered) disposePlayerAndResetState();
      }),
    [memory, disposePlayerAndResetState],
  );

  useEffect(
    () =>
      PlayerSDKInstance.getEventEmitter()?.on(PlayerGlobalEventsType.CAST_PLAYBACK_DISCONNECTED, () => {
        const cast = latestCast.current;
        if (!cast) return;
        playerRef.current?.disposePlayerAndState();
        memory.forgetSheet();
        // The programme that the receiver began with may be over.
        const resource = findOnAir(cast.channelId ?? cast.programInfo?.channelId)?.program ?? cast;
        dispatch(setNowPlayingResource(resource));
        PlayerSDKInstance.changePlayingResource({
          resource,
          forceRestart: true,
          mutedOnStart: memory.wantsMuted,
          livePlaybackMode: 'LIVE',
        });
      }),
    [dispatch, latestCast, memory],
  );

  return {
    shouldShowPlayer: isOwn && !isCasting,
    playerRef,
    playbackAction,
    getMutedOnStartForResourceChange: useCallback(() => memory.wantsMuted, [memory]),
    markNavigatingToProgramDetails: memory.openSheet,
    disposePlayerAndResetState,
  };
}
