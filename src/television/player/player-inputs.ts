import { useMemo } from 'react';
import type { ResourceRecord } from '../../api';
import { useMoreLikeThis, useSeasonsAndEpisodes } from '../../details';
import { useText } from '../../localization';
import { useUpNext } from '../../player';
import { useAppSelector } from '../../store';
import { ResourceType } from '../../types';
import { getPlayingDetails, isEpisode } from '../../utils';
import { EPISODES_TAB } from './tabs';

const COUNTDOWN_SECONDS = 15;
const EPISODES = [ResourceType.TVEpisode, ResourceType.WebEpisode];
const NO_WORDS = { separator: ' ', words: {} };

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

export const usePlayingMetadata = (resource: ResourceRecord) =>
  useMemo(() => ({ title: getPlayingDetails(resource, NO_WORDS).title }), [resource]);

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
