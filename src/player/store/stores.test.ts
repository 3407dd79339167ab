import { beforeEach, describe, expect, it, vi } from 'vitest';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { PlatformError, PlaybackState, TrackVariant } from '../../platform/player';
import { playerAdsStore } from './ads-store';
import { initializePlayerAnalyticsTracking, stopPlayerAnalyticsTracking } from './analytics-tracking';
import { playerStore } from './player-store';

const film = { id: 'film' } as ResourceRecord;
const track = (languageCode: string) => ({ languageCode }) as TrackVariant;
const on = (system: 'android' | 'ios') => vi.spyOn(device, 'system', 'get').mockReturnValue(system);
const player = () => playerStore.getState();
const ads = () => playerAdsStore.getState();

beforeEach(() => {
  vi.restoreAllMocks();
  playerStore.setState(playerStore.getInitialState(), true);
  playerAdsStore.setState(playerAdsStore.getInitialState(), true);
});

describe('the current playback', () => {
  it.each<['android' | 'ios', PlaybackState[]]>([
    ['android', ['LOADED']],
    ['ios', ['IDLE', 'STOPPING', 'PAUSED']],
  ])('stays at its end on %s only in the states that follow an end there', (system, following) => {
    on(system);
    const states: PlaybackState[] = ['IDLE', 'LOADING', 'LOADED', 'STARTED', 'PAUSED', 'STOPPING'];
    const ended = states.filter((state) => {
      player().updatePlaybackEnd({ isPlaybackEnded: true });
      player().updatePlaybackState(state, 'INACTIVE', 'INACTIVE');
      return player().isPlaybackEnded;
    });
    expect(ended.toSorted()).toEqual(following.toSorted());
    player().updatePlaybackState('LOADED', 'INACTIVE', 'INACTIVE');
    player().updatePlaybackState('STARTED', 'INACTIVE', 'INACTIVE');
    player().updatePlaybackState(following[0], 'INACTIVE', 'INACTIVE');
    expect(player().isPlaybackEnded).toBe(false);
  });

  it('keeps the tracks that the viewer chose, until the next record', () => {
    const report = (current: string) => ({
      ...player(),
      audioTracks: [track('en'), track('ta')],
      textTracks: [track('OFF')],
      currentAudioTrack: track(current),
      currentTextTrack: undefined,
    });
    player().updateTracks(report('en'));
    expect(player()).toMatchObject({ currentAudioTrack: track('en'), currentTextTrack: track('OFF') });
    player().updateAudioTrack(track('ta'));
    player().updateTracks(report('en'));
    expect(player().currentAudioTrack).toEqual(track('ta'));
    player().resetPreviousPlayerResourceState();
    player().updateTracks(report('en'));
    expect(player().currentAudioTrack).toEqual(track('en'));
  });

  it('forgets with a reset what belongs to the film, and keeps what belongs to the screen', () => {
    const error = { errorCode: 1 } as PlatformError;
    player().updatePlayerError(error);
    expect(player().playerError).toBeUndefined(); // nobody watches anything
    player().setResource(film);
    player().updatePlayerError(error);
    player().setActivePlayerViewId(7);
    player().addActivePlayerIdentifier('film');
    player().updateIsMuted(true);
    player().updateChromeCast({ isCastSessionActive: true });
    player().updateSeekedPosition(5000);
    expect(player()).toMatchObject({ playerError: error, isSeeking: true });

    player().resetPreviousPlayerResourceState();
    expect(player()).toMatchObject({
      resource: undefined,
      playerError: undefined,
      isSeeking: false,
      seekedPosition: undefined,
      activePlayerIdentifiers: [],
      activePlayerViewIds: [7],
      isCastSessionActive: true,
      muted: true,
    });
    player().reset();
    expect(player()).toMatchObject({ muted: false, isCastSessionActive: true, activePlayerViewIds: [7] });
  });

  it('counts every change of the state as activity of the viewer, and nothing else', () => {
    const note = vi.spyOn(KsAnalyticsInstance, 'recordPlayerStateChange').mockReturnValue();
    initializePlayerAnalyticsTracking();
    initializePlayerAnalyticsTracking();
    player().onProgressUpdate(1000, 60_000);
    expect(note).not.toHaveBeenCalled();
    player().updatePlaybackState('STARTED', 'ACTIVE', 'INACTIVE');
    expect(note).toHaveBeenCalledOnce();
    note.mockImplementation(() => {
      throw new Error('not ready');
    });
    player().updatePlaybackState('PAUSED', 'INACTIVE', 'INACTIVE');
    expect(player().playbackState).toBe('PAUSED');
    stopPlayerAnalyticsTracking();
  });
});

describe('advertisements', () => {
  it.each([
    { system: 'android', unit: 1000, progress: 4000, position: 11_000 },
    { system: 'ios', unit: 1, progress: 4, position: 4000 },
  ] as const)('are counted in milliseconds on $system', ({ system, unit, progress, position }) => {
    on(system);
    ads().onAdProvide({ cuepoints: [0, 600 * unit, Number.NaN] });
    ads().onAdBreakStart({ duration: 45 * unit, totalAds: 2 });
    ads().onAdStart({ duration: 15 * unit });
    ads().onAdProgress({ progress });
    expect(ads()).toMatchObject({
      adCuePoints: { cuepoints: [0, 600_000, 0] },
      adBreakDuration: 45_000,
      adDuration: 15_000,
      currentAdPosition: position,
    });
    ads().onAdEnd({ duration: 15 * unit });
    ads().onAdStart({ duration: 30 * unit });
    ads().onAdEnd({ duration: 30 * unit });
    expect(ads()).toMatchObject({ completedAdsInAdBreak: 2, completedAdBreakDuration: 45_000 });
    expect(player().isAdPlaying).toBe(true);
    ads().onAdBreakEnd();
    expect(ads()).toMatchObject({ completedAdsInAdBreak: 0, completedAdBreakDuration: 0, adBreakInfo: undefined });
    expect(player().isAdPlaying).toBe(false);
  });

  it('are over when one fails', () => {
    ads().onAdProvide({ cuepoints: [0] });
    ads().onAdStart({ duration: undefined });
    const error = { errorCode: 1 } as PlatformError;
    ads().onAdFail(error);
    expect(ads()).toMatchObject({ isAdPlaying: false, adCuePoints: undefined, adError: error });
    expect(player().isAdPlaying).toBe(false);
  });
});
