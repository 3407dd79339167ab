/*
 * Prepares what a cast needs to know about a resource: the picture to show and the values to
 * report. Both functions only read, the first from the resource and the second from the
 * application's store as well. Linear and other content part ways early in the choice of picture,
 * because a programme on a channel has fallbacks that lead to the channel's logo.
 */
import { getProfileType } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { getProgramImage } from '../../components';
import { getShowId, getVideoId, getVideoStreamType } from '../../overrides';
import type { CastImageProps } from '../../player';
import { store } from '../../store';
import { AspectRatio, ImageType, ResourceType } from '../../types';
import { isAspectRatioSupportedByImageType, isEpisode, isLinear, isMovie, isSeries } from '../../utils';

const CAST_IMAGE = { width: 720, aspectRatio: '16x9' };

/** The picture that the receiving device shows. Nothing leaves the choice to the player. */
export const getCastImagePropsWEXA = (resource: ResourceRecord): CastImageProps | undefined => {
  const { programInfo, channelInfo } = resource;
  const poster = { ...CAST_IMAGE, imageType: ImageType.Poster };
  if (!isLinear(resource)) {
    // Content that isn't linear has no fallback: without a 16:9 poster the result is undefined.
    return isAspectRatioSupportedByImageType(resource, ImageType.Poster, AspectRatio._16by9) ? poster : undefined;
  }
  // For linear content the order goes from the most to the least specific: the programme's own
  // image, the poster of the linked content, then the channel's logo.
  const imageUrl = getProgramImage(resource, AspectRatio._16by9);
  if (imageUrl) return { imageUrl };
  if (programInfo?.linkedIdentifier) return { ...poster, imageId: programInfo.linkedIdentifier };
  // `||` rather than `??`, so an empty id also passes on to the next; the resource's own id comes
  // last.
  const channelId = programInfo?.channelId || resource.channelId || channelInfo?.id || resource.id;
  return { ...CAST_IMAGE, imageType: ImageType.Logo, imageId: channelId };
};

const hasCallSign = ({ contentType }: ResourceRecord) =>
  contentType === ResourceType.Channel || contentType === ResourceType.Airing;

/** What the receiving device reports about a cast. Fields without a value aren't sent. */
export const getCastAnalyticsConfigWEXA = async (
  resource: ResourceRecord,
): Promise<Record<string, string | undefined>> => {
  // The store is read once, at the call, so a later change of profile doesn't reach a report
  // already built. Below, `|| undefined` turns false and empty text into a missing value, while
  // `?? ''` keeps the field with empty text.
  const { localization, user } = store.getState();
  const language = localization.appLanguage || 'en';
  const { contentType, seriesInfo, programInfo, channelInfo } = resource;
  const title = resource.getTitle?.(language) ?? '';
  const channelTitle = channelInfo?.getTitle?.(language) ?? '';
  return {
    member_id: user.userAccount?.accountId,
    profile_id: user.selectedProfileId,
    profile_type: user.selectedProfile && (getProfileType(user.selectedProfile) || undefined),
    callSign: (hasCallSign(resource) && channelInfo?.callSign) || undefined,
    externalSeriesIdentifier: getShowId(resource),
    externalId: getVideoId(resource),
    seriesName: isSeries(resource) ? title : (seriesInfo?.getSeriesTitle?.(language) ?? ''),
    title: (isLinear(resource) && channelTitle) || title,
    channelTitle,
    programName: programInfo?.getTitle?.(language) ?? '',
    episodeTitle: isEpisode(resource) ? title : undefined,
    seasonNumber: seriesInfo?.seasonNumber?.toString(),
    episodeNumber: isEpisode(resource) ? seriesInfo?.episodeNumber?.toString() : undefined,
    video_stream_type: getVideoStreamType(resource),
    contentType,
    content_package: (isMovie(resource) && resource.getProductionHouse?.('en')[0]) || '',
  };
};
