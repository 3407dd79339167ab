/*
 * Decides which single layer, if any, lies over the player near and after the end of a record. The
 * hooks gather how near the end is, the countdown and whether a live event is over; then the first
 * branch that fits wins: countdown, ended event, restart, suggestions. Apart from drawing, effects
 * report automatic starts and leave the player when nothing is left to show.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { useLatest } from '../../../components';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import {
  playerStore,
  updatePostPlayDismissed,
  usePlayerStore,
  usePostPlayHelper,
  watchFromStart,
} from '../../../player';
import { PlayerSlate, useEndedLive } from '../../../screens';
import { isAiringContent, isEpisode, isNewClip } from '../../../utils';
import type { PostPlayOverlayProps } from '../layer-props';
import { NewsUpNextOverlay } from '../news/NewsUpNextOverlay';
import { PlaybackSource } from '../player-rules';
import { chooseItem } from './choose-item';
import { EpisodeUpNext } from './EpisodeUpNext';
import { getShowRestartOnEnd, shouldCloseOnEnd, shouldShowSuggestedContents, useEnding } from './ending';
import { useLayerStyles } from './layer-styles';
import { SuggestedContent } from './SuggestedContent';
import { useUpNextCountDown } from './use-up-next-countdown';
import { VODPlaybackEnd } from './VODPlaybackEnd';

const FROM_DETAILS: readonly (PlaybackSource | undefined)[] = [PlaybackSource.Details, PlaybackSource.FromSeries];

/** Each countdown that runs out is one start without the viewer. */
function useAutoPlayReport(secondsLeft: number | null, next: ResourceRecord | undefined) {
  // The count at the effect's previous run, which tells a countdown that ran out from one that was
  // at 0 already.
  const before = useRef<number | null>(null);
  useEffect(() => {
    // Going from 1 to 0 reports once. If next changes while the count stays at 0, before is 0 too
    // and nothing is reported again.
    if (secondsLeft === 0 && before.current && next) segmentAnalyticsPlayerHelper().onAutoPlay(next);
    before.current = secondsLeft;
  }, [secondsLeft, next]);
}

/** Whether the suggestions are open. The viewer may close them until the film is over; going back opens them anew. */
function useSuggestions(postPlayThresholdReached: boolean, isPlaybackEnded: boolean) {
  const [isClosed, setIsClosed] = useState(false);
  // Setting state while rendering makes React render again at once, so the closed state isn't
  // shown for a frame. The check of isClosed keeps this from looping.
  if (isClosed && !postPlayThresholdReached) setIsClosed(false);
  useEffect(() => {
    // Reaching the threshold, also for a second time after seeking back, clears the dismissal that
    // close has put in the store.
    if (postPlayThresholdReached) updatePostPlayDismissed(false);
  }, [postPlayThresholdReached]);
  const close = () => {
    updatePostPlayDismissed(true);
    setIsClosed(true);
  };
  return [!isClosed || isPlaybackEnded, close] as const;
}

/** What the viewer sees when a record nears its end, and after it. */
export const PostPlayOverlay = memo(function PostPlayOverlay(props: PostPlayOverlayProps) {
  const { onBackPress } = props;
  const ending = useEnding();
  const { record, hasNext, isPlaybackEnded } = ending;
  const { upNextResource, dismissAutoPlay } = usePostPlayHelper();
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  const secondsLeft = useUpNextCountDown(hasNext);
  useAutoPlayReport(secondsLeft, upNextResource);
  const [areSuggestionsOpen, closeSuggestions] = useSuggestions(ending.postPlayThresholdReached, isPlaybackEnded);
  const layers = useLayerStyles();
  // Only an airing opened from its details or its series ends together with its programme; one
  // opened from the guide doesn't.
  const live = useEndedLive({
    endsWithProgram: () => isAiringContent(record) && FROM_DETAILS.includes(props.playbackSource),
    onEnd: props.disposePlayer,
  });

  // Calls back without arguments and drops the result. Through the ref the effect below depends on
  // isOver alone, so a new onBackPress from the parent can't trigger it a second time.
  const goBack = useLatest(() => void onBackPress?.());
  const isOver = shouldCloseOnEnd(ending);
  useEffect(() => {
    if (isOver) goBack.current();
  }, [isOver, goBack]);

  const cancelUpNext = () => {
    // Read from the store at the moment of the press. After the end there are no credits to stay
    // with, so cancelling leaves the player.
    if (playerStore.getState().isPlaybackEnded) return goBack.current();
    dismissAutoPlay();
    segmentAnalyticsPlayerHelper().onAutoPlayCancel();
  };

  // Compared with null because 0 is still part of the countdown and must keep the layer. In
  // picture-in-picture the null also keeps the later branches from drawing.
  if (secondsLeft !== null && isEpisode(record)) {
    return isInPipMode ? null : <EpisodeUpNext secondsLeft={secondsLeft} onCancel={cancelUpNext} />;
  }
  if (secondsLeft !== null && isNewClip(record)) {
    return <NewsUpNextOverlay upNextResource={upNextResource} countdownSeconds={secondsLeft} onCancel={cancelUpNext} />;
  }
  if (live.hasEnded && record) {
    const watchReplay = () => {
      live.beginAnew();
      watchFromStart(record, true);
    };
    return (
      <View style={layers.layer}>
        <PlayerSlate eventEnded onBackPress={goBack.current} onWatchReplay={watchReplay} resource={record} />
      </View>
    );
  }
  // Can't push suggestions aside: it's false for a movie, and for an episode it's true only when
  // no suggestions are due.
  if (getShowRestartOnEnd(ending)) return <VODPlaybackEnd onBackPress={goBack.current} />;
  if (!record || !areSuggestionsOpen || !shouldShowSuggestedContents(ending)) return null;
  return (
    <SuggestedContent
      resource={record}
      playbackEnded={isPlaybackEnded}
      onSelectSuggestedContent={(item) => chooseItem(item, onBackPress)}
      onClose={closeSuggestions}
      onBackPress={goBack.current}
    />
  );
});
