import { useMemo, useState } from 'react';
import { useLoad } from '../../../store';
import { isSeries } from '../../../utils';
import type { PlaybackSource } from '../player-rules';
import { evaluateSeriesSmartWatchGate, type GateAnswer, type PlaybackRequest } from './series-gate';
import { useMobileDataPermission } from './use-mobile-data-permission';
import { judge } from './verdict';

/**
 * Settles what is played, and whether it may start. That happens once for each screen: what the player changes to later
 * was chosen by somebody who could see it.
 */
export function useAllowPlayback(request: PlaybackRequest, source: PlaybackSource | undefined) {
  const mobileData = useMobileDataPermission();
  const [asked] = useState({ request, source });
  // Most records answer for themselves.
  const [known] = useState<GateAnswer | undefined>(
    request.resource && !isSeries(request.resource) ? { item: request.resource } : undefined,
  );
  const found = useLoad(evaluateSeriesSmartWatchGate, known ? undefined : asked.request);
  const answer = known ?? found.data;
  const judged = useMemo(() => answer && judge(answer, asked.source), [answer, asked]);
  // It's asked for again by itself. Meanwhile the viewer needs a way out.
  const verdict = judged ?? (found.error ? 'error' : undefined);
  const [isChosenOnSlate, setIsChosenOnSlate] = useState(false);

  return {
    /** False asks for the slate. Nothing is known before the answer is there. */
    allowPlayback: verdict && (isChosenOnSlate || verdict !== 'slate'),
    setAllowPlayback: setIsChosenOnSlate,
    allowPlaybackOnCellularData: mobileData.isAllowed,
    setAllowPlaybackOnCellularData: mobileData.allow,
    smartWatchGateError: verdict === 'error',
    playbackResourceFromGate: answer?.item,
  };
}
