import { useMemo } from 'react';
import type { ResourceRecord } from '../../api';
import { useMoreLikeThis, useSeasonsAndEpisodes } from '../../details';
import { useText } from '../../localization';
import type { PlayedContainer } from '../../navigation';
import { usePlayerStore, useUpNext } from '../../player';
import { useNewsClips } from '../../screens';
import { useAppSelector, useCurrentPlayingDetails } from '../../store';
import { ResourceType } from '../../types';
import { isEpisode, isNewClip, nonBlank } from '../../utils';
import { CLIPS_TAB, EPISODES_TAB } from './tab-names';

const COUNTDOWN_SECONDS = 15;
const EPISODES = [ResourceType.TVEpisode, ResourceType.WebEpisode];

// The player hands much of this on whenever it's another record: so each stays the same while its contents do.

/** What plays one after the other. */
export interface ClipList {
  clips: ResourceRecord[];
  next?: ResourceRecord;
  container?: PlayedContainer;
}

/** The news clips among which this one was opened. */
export function useClipList(resource: ResourceRecord, container?: PlayedContainer): ClipList | undefined {
  const clips = useNewsClips(!!container && isNewClip(resource), container);
  return useMemo(() => {
    if (clips.length === 0) return undefined;
    return { clips, next: clips[clips.findIndex(({ id }) => id === resource.id) + 1], container };
  }, [clips, resource.id, container]);
}

export function usePlayerData(resource: ResourceRecord, list?: ClipList) {
  const { recommendations } = useMoreLikeThis(resource);
  const { upNextItem } = useUpNext(isEpisode(resource), EPISODES, resource);
  return useMemo(
    () => ({
      recommendations: recommendations ?? undefined,
      upNextItem: list?.next ?? upNextItem,
      playlist: list?.clips,
    }),
    [recommendations, upNextItem, list],
  );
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

/** Of what belongs with the film: the episodes of its season, or the other clips. */
export function useListTab(resource: ResourceRecord, list?: ClipList) {
  const text = useText();
  const isPart = isEpisode(resource);
  const { episodes } = useSeasonsAndEpisodes({
    resource,
    shouldMakeInitialApiCall: isPart,
    loadsWholeSeason: true,
  });
  return useMemo(() => {
    if (list) return { componentName: CLIPS_TAB, title: text('player.watchMore'), props: { data: list } };
    if (!isPart || episodes.length === 0) return undefined;
    return { componentName: EPISODES_TAB, title: text('details.episodes'), props: { data: episodes } };
  }, [list, isPart, episodes, text]);
}
