/*
 * Runs one player on a television for as long as the calling component is mounted, and returns it.
 * The record is first completed with its bookmark; an effect then starts the analytics, fills the
 * player store and asks usePlayback for a player under this hook's identifier. Once that player
 * exists, further effects start it through the shell and follow the store's playbackState to set
 * the seek range and linear playback. The store and the shell are shared with other playbacks, so
 * leaving clears them only where no other identifier is active.
 */
import { useEffect, useMemo, useRef } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { useLatest } from '../../components';
import { device } from '../../platform/device';
import { useAppSelector } from '../../store';
import { isCatchupPlaybackResource, isLive } from '../../utils';
import { getPlaybackMode, startAnalyticsSession } from '../playback/analytics-session';
import { calculateSeekRangeAndUpdateToStore } from '../playback/seek-range';
import { usePlayback } from '../playback/use-playback';
import { BookmarkFetchSource } from '../resume/types';
import { useEnrichResourceWithBookmark } from '../resume/use-enrich-resource-with-bookmark';
import { playerStore, usePlayerStore } from '../store/player-store';
import { playerManager } from './player-manager';
import type { TvOSPlayerProps } from './types';

/** Begins to measure a playback, together with what the application knows of its stream. */
function measure(
  resource: ResourceRecord,
  language: string,
  watchFromStart = false,
  clientStream: Record<string, string> = {},
): void {
  const playbackMode = getPlaybackMode(resource, watchFromStart ? 'RESTART' : 'LIVE');
  // With no client stream the attributes are left alone, but the session below still starts.
  if (Object.keys(clientStream).length > 0) {
    void KsAnalyticsInstance.setAttributesGroup('playback', { ...clientStream, playbackMode });
  }
  void startAnalyticsSession({ resource, language, playbackMode }, clientStream);
}

/** The record with the viewer's place in it, once that's known. */
function useResourceToPlay(resource: ResourceRecord): ResourceRecord | undefined {
  const userType = useAppSelector((state) => state.user.userType);
  // A place at the very beginning is one, too.
  const isPlaceKnown = typeof resource.progressOffset === 'number' || isLive(resource);
  // The hook is called even when the place is known, because hooks must run in the same order on
  // every render; enabled alone switches the lookup off.
  const { enrichedResource, isLoading } = useEnrichResourceWithBookmark({
    resource,
    userType,
    bookmarkFetchSource: BookmarkFetchSource.SmartWatch,
    enabled: !isPlaceKnown,
  });
  if (isPlaceKnown) return resource;
  // Undefined while loading holds back the effect that creates the player, so a film doesn't begin
  // before its bookmark is settled.
  return isLoading ? undefined : enrichedResource;
}

/**
 * The time keeps two mounts of one record apart: 'film' at 1700000000000 gives
 * 'film_1700000000000'. isReplaced depends on that difference.
 */
const createIdentifier = (id: string) => `${id}_${Date.now()}`;

/** Another playback has taken over the store and the shell. */
const isReplaced = (identifier: string) =>
  playerStore.getState().activePlayerIdentifiers.some((active) => active !== identifier);

/** Has the record played by a player of its own, for as long as the caller is there. */
export function useTelevisionPlayback(props: TvOSPlayerProps) {
  const { resource: given, isFullScreen = true, watchFromStart, getClientStreamID } = props;
  const language = useAppSelector((state) => state.localization.appLanguage);
  // Memoised, since a fresh time on every render would change the identifier and so rerun the
  // cleanup that disposes the player.
  const identifier = useMemo(() => createIdentifier(given.id), [given.id]);
  const resource = useResourceToPlay(given);
  const { player, createPlayer, disposePlayer } = usePlayback(identifier);
  const isOnAir = isLive(given);
  // An address may lead here while the player is still on its way to its services.
  const isConfigured = usePlayerStore(({ playerState }) => !!playerState && playerState !== 'CONFIGURING');

  // Another copy of the record is no other film.
  const latest = useLatest(resource);
  const resourceId = resource?.id;
  // Depends on the record's id and reads the record itself through latest, so a new object with
  // the same id creates no second player.
  useEffect(() => {
    const { current: film } = latest;
    if (!isConfigured || !film || film.id !== resourceId) return;
    const { setResource, updateIsLive, updateLivePlaybackMode } = playerStore.getState();
    const usualMode = isCatchupPlaybackResource(film) ? 'CATCHUP' : undefined;
    // Starting over wins: a catch-up record gets 'RESTART' with watchFromStart and 'CATCHUP'
    // without it; other records get undefined unless watchFromStart is set.
    const livePlaybackMode = watchFromStart ? 'RESTART' : usualMode;
    void KsAnalyticsInstance.updateGroupAttributes('playback', { autoPreview: false });
    measure(film, language, watchFromStart, getClientStreamID?.());
    setResource(film);
    updateIsLive(isLive(film));
    updateLivePlaybackMode(livePlaybackMode);
    void KsAnalyticsInstance.setAttributesGroup('resource', film);
    createPlayer({ resource: film, identifier, livePlaybackMode });
    // Runs on a changed dependency too, such as the language, so the old session is closed before
    // the next one is measured.
    return () => void KsAnalyticsInstance.playerSession.disposeSession(film.id);
  }, [latest, isConfigured, resourceId, identifier, language, watchFromStart, getClientStreamID, createPlayer]);

  // Remembers that play was asked for, so that a later change of isFullScreen or isOnAir doesn't
  // ask again.
  const isRequested = useRef(false);
  useEffect(() => {
    if (!player || isRequested.current) return;
    isRequested.current = true;
    if (device.isTV) void playerManager.play(player.getNativeID(), isFullScreen, isOnAir);
  }, [player, isFullScreen, isOnAir]);

  const isLinear = !!props.linearPlaybackRequiredContentTypes?.includes(given.contentType);
  useEffect(() => {
    if (!player) return;
    return playerStore.subscribe((now, before) => {
      // Both states are compared so that only the step itself counts: an update that leaves
      // playbackState alone gives 'STARTED STARTED', which matches neither case.
      const change = `${before.playbackState} ${now.playbackState}`;
      if (change === 'LOADED STARTED') {
        void calculateSeekRangeAndUpdateToStore(player, undefined, true);
        player.setRequiresLinearPlayback(true).catch(() => undefined);
        void playerManager.setRequiresLinearPlayback(true, isLinear);
      }
      if (change === 'LOADING LOADED' && watchFromStart) player.seek(0).catch(() => undefined);
    });
  }, [player, isLinear, watchFromStart]);

  useEffect(
    () => () => {
      // Another active identifier means that the shell is already showing a different playback,
      // which a stop would cut off.
      if (!isReplaced(identifier)) void playerManager.stop();
      disposePlayer({ resourceId: identifier });
      if (!isReplaced(identifier)) playerStore.getState().reset();
    },
    [identifier, disposePlayer],
  );
  return player;
}
