import { create } from 'zustand';
import { device } from '../../platform/device';
import type { ActivityState, PlatformError, PlaybackState, TrackVariant } from '../../platform/player';
import type { TimerType } from '../enums';
import { INITIAL_PLAYBACK, type PlayerStoreState, type SeekRange } from './player-state';

type Setter<Name extends keyof PlayerStoreState> = (value: PlayerStoreState[Name]) => void;
type SetterOfOne<Name extends keyof PlayerStoreState> = (record: Pick<PlayerStoreState, Name>) => void;
/** Takes the new value, or turns the old one around. */
type Toggle = (value?: boolean | null) => void;

export type CastFields = Partial<
  Pick<
    PlayerStoreState,
    'castId' | 'isCastSessionActive' | 'isCastDevRegSuccess' | 'isCastSessionEnded' | 'hasOngoingCastPlayback'
  >
>;

export type TrackRecord = Pick<
  PlayerStoreState,
  | 'videoTracks'
  | 'audioTracks'
  | 'textTracks'
  | 'closedCaptionTracks'
  | 'currentCCTrack'
  | 'currentAudioTrack'
  | 'currentTextTrack'
>;

export interface PlayerStoreActions {
  updatePlayerState: Setter<'playerState'>;
  setPlayerControls: Setter<'PlayerControls'>;
  setResource: Setter<'resource'>;
  setProgramResource: Setter<'programResource'>;
  updateIsAdPlaying: Setter<'isAdPlaying'>;
  setPlayerControlsVisibility: Setter<'playerControlsVisible'>;
  updateNetworkBandwidthInfo: Setter<'networkInfo'>;
  setPlayerAdditionalInfo: Setter<'playerAdditionalInfo'>;
  updateIsLive: Setter<'isLive'>;
  updateIsMuted: Setter<'muted'>;
  updateTextTrack: Setter<'currentTextTrack'>;
  updateAudioTrack: Setter<'currentAudioTrack'>;
  updateVideoQuality: Setter<'activeVideoQuality'>;
  setIsInPiPMode: Setter<'isInPipMode'>;
  updateCustomInfoTabData: Setter<'customInfoTabData'>;
  updateLiveEventEnded: Setter<'isLiveEventEnded'>;
  updateAopUrl: Setter<'aopUrl'>;
  updatePlaybackResourceDependenciesReady: Setter<'isPlaybackResourceDependenciesReady'>;
  updateRatingShownForFullTimeOnStart: Setter<'ratingShownForFullTimeOnStart'>;
  updateLivePlaybackMode: Setter<'livePlaybackMode'>;
  updateSeekRange: Setter<'seekRange'>;
  updateEnableLiveSeek: Setter<'enableLiveSeek'>;
  updateEnableLiveSeekOffsetInSeconds: Setter<'enableLiveSeekOffsetInSeconds'>;
  updateIsAopActive: Setter<'isAopActive'>;
  updateIsPostPlayThresholdReached: Setter<'isPostPlayThresholdReached'>;
  updateSeekType: Setter<'seekType'>;
  updateSeekStartEpochTimeMs: Setter<'seekStartEpochTimeMs'>;
  updateInternalErrors: Setter<'internalErrors'>;
  setClientStreamId: Setter<'clientStreamId'>;
  updateKeyframeAvailableFromPlayer: Setter<'keyframeAvailableFromPlayer'>;
  updateLiveEventChannelClosed: Setter<'liveEventChannelClosed'>;

  updateActiveTrack: SetterOfOne<'captionActiveTrack'>;
  updatePlaybackEnd: SetterOfOne<'isPlaybackEnded'>;
  setPlaybackSessionId: SetterOfOne<'playbackSessionId'>;
  updatePlaybackStreamInfo: (info: Partial<PlayerStoreState>) => void;
  disablePlayerControlsToggle: (playerControlsDisabled: boolean, playerControlsVisible: boolean) => void;
  updateLiveSeekableState: (liveSeekableRange?: SeekRange, liveSeekableStartPosition?: number) => void;

  togglePlayerControlLockState: () => void;
  toggleCenterPlayerControlsState: Toggle;
  toggleEpisodeListVisibility: Toggle;
  toggleSidePanelVisibility: Toggle;
  toggleRemoteNavigationEventState: (event: unknown) => void;

  setActivePlayerViewId: (viewId: number) => void;
  disposeActivePlayerViewId: (viewId: number) => void;
  addActivePlayerIdentifier: (identifier: string) => void;
  /** Without an identifier none stays. */
  removeActivePlayerIdentifier: (identifier?: string) => void;

