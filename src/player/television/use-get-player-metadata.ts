import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { ResourceRecord } from '../../api';
import { useLocalizedTexts } from '../../components';
import type { ContextualAction, PlayerMetadata } from '../../platform/native';
import { AspectRatio, PlayerMarkerType } from '../../types';
import { aspectRatioAsString, getRatingAdvisory, useUtils } from '../../utils';
import { getSkipMarker } from '../skip/get-skip-marker';
import type { TvOSPlayerProps } from './types';

/** Of the window's width. */
const ARTWORK_WIDTH = 0.3;

/** The markers that the shell offers to skip, with the texts of their buttons. */
const SKIPPED = [
  [PlayerMarkerType.SkipIntro, 'skipIntro'],
  [PlayerMarkerType.SkipRecap, 'skipRecap'],
] as const;

/** What the shell's panel says about the film, and the buttons that it may offer. */
export function useGetPlayerMetaData(resource: ResourceRecord, playing: TvOSPlayerProps['currentPlayingMetadata']) {
  const { imageURIPath } = useUtils();
  const { width } = useWindowDimensions();
  const { getString } = useLocalizedTexts();

  const infoMetaData = useMemo((): PlayerMetadata => {
    const { id, channelId, updatedTime, rating, advisory } = resource;
    const { title = '', lines, description } = playing ?? {};
    const ratio = aspectRatioAsString(AspectRatio._16by9);
    return {
      title,
      lines,
      contentId: id,
      description: description || resource.getDescription() || title,
      artworkUrl: imageURIPath(channelId || id, ratio, width * ARTWORK_WIDTH, null, null, null, updatedTime),
      rating: getRatingAdvisory(rating, advisory),
    };
  }, [resource, playing, imageURIPath, width]);

  const contextualMetaData = useMemo(
    () =>
      SKIPPED.flatMap(([type, text]): ContextualAction[] => {
        const marker = getSkipMarker(resource.markers ?? [], type);
        if (!marker) return [];
        return [{ title: getString('uiLibrary', text), startTime: marker.startTime, endTime: marker.endTime, type }];
      }),
    [resource, getString],
  );
  return { infoMetaData, contextualMetaData };
}
