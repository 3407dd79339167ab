/*
 * Builds the player's events from the record and playback state in the player store, or from a
 * snapshot where the caller gives one. Most helper methods go through reportVideo, which adds
 * fullscreen and playhead to the common attributes; captions take a shorter way without these two.
 * Without a record nothing is sent. The one piece of state kept here is the announced play action,
 * which has to be set before the play event it belongs to.
 */
import type { EventAttributes } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { type PlayerStoreState, playerStore } from '../../player';
import { SegmentEventAttributes, SegmentEventName, SegmentPageType } from '../../segments-analytics';
import { store } from '../../store';
import { ResourceType } from '../../types';
import { getContentAttributes, getVideoStreamType } from './content';
import { report } from './report';

type PlaybackState = Partial<
  Pick<PlayerStoreState, 'resource' | 'livePlaybackMode' | 'hasOngoingCastPlayback' | 'currentPosition'>
>;

/**
 * Both parts are optional: without a resource the store's own record is used, and without a store
 * the current player store.
 */
export interface PlaybackSnapshot {
  resource?: ResourceRecord;
  /** The player store as it was before it moved on to other content. */
  store?: PlaybackState;
}

/**
 * Rounds down to whole seconds, so 61,900 gives 61; a missing position counts as 0.
 */
const toSeconds = (milliseconds = 0) => Math.floor(milliseconds / 1000);

/** What every event of the player says, captions included. */
const getPlayerAttributes = (resource: ResourceRecord, state: PlaybackState): EventAttributes => ({
  ...getContentAttributes(resource),
  [SegmentEventAttributes.VIDEO_STREAM_TYPE]: getVideoStreamType(resource, state.livePlaybackMode),
  [SegmentEventAttributes.PAGE_TYPE]: SegmentPageType.PLAYER,
  [SegmentEventAttributes.IS_CASTING]: state.hasOngoingCastPlayback ?? false,
});

/**
 * The details are spread last so that an event can replace a common attribute, such as the
 * playhead. Fullscreen is read from the application's store at the time of the call, even when a
 * snapshot is given.
 */
const reportVideo = (name: SegmentEventName, details: EventAttributes = {}, snapshot: PlaybackSnapshot = {}): void => {
  const state: PlaybackState = snapshot.store ?? playerStore.getState();
  const { resource = state.resource } = snapshot;
  if (!resource) return;
  void report(name, {
    ...getPlayerAttributes(resource, state),
    [SegmentEventAttributes.FULLSCREEN]: store.getState().browse.isPlayerFullscreen,
    [SegmentEventAttributes.CURRENT_PLAYHEAD_SECONDS]: toSeconds(state.currentPosition),
    ...details,
  });
};

const reportCaptions = (name: SegmentEventName): void => {
  const state = playerStore.getState();
  if (state.resource) void report(name, getPlayerAttributes(state.resource, state));
};

/**
 * There is a single slot: a later announcement replaces an earlier one, and it waits until a
 * record with its id plays.
 */
let playAction: { action: string; id: string } | undefined;

const helper = {
  /** The next "video_play" of that record tells what the viewer did to start it. */
  setVideoPlayAction: (action: string, id: string): void => {
    playAction = { action, id };
  },
  onVideoPlay: (): void => {
    const { resource } = playerStore.getState();
    // Worked out before the report because the action is cleared afterwards. A play of another
    // record leaves the announcement in place, while a matching one uses it up, so replaying the
    // same record reports no action.
    const isAnnounced = playAction !== undefined && playAction.id === resource?.id;
    reportVideo(
      SegmentEventName.VIDEO_PLAY,
      isAnnounced ? { [SegmentEventAttributes.VIDEO_PLAY_ACTION]: playAction?.action } : {},
    );
    if (isAnnounced) playAction = undefined;
  },
  onVideoPlayPause: (isResumed: boolean) =>
    reportVideo(isResumed ? SegmentEventName.VIDEO_UNPAUSE : SegmentEventName.VIDEO_PAUSE),
  // Takes a snapshot because the store may have moved on to other content by the time of the call.
  onVideoAbandon: (snapshot?: PlaybackSnapshot) => reportVideo(SegmentEventName.VIDEO_ABANDON, {}, snapshot),
  onVideoComplete: () => reportVideo(SegmentEventName.VIDEO_COMPLETE),

  onAdBreakStarted: () => reportVideo(SegmentEventName.VIDEO_AD_STARTED),
  onAdBreakEnded: () => reportVideo(SegmentEventName.VIDEO_AD_ENDED),
  onPipOpen: () => reportVideo(SegmentEventName.VIDEO_OPEN_PIP),
  onPipClose: () => reportVideo(SegmentEventName.VIDEO_CLOSE_PIP),

  onScrubManualStarted: () => reportVideo(SegmentEventName.VIDEO_SCRUB_MANUAL_STARTED),
  // The position comes from the caller in milliseconds and replaces the store's playhead: 61,900
  // is reported as 61.
  onScrubManualEnded: (positionMs: number) =>
    reportVideo(SegmentEventName.VIDEO_SCRUB_MANUAL_ENDED, {
      [SegmentEventAttributes.CURRENT_PLAYHEAD_SECONDS]: toSeconds(positionMs),
    }),
  onScrubJump: () => reportVideo(SegmentEventName.VIDEO_SCRUB_JUMP),
  // Overrides the common fullscreen value with undefined, so this event doesn't tell the player's
  // size.
  onScrubDoubleTap: () =>
    reportVideo(SegmentEventName.VIDEO_SCRUB_DOUBLE_TAP, { [SegmentEventAttributes.FULLSCREEN]: undefined }),

  onPlaybackControl: (control: string, selection: string) =>
    reportVideo(SegmentEventName.VIDEO_PLAYBACK_CONTROLS, {
      [SegmentEventAttributes.PLAYBACK_CONTROL]: control,
      [SegmentEventAttributes.PLAYBACK_CONTROL_SELECTION]: selection,
    }),
  onClickSubtitlesOn: () => reportCaptions(SegmentEventName.CLICK_CAPTIONS_ON),
  onClickSubtitlesOff: () => reportCaptions(SegmentEventName.CLICK_CAPTIONS_OFF),

  /** `next` is the record that starts on its own. */
  onAutoPlay: (next: ResourceRecord): void => {
    if (next.contentType === ResourceType.Trailer) return;
    // Only the record is passed in the snapshot, so without this the playhead would be the
    // position in the current player store.
    const fromStart = { [SegmentEventAttributes.CURRENT_PLAYHEAD_SECONDS]: 0 };
    reportVideo(SegmentEventName.VIDEO_AUTO_PLAY, fromStart, { resource: next });
  },
  onAutoPlayCancel: () => reportVideo(SegmentEventName.VIDEO_AUTO_PLAY_CANCEL),
};

/** Reports of the player, each made from the player store as it is at that moment. Always the same object. */
export const segmentAnalyticsPlayerHelper = () => helper;