  updatePlaybackState: (playback: PlaybackState, buffering: ActivityState, seeking: ActivityState) => void;
  onProgressUpdate: (currentPosition: number, duration: number, playerContext?: unknown) => void;
  /** The seek bar jumps there at once, and follows the player again from its next report on. */
  updateSeekedPosition: (seekedPosition: number) => void;
  updatePlayerError: (error?: PlatformError) => void;
  updateTracks: (tracks: TrackRecord) => void;
  updateChromeCast: (fields: CastFields) => void;
  startTimer: (key: TimerType) => void;
  stopTimer: (key: TimerType) => void;
  /** Playback is over. */
  reset: () => void;
  /** The next record takes over from the last one: the viewer's choice of sound and the controls stay. */
  resetPreviousPlayerResourceState: () => void;
}

/** The states that leave an ended stream ended. */
const statesAfterEnd = (): readonly PlaybackState[] =>
  device.system === 'ios' ? ['IDLE', 'STOPPING', 'PAUSED'] : ['LOADED'];

const currentTrack = (chosen: TrackVariant | undefined, reported: TrackVariant | undefined, all: TrackVariant[]) =>
  chosen ?? reported ?? all[0];

/** The current playback: there's one at a time, and every player reports into it. */
export const usePlayerStore = create<PlayerStoreState & PlayerStoreActions>((set) => {
  const setter =
    <Name extends keyof PlayerStoreState>(name: Name): Setter<Name> =>
    (value) =>
      set({ [name]: value });
  const setterOfOne =
    <Name extends keyof PlayerStoreState>(name: Name): SetterOfOne<Name> =>
    (record) =>
      set({ [name]: record[name] });
  const toggle =
    (name: 'centerPlayerControlsVisible' | 'isEpisodeListVisible' | 'sidePanelVisible'): Toggle =>
    (value) =>
      set((state) => ({ [name]: value ?? !state[name] }));

  return {
    ...INITIAL_PLAYBACK,
    muted: false,
    isCastSessionActive: false,

    updatePlayerState: setter('playerState'),
    setPlayerControls: setter('PlayerControls'),
    setResource: setter('resource'),
    setProgramResource: setter('programResource'),
    updateIsAdPlaying: setter('isAdPlaying'),
    setPlayerControlsVisibility: setter('playerControlsVisible'),
    updateNetworkBandwidthInfo: setter('networkInfo'),
    setPlayerAdditionalInfo: setter('playerAdditionalInfo'),
    updateIsLive: setter('isLive'),
    updateIsMuted: setter('muted'),
    updateTextTrack: setter('currentTextTrack'),
    updateAudioTrack: setter('currentAudioTrack'),
    updateVideoQuality: setter('activeVideoQuality'),
    setIsInPiPMode: setter('isInPipMode'),
    updateCustomInfoTabData: setter('customInfoTabData'),
    updateLiveEventEnded: setter('isLiveEventEnded'),
    updateAopUrl: setter('aopUrl'),
    updatePlaybackResourceDependenciesReady: setter('isPlaybackResourceDependenciesReady'),
    updateRatingShownForFullTimeOnStart: setter('ratingShownForFullTimeOnStart'),
    updateLivePlaybackMode: setter('livePlaybackMode'),
    updateSeekRange: setter('seekRange'),
    updateEnableLiveSeek: setter('enableLiveSeek'),
    updateEnableLiveSeekOffsetInSeconds: setter('enableLiveSeekOffsetInSeconds'),
    updateIsAopActive: setter('isAopActive'),
    updateIsPostPlayThresholdReached: setter('isPostPlayThresholdReached'),
    updateSeekType: setter('seekType'),
    updateSeekStartEpochTimeMs: setter('seekStartEpochTimeMs'),
    updateInternalErrors: setter('internalErrors'),
    setClientStreamId: setter('clientStreamId'),
    updateKeyframeAvailableFromPlayer: setter('keyframeAvailableFromPlayer'),
    updateLiveEventChannelClosed: setter('liveEventChannelClosed'),

    updateActiveTrack: setterOfOne('captionActiveTrack'),
    updatePlaybackEnd: setterOfOne('isPlaybackEnded'),
    setPlaybackSessionId: setterOfOne('playbackSessionId'),
    updatePlaybackStreamInfo: (info) => set(info),
    disablePlayerControlsToggle: (playerControlsDisabled, playerControlsVisible) =>
      set({ playerControlsDisabled, playerControlsVisible }),
    updateLiveSeekableState: (liveSeekableRange, liveSeekableStartPosition) =>
      set({ liveSeekableRange, liveSeekableStartPosition }),

    togglePlayerControlLockState: () =>
      set(({ playerControlLockState }) => ({ playerControlLockState: !playerControlLockState })),
    toggleCenterPlayerControlsState: toggle('centerPlayerControlsVisible'),
    toggleEpisodeListVisibility: toggle('isEpisodeListVisible'),
    toggleSidePanelVisibility: toggle('sidePanelVisible'),
    toggleRemoteNavigationEventState: (remoteNavigationEvent) =>
      set(({ remoteNavigationEventState }) => ({
        remoteNavigationEventState: !remoteNavigationEventState,
        remoteNavigationEvent,
      })),

    setActivePlayerViewId: (viewId) =>
      set(({ activePlayerViewIds = [] }) => ({ activePlayerViewIds: [...activePlayerViewIds, viewId] })),
    disposeActivePlayerViewId: (viewId) =>
      set(({ activePlayerViewIds }) => ({ activePlayerViewIds: activePlayerViewIds?.filter((id) => id !== viewId) })),
    addActivePlayerIdentifier: (identifier) =>
      set(({ activePlayerIdentifiers }) => ({ activePlayerIdentifiers: [...activePlayerIdentifiers, identifier] })),
    removeActivePlayerIdentifier: (identifier) =>
      set(({ activePlayerIdentifiers }) => ({
        activePlayerIdentifiers:
          identifier === undefined ? [] : activePlayerIdentifiers.filter((active) => active !== identifier),
      })),

    updatePlaybackState: (playbackState, bufferingState, seekingState) =>
      set(({ isPlaybackEnded }) => ({
        playbackState,
        bufferingState,
        seekingState,
        isPlaybackEnded: isPlaybackEnded && statesAfterEnd().includes(playbackState),
      })),
    onProgressUpdate: (currentPosition, duration, playerContext) =>
      set({ currentPosition, duration, playerContext, seekedPosition: currentPosition, isSeeking: false }),
    updateSeekedPosition: (seekedPosition) => set({ seekedPosition, isSeeking: true }),
    // A player whose playback has been reset has nobody to tell its failure to.
    updatePlayerError: (error) => set(({ resource }) => ({ playerError: resource ? error : undefined })),
    // What the viewer chose outlasts every later report of the same playback.
    updateTracks: (tracks) =>
      set(({ currentAudioTrack, currentTextTrack }) => ({
        ...tracks,
        currentAudioTrack: currentTrack(currentAudioTrack, tracks.currentAudioTrack, tracks.audioTracks),
        currentTextTrack: currentTrack(currentTextTrack, tracks.currentTextTrack, tracks.textTracks),
      })),
    updateChromeCast: (fields) =>
      set(Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))),
    startTimer: (key) =>
      set(({ timerStartMap, elapsedTime }) => ({
        timerStartMap: { ...timerStartMap, [key]: Date.now() },
        elapsedTime: { ...elapsedTime, [key]: undefined },
      })),
    stopTimer: (key) =>
      set(({ timerStartMap, elapsedTime }) => {
        const start = timerStartMap[key];
        return {
          timerStartMap: { ...timerStartMap, [key]: undefined },
          elapsedTime: { ...elapsedTime, [key]: start === undefined ? elapsedTime[key] : Date.now() - start },
        };
      }),
    reset: () => set({ ...INITIAL_PLAYBACK, PlayerControls: undefined, muted: false }),
    resetPreviousPlayerResourceState: () => set(INITIAL_PLAYBACK),
  };
});

/** The same store for code outside components. */
export const playerStore = usePlayerStore;

export const {
  updatePlayerState,
  resetPreviousPlayerResourceState,
  updatePlaybackResourceDependenciesReady,
  updateLivePlaybackMode,
  updateSeekRange,
  updateEnableLiveSeekOffsetInSeconds,
  updateEnableLiveSeek,
  updateSeekType,
  updateSeekStartEpochTimeMs,
  updateLiveSeekableState,
  updateSeekedPosition,
  updatePlayerError,
  updateInternalErrors,
  updateIsLive,
  setPlayerControlsVisibility: updatePlayerControlVisibility,
  reset: resetPlayerState,
} = usePlayerStore.getState();

/** Whether a mounted view waits for this player. */
export const isActiveView = (viewId: unknown): boolean =>
  typeof viewId === 'number' && Boolean(playerStore.getState().activePlayerViewIds?.includes(viewId));
