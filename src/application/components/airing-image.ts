import type { ResourceRecord } from '../../api';
import { getProgramImage } from '../../components';
import type { ImageURIPath } from '../../utils';

/** The image of an airing or channel, and whether it shows the programme: else it's the channel's. */
export function getAiringImageUrl(
  resource: ResourceRecord | undefined,
  imageURIPath: ImageURIPath,
  width: number,
  ratio = '16x9',
): { isProgramImage: boolean; url?: string } {
  const { programInfo, updatedTime } = resource ?? {};
  const address = (id: string | undefined) => imageURIPath(id, ratio, width, null, null, null, updatedTime);

  const own = resource && getProgramImage(resource, 16 / 9);
  if (own) return { isProgramImage: true, url: own };
  if (programInfo?.linkedIdentifier) return { isProgramImage: true, url: address(programInfo.linkedIdentifier) };
  return {
    isProgramImage: false,
    url: address(resource?.channelId || resource?.channelInfo?.id || programInfo?.channelId),
  };
}
