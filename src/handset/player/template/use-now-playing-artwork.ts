import { useCallback } from 'react';
import type { ResourceRecord } from '../../../api';
import { getAiringImageUrl } from '../../../application';
import { useTheme } from '../../../components';
import { ImageType } from '../../../types';
import { getAspectRatioByImageType, isLinear, useUtils } from '../../../utils';

const WIDTH = 200;

/** The picture that the system shows of what plays. */
export function useNowPlayingArtwork() {
  const { imageURIPath } = useUtils();
  const width = useTheme().scale(WIDTH);
  return useCallback(
    (item: ResourceRecord): string => {
      if (isLinear(item)) return getAiringImageUrl(item, imageURIPath, width).url ?? '';
      const ratio = getAspectRatioByImageType(item, ImageType.Poster) || '2x3';
      return imageURIPath(item.id, ratio, width, ImageType.Poster, null, null, item.updatedTime) ?? '';
    },
    [imageURIPath, width],
  );
}
