import { useMemo } from 'react';
import type { ResourceRecord } from '../../api';
import { useMoreLikeThis, useSeasonsAndEpisodes } from '../../details';
import { useText } from '../../localization';
import { usePlayerStore, useUpNext } from '../../player';
import { useAppSelector, useCurrentPlayingDetails } from '../../store';
import { ResourceType } from '../../types';
import { isEpisode, nonBlank } from '../../utils';
import { EPISODES_TAB } from './tab-names';

const COUNTDOWN_SECONDS = 15;
const EPISODES = [ResourceType.TVEpisode, ResourceType.WebEpisode];

// The player hands much of this on whenever it's another record: so each stays the same while its contents do.

export function usePlayerData(resource: ResourceRecord) {
  const { recommendations } = useMoreLikeThis(resource);
  const { upNextItem } = useUpNext(isEpisode(resource), EPISODES, resource);
  return useMemo(() => ({ recommendations: recommendations ?? undefined, upNextItem }), [recommendations, upNextItem]);
}

export function useOverlayProps() {
  const threshold = useAppSelector((state) => state.appConfig.configs?.upNextPercentageThreshold);
  return useMemo(
    () => ({
      autoPlayCountDownInSeconds: COUNTDOWN_SECONDS,
      postPlayThresholdInPercent: Number(threshold) || undefined,
    }),
    [threshold],
  );
}

/** The lines that a phone's player shows. Of a channel they tell the programme on air, once that's known. */
export function usePlayingMetadata(resource: ResourceRecord) {
  const onAir = usePlayerStore((state) => state.programResource) ?? resource;
  const livePlaybackMode = usePlayerStore((state) => state.livePlaybackMode);
  const details = useCurrentPlayingDetails({ resource: onAir, livePlaybackMode });
  return useMemo(() => {
    const { title, programSubtitle, result, warningText } = details;
    return { title, lines: nonBlank([programSubtitle, result, warningText]), description: onAir.getDescription() };
  }, [details, onAir]);
}

export function useEpisodesTab(resource: ResourceRecord) {
  const text = useText();
  const isPart = isEpisode(resource);
  const { episodes } = useSeasonsAndEpisodes({
    resource,
    shouldMakeInitialApiCall: isPart,
    loadsWholeSeason: true,
  });
  return useMemo(() => {
    if (!isPart || episodes.length === 0) return undefined;
    return { componentName: EPISODES_TAB, title: text('details.episodes'), props: { data: episodes } };
  }, [isPart, episodes, text]);
}
