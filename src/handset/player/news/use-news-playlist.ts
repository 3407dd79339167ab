import { useEffect, useMemo, useState } from 'react';
import { type ResourceRecord, useGetResourcesByQuery, useGetSeeAllResources } from '../../../api';
import { useLatest, useTheme } from '../../../components';
import { adaptEpisodesList } from '../../../details';
import { updatePlaylist, usePlayerStore, usePostPlayHelper } from '../../../player';
import { useAppSelector } from '../../../store';
import { getResourceByQueryParams, isNewClip } from '../../../utils';
import type { NewsPlayListProps } from '../layer-props';
import { hasNothingToControl } from '../playback-phase';

const FIRST_PAGE = { pageNumber: 1, pageSize: 30 };

/** Clips of a banner have no list of their own: the newest of all follow the one that was opened. */
function chooseClips(found: ResourceRecord[] | null, opened?: ResourceRecord): ResourceRecord[] {
  const clips = (found ?? []).filter(isNewClip);
  if (!opened || !found?.length) return clips;
  return [opened, ...clips.filter(({ id }) => id !== opened.id)];
}

/** The clips around the one that was opened from a rail. They're also what plays next, one after another. */
export function useNewsPlayList({ container, initialResource }: NewsPlayListProps) {
  const template = useAppSelector(({ appConfig }) => appConfig.configs?.topPickQueryTemplate);
  const extraParams = useMemo(() => getResourceByQueryParams(String(template ?? '')), [template]);
  const isBanner = container?.containerLayout === 'banner';
  const url = container?.containerExtraData?.[0]?.cu ?? '';

  // The film comes first; what has been asked for once stays.
  const hasPicture = usePlayerStore((state) => !hasNothingToControl(state.playbackState));
  const [isWanted, setIsWanted] = useState(false);
  if (!isWanted && hasPicture && container && isNewClip(initialResource)) setIsWanted(true);

  const seeAll = useGetSeeAllResources({
    ...FIRST_PAGE,
    url,
    extraParams,
    shouldMakeApiCall: isWanted && !isBanner && !!url,
  });
  const query = useGetResourcesByQuery({ ...FIRST_PAGE, extraParams, shouldMakeApiCall: isWanted && isBanner });
  const { data } = isBanner ? query : seeAll;
  const opened = isBanner ? initialResource : undefined;
  const clips = useMemo(() => chooseClips(data, opened), [data, opened]);

  // Only a new list may fill the queue: it's emptied for good when the player closes.
  const queue = useLatest(usePostPlayHelper().currentPlayList);
  useEffect(() => {
    if (clips.length > 0 && queue.current.length === 0) updatePlaylist(clips);
  }, [clips, queue]);

  const { selectDeviceType } = useTheme();
  const separator = selectDeviceType({ Small: 'msm' } as const, 'sm');
  return useMemo(
    () =>
      adaptEpisodesList(
        clips,
        { cardTemplate: 'cardTemplate1', noOfCardsVisible: 1, resourceSeparatorWidth: separator },
        { id: 'suggested-content', layout: 'carousel', clickAction: 'detail', contentTag: 'regular' },
      ),
    [clips, separator],
  );
}
