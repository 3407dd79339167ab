import { useEffect, useMemo, useState } from 'react';
import { useLatest, useTheme } from '../../../components';
import { adaptEpisodesList } from '../../../details';
import { updatePlaylist, usePlayerStore, usePostPlayHelper } from '../../../player';
import { useNewsClips } from '../../../screens';
import { isNewClip } from '../../../utils';
import type { NewsPlayListProps } from '../layer-props';
import { hasNothingToControl } from '../playback-phase';

/** The clips around the one that was opened from a rail. They're also what plays next, one after another. */
export function useNewsPlayList({ container, initialResource }: NewsPlayListProps) {
  // The film comes first; what has been asked for once stays.
  const hasPicture = usePlayerStore((state) => !hasNothingToControl(state.playbackState));
  const [isWanted, setIsWanted] = useState(false);
  if (!isWanted && hasPicture && container && isNewClip(initialResource)) setIsWanted(true);

  const found = useNewsClips(isWanted, container);
  // A banner's clip may stand anywhere among the newest, which all follow it.
  const opened = container?.containerLayout === 'banner' ? initialResource : undefined;
  const clips = useMemo(
    () => (opened && found.length > 0 ? [opened, ...found.filter(({ id }) => id !== opened.id)] : found),
    [found, opened],
  );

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
