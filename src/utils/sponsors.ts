import { CatalogDeviceType, type ContentSponsorTagType, ImageType, type ResourceRecord } from '../types';
import { ratioOfImageKind } from './aspect-ratios';
import type { ImageURIPath } from './images';
import { type Moment, timeOf } from './moments';

export interface SponsorImage {
  uri: string;
  /** "3x1" */
  aspectRatio: string;
}

interface ContainerSponsor {
  endDate?: Moment;
  supportedImageAspectRatios?: readonly string[] | null;
}

/** A sponsor without a readable end stays. */
const hasEnded = (end: Moment) => timeOf(end) <= Date.now();

const imageAt = (uri: string | undefined, aspectRatio: string): SponsorImage | undefined =>
  uri ? { uri, aspectRatio } : undefined;

/** The ratio text of a rail's sponsor image of that kind. */
export const getSponsorAspectRatioByImageType = (
  container: { sponsoredData?: ContainerSponsor | null } | null | undefined,
  imageType: ImageType,
): string | undefined => ratioOfImageKind(container?.sponsoredData?.supportedImageAspectRatios, imageType);

export const getContainerSponsorLogo = (
  containerId: string | null | undefined,
  sponsor: ContainerSponsor | null | undefined,
  imageURIPath: ImageURIPath,
  height: number,
  imageType: ImageType = ImageType.Logo,
): SponsorImage | undefined => {
  const aspectRatio = ratioOfImageKind(sponsor?.supportedImageAspectRatios, imageType);
  if (!containerId || !aspectRatio || hasEnded(sponsor?.endDate)) return undefined;
  return imageAt(imageURIPath(containerId, aspectRatio, null, imageType, null, height), aspectRatio);
};

/** The image of the record's first sponsor of that kind which is meant for these devices. */
export const getCustomSponsorImage = (
  resource: Pick<ResourceRecord, 'id' | 'updatedTime' | 'customSponsorTags'> | null | undefined,
  imageURIPath: ImageURIPath,
  height: number,
  sponsorType: ContentSponsorTagType,
  deviceTypes: readonly string[],
  imageType: ImageType,
): SponsorImage | undefined => {
  const devices: readonly string[] = [CatalogDeviceType.All, CatalogDeviceType.Default, ...deviceTypes];
  const tag = resource?.customSponsorTags?.find(
    (candidate) =>
      candidate.sponsorType === sponsorType && candidate.deviceTypes.some((type: string) => devices.includes(type)),
  );
  const aspectRatio = ratioOfImageKind(tag?.supportedImageAspectRatios, imageType);
  if (!resource?.id || !tag?.id || !aspectRatio || hasEnded(tag.sponsorEndDate)) return undefined;
  const uri = imageURIPath(resource.id, aspectRatio, null, imageType, null, height, resource.updatedTime, tag.id);
  return imageAt(uri, aspectRatio);
};
