import { PixelRatio } from 'react-native';
import { device } from '../platform/device';
import { CatalogDeviceType, DeviceType, ImageType, type ResourceRecord } from '../types';
import { aspectRatioFromString, ratioOfImageKind } from './aspect-ratios';
import { getCurrentDeviceTypeSync } from './device';
import { type UtilsPreferences, utilsConfigure, utilsPreferenceStore } from './preferences';
import { isConvertibleToNumber } from './values';

type WithImages = Partial<Pick<ResourceRecord, 'supportedImageAspectRatios'>> | null | undefined;

interface ResizedImage {
  imageResizerEndpoint: string;
  imagePath: string;
  imageId: string;
  /** "16x9" */
  aspectRatio: string;
  imageType?: ImageType | null;
  width?: number | null;
  height?: number | null;
  /** Makes a changed image a new address, so that no cache keeps the old one. */
  updatedTime?: string | number | null;
  sponsorTag?: string | null;
  format?: string | null;
}

/** The one place that knows how the resizing service forms its addresses. */
const resizedImageAddress = (image: ResizedImage): string => {
  const path = [image.imagePath, image.imageId, `${image.imageType ?? ImageType.Poster}-${image.aspectRatio}`];
  const query = Object.entries({
    width: image.width && Math.round(image.width),
    height: image.height && Math.round(image.height),
    ut: image.updatedTime,
    spr: image.sponsorTag,
    fmt: image.format,
  }).flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  const address = [image.imageResizerEndpoint.replace(/\/+$/, ''), ...path.map(encodeURIComponent)].join('/');
  return query.length > 0 ? `${address}?${query.join('&')}` : address;
};

/** More pixels to a point than these cost bytes, and nobody sees them. */
const MAX_PIXEL_RATIO = 3;
const inPixels = (points?: number | null) => points && points * Math.min(PixelRatio.get(), MAX_PIXEL_RATIO);

/** The address of an image that something other than this screen shows, with its size in pixels. */
export const imageResizerUri = (
  imageResizerEndpoint: string,
  imagePath: string,
  imageId: string,
  aspectRatio: string,
  imageType: ImageType,
  width?: number,
  height?: number,
  updatedTime?: string | number,
): string =>
  resizedImageAddress({
    imageResizerEndpoint,
    imagePath,
    imageId,
    aspectRatio,
    imageType,
    width,
    height,
    updatedTime,
  });

/** Gives the address of a record's image, sized in points, or nothing while the image service isn't known. */
export type ImageURIPath = (
  id: string | null | undefined,
  aspectRatio: string,
  width?: number | null,
  imageType?: ImageType | null,
  unused?: null,
  height?: number | null,
  updatedTime?: string | number | null,
  sponsorTag?: string | null,
  format?: string | null,
) => string | undefined;

const createImageURIPath =
  ({ imageResizerEndpoint, imagePath }: UtilsPreferences): ImageURIPath =>
  (imageId, aspectRatio, width, imageType, _unused, height, updatedTime, sponsorTag, format) =>
    imageId && imageResizerEndpoint
      ? resizedImageAddress({
          imageResizerEndpoint,
          imagePath,
          imageId,
          aspectRatio,
          imageType,
          width: inPixels(width),
          height: inPixels(height),
          updatedTime,
          sponsorTag,
          format,
        })
      : undefined;

let utilities: { preferences: UtilsPreferences; imageURIPath: ImageURIPath; utilsConfigure: typeof utilsConfigure };

/** One record for as long as the settings stay, so that callers can depend on `imageURIPath`. */
const utilitiesFor = (preferences: UtilsPreferences) => {
  if (utilities?.preferences !== preferences) {
    utilities = { preferences, imageURIPath: createImageURIPath(preferences), utilsConfigure };
  }
  return utilities;
};
export const useUtils = (): { imageURIPath: ImageURIPath; utilsConfigure: typeof utilsConfigure } =>
  utilitiesFor(utilsPreferenceStore());

/** An image kind from its name ("Banner") or its number as text ("2"). */
export const imageTypeFromString = (text?: string | null): ImageType | undefined => {
  if (!text) return undefined;
  if (Object.hasOwn(ImageType, text)) return ImageType[text as keyof typeof ImageType];
  return isConvertibleToNumber(text) ? Object.values(ImageType).find((type) => type === Number(text)) : undefined;
};

/** The ratio text ("2x3") of the record's image of that kind. */
export const getAspectRatioByImageType = (resource: WithImages, imageType: ImageType): string | undefined =>
  ratioOfImageKind(resource?.supportedImageAspectRatios, imageType);

export const isAspectRatioSupportedByImageType = (
  resource: WithImages,
  imageType: ImageType,
  ratio: number | string,
): boolean => {
  const prefix = `${imageType}-`;
  const hasRatio = (key: string) =>
    typeof ratio === 'number'
      ? key.startsWith(prefix) && aspectRatioFromString(key.slice(prefix.length)) === ratio
      : key === prefix + ratio;
  return Boolean(resource?.supportedImageAspectRatios?.some(hasRatio));
};

interface RailImageRatios {
  imageAspectRatio?: string;
  deviceSpecificRatios?: readonly { deviceType?: string; aspectRatio?: string }[] | null;
}

/** The image-ratio key ("0-16x9") that a rail uses on this device. */
export const getImageAspectRatio = ({ imageAspectRatio, deviceSpecificRatios }: RailImageRatios) => {
  const ratioFor = (type: CatalogDeviceType) => deviceSpecificRatios?.find((entry) => entry.deviceType === type);
  const isTablet = getCurrentDeviceTypeSync() === DeviceType.Tablet;
  const handheld = isTablet ? CatalogDeviceType.Tablet : CatalogDeviceType.Mobile;
  const own = ratioFor(device.isTV ? CatalogDeviceType.TV : handheld) ?? ratioFor(CatalogDeviceType.Default);
  return own ? own.aspectRatio : imageAspectRatio;
};
