/*
 * Draws a badge, a running time and a progress bar over a search result. One duration serves both
 * the time tag and the progress. The theme decides which layers are possible, and the record
 * decides which of them have something to show.
 */
import { ContentDecoratorType, ResourceType } from '../../../../types';
import {
  formatRuntimeToColonString,
  getLiveEventReplayDuration,
  isLiveContent,
  isLiveEventInReplayWindow,
} from '../../../../utils';
import { KsProgressBar } from '../../../atoms/KsProgressBar';
import { KsTag } from '../../../atoms/tag/KsTag';
import { getLiveProgress, getProgress } from '../../../functions';
import { useTheme } from '../../../theme';
import { ContentBadgeTag } from './content-badge';
import { getOverlayStyle } from './overlay-style';
import type { CardOverlayProps } from './types';

/** What is watched in one go: its running time tells something. */
const SHORT_FORMS: ReadonlySet<string | undefined> = new Set([
  ResourceType.WebEpisode,
  ResourceType.TVBonus,
  ResourceType.TVEpisode,
  ResourceType.ShortVideo,
  ResourceType.SportClip,
  ResourceType.SportHighlight,
  ResourceType.NewsClip,
  ResourceType.Trailer,
]);

/** The overlay of search results. */
export function KsCardOverlay5(props: CardOverlayProps) {
  const { resource, cardOverlayTemplate, progressOffset, isFullyWatched, decorators } = props;
  const theme = useTheme();
  const style = getOverlayStyle(theme, cardOverlayTemplate);
  const runtimeTag = style.runtimeTagStyleKey ? theme.atoms.tags?.[style.runtimeTagStyleKey] : undefined;
  const progressBar = style.progressBarStyleKey ? theme.atoms.progressBar?.[style.progressBarStyleKey] : undefined;

  // A replay's own duration comes first, then the runtime. || skips a zero as well, and the final
  // 0 hides the time tag.
  const duration =
    (isLiveEventInReplayWindow(resource) && getLiveEventReplayDuration(resource)) || resource.runtime || 0;
  const live = isLiveContent(resource) ? getLiveProgress(resource) : undefined;
  // Without a live offset, or with one of 0, the viewer's own position counts. A fully watched
  // record then overrides either with 100.
  const watched = live?.offset ? live.percent : getProgress(progressOffset, duration);
  const progress = isFullyWatched ? 100 : watched;
  // With useDecorator the rail alone decides, even at a progress of 0 or without a bar style.
  // Otherwise the bar needs a style whose type isn't "footer", and some progress.
  const showsBar = style.useDecorator
    ? decorators?.includes(ContentDecoratorType.ProgressRail)
    : progressBar && progressBar.type !== 'footer' && progress > 0;

  return (
    <>
      <ContentBadgeTag resource={resource} styleKey={style.tagStyleKey} />
      {runtimeTag && duration > 0 && SHORT_FORMS.has(resource.contentType) ? (
        <KsTag styleKey={style.runtimeTagStyleKey} text={formatRuntimeToColonString(duration)} />
      ) : null}
      {showsBar ? <KsProgressBar progress={progress} {...progressBar} /> : null}
    </>
  );
}
