import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { SeekType } from '../../enums';
import { PlayerLocalEventsType } from '../../events';
import { handleLiveRestartSeek } from '../../playback/live-restart-seek';
import { calculateSeekRangeAndUpdateToStore } from '../../playback/seek-range';
import { useCurrentPlayer } from '../../playback/use-current-player';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { emitLocally, keepControls } from '../local-events';
import { sendOff } from '../send-off';
import { useShownPosition } from '../use-shown-position';
import { keyframeLeft } from './keyframe-place';

/** A slide that lasts longer is a search for a place, a shorter one a jump. */
const SCRUB_START_DELAY_MS = 200;
/** So near to its end a live stream counts as live. */
const LIVE_EDGE_MS = 10_000;
/** How often a resting finger says that it's still there. */
const HOLD_SIGNAL_MS = 1000;

interface Options {
  /** 0 until the preview has been measured. */
  keyFrameWidth: number;
  enableKeyFramePreview?: boolean;
  keyframeStartInset?: number;
}

/** What the viewer does with the seek bar, and what it shows meanwhile. */
export function useSeekBar({ keyFrameWidth, enableKeyFramePreview, keyframeStartInset }: Options) {
  const player = useCurrentPlayer();
  const shownPosition = useShownPosition();
  const duration = usePlayerStore((state) => state.duration);
  const seekRange = usePlayerStore((state) => state.seekRange);
  const isLive = usePlayerStore((state) => state.isLive);
  const hasFrames = usePlayerStore((state) => state.keyframeAvailableFromPlayer && !state.isLive);
  const canBeLive = usePlayerStore((state) => state.livePlaybackMode !== 'CATCHUP' || state.liveEventChannelClosed);

  // The bar stays where the finger left it until the player has got there.
  const [isSliding, setIsSliding] = useState(false);
  const [slidePosition, setSlidePosition] = useState(0);
  const [keyframeVisible, setKeyframeVisible] = useState(false);
  const [keyframeBase64, setKeyframeBase64] = useState('');
  const [totalWidth, setTotalWidth] = useState(0);
  const [bar, setBar] = useState({ x: 0, width: 0 });
  const slide = useRef({ startedAt: 0, isScrub: false });
  const lastRequest = useRef(0);
  const holding = useRef<ReturnType<typeof setInterval>>(undefined);

  useEffect(
    () =>
      playerStore.subscribe((now, before) => {
        if (before.seekingState === 'ACTIVE' && now.seekingState === 'INACTIVE') setIsSliding(false);
        if (before.playbackState === 'LOADED' && now.playbackState === 'STARTED') {
          setIsSliding(false);
          void calculateSeekRangeAndUpdateToStore(player, undefined, true);
        }
      }),
    [player],
  );

  const closeKeyframe = useCallback(() => {
    setKeyframeVisible(false);
    playerStore.getState().toggleCenterPlayerControlsState(false);
  }, []);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = keyframeVisible;
  }, [keyframeVisible]);
  useEffect(
    () => () => {
      clearInterval(holding.current);
      if (isOpen.current) closeKeyframe();
    },
    [closeKeyframe],
  );

  const onSlidingStart = ([start]: number[]) => {
    slide.current = { startedAt: Date.now(), isScrub: false };
    setSlidePosition(start);
    setIsSliding(true);
    keepControls();
    clearInterval(holding.current);
    holding.current = setInterval(keepControls, HOLD_SIGNAL_MS);
  };

  const showFrameAt = (position: number) => {
    if (!totalWidth || !bar.width || !enableKeyFramePreview || isLive) return;
    const { keyframeAvailableFromPlayer, toggleCenterPlayerControlsState } = playerStore.getState();
    if (slide.current.isScrub && !keyframeVisible && keyframeAvailableFromPlayer) {
      sendOff(player?.pause());
      toggleCenterPlayerControlsState(true);
      setKeyframeVisible(true);
    }
    lastRequest.current += 1;
    const request = lastRequest.current;
    player?.getThumbnailPreview(position).then(
      (picture) => {
        if (picture && request === lastRequest.current) setKeyframeBase64(picture);
      },
      () => undefined,
    );
  };

  const onValueChange = (value: number | number[]) => {
    const position = typeof value === 'number' ? value : value[0];
    if (position === undefined || !player) return;
    keepControls();
    if (!slide.current.isScrub && Date.now() - slide.current.startedAt >= SCRUB_START_DELAY_MS) {
      slide.current.isScrub = true;
      emitLocally(PlayerLocalEventsType.SCRUB_MANUAL_STARTED);
    }
    setSlidePosition(position);
    showFrameAt(position);
  };

  const onSlidingComplete = ([target]: number[]) => {
    const wasScrub = slide.current.isScrub;
    slide.current.isScrub = false;
    clearInterval(holding.current);
    setSlidePosition(target);
    closeKeyframe();
    keepControls();
    const { seekType, updateSeekedPosition } = playerStore.getState();
    if (seekType === SeekType.LIVE_RESTART) {
      sendOff(handleLiveRestartSeek(player, target));
    } else {
      updateSeekedPosition(target);
      sendOff(player?.seek(target));
      sendOff(player?.play());
    }
    if (wasScrub) emitLocally(PlayerLocalEventsType.SCRUB_MANUAL_ENDED, target);
    else emitLocally(PlayerLocalEventsType.SCRUB_JUMP);
  };

  const position = isSliding ? slidePosition : shownPosition;
  const isAtLiveEdge = isLive && canBeLive && (seekRange?.max ?? 1) - position <= LIVE_EDGE_MS;
  const thumb = bar.x + (duration ? (slidePosition / duration) * bar.width : 0);

  return {
    duration,
    seekRange,
    currentPosition: shownPosition,
    currentPositionValue: isAtLiveEdge ? (seekRange?.max ?? 0) : position,
    currentSeekPosition: slidePosition,
    /** The place under the finger, where no preview tells it. */
    untoldPosition: isSliding && !(enableKeyFramePreview && hasFrames) ? slidePosition : undefined,
    keyframeBase64,
    keyframeVisible,
    keyframePositionStyle: {
      left: keyframeLeft({ thumb, width: keyFrameWidth, totalWidth, startInset: keyframeStartInset }),
    },
    onSlidingStart,
    onValueChange,
    onSlidingComplete,
    onTotalContainerLayout: ({ nativeEvent }: LayoutChangeEvent) => setTotalWidth(nativeEvent.layout.width),
    onSeekBarContainerLayout: ({ nativeEvent }: LayoutChangeEvent) => setBar(nativeEvent.layout),
  };
}
