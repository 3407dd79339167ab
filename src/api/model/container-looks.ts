/*
 * Converts the parts of a raw rail that govern its looks: image ratios, text and scroll style,
 * overlays and sponsor. The functions are independent of each other and keep no state. A style,
 * overlay or sponsor that is absent stays absent, while absent device ratios become an empty list.
 */
import type {
  ContainerLogoOverlay,
  ContainerScrollStyle,
  ContainerSponsorData,
  ContainerTagOverlay,
  ContainerTextStyle,
  DeviceRatio,
  RawContainer,
  RawContainerSponsor,
  RawDeviceRatio,
} from '../../types';
import { recordsOf, textsOnly } from './lists';
import { getLocalizedValue } from './localized';

export const DEFAULT_IMAGE_RATIO = '0-16x9';

export const adaptDeviceRatios = (ratios: RawDeviceRatio[] | undefined): DeviceRatio[] =>
  recordsOf(ratios).map(({ dt, iar }) => ({ deviceType: dt, aspectRatio: iar }));

/**
 * Switches arrive as texts here: 'enable' gives true, and anything else, a missing value too,
 * gives false.
 */
export const adaptTextStyle = (style: RawContainer['text_style']): ContainerTextStyle | undefined =>
  style && {
    fontSize: style.font_size,
    fontStretch: style.font_stretch,
    fontStyle: style.font_style,
    fontWeight: style.font_weight,
    position: style.position,
    textOverlay: style.text_overlay === 'enable',
    transparency: style.transparency,
  };

export const adaptScrollStyle = (style: RawContainer['scroll_style']): ContainerScrollStyle | undefined =>
  style && {
    autoplay: style.autoplay === 'enable',
    direction: style.direction,
    loop: style.loop === 'enable',
    type: style.type,
  };

/**
 * Overlays spell their switch differently from the styles above: the text 'true' turns them on,
 * not 'enable'.
 */
export const adaptTagOverlay = (overlay: RawContainer['tag_overlay']): ContainerTagOverlay | undefined =>
  overlay && {
    enabled: overlay.enable === 'true',
    position: overlay.position,
    tagName: overlay.tag_name,
    transparency: overlay.transparency,
  };

export const adaptLogoOverlay = (overlay: RawContainer['logo_overlay']): ContainerLogoOverlay | undefined =>
  overlay && {
    enabled: overlay.enable === 'true',
    position: overlay.position,
    imageName: overlay.image_name,
    transparency: overlay.transparency,
  };

/**
 * isSponsorActive is worked out once, against the clock at the time of the call, so a record that
 * is kept for long doesn't follow the sponsor's period. Both ends are inclusive and a missing date
 * leaves its side open. A date that can't be parsed compares as NaN, which makes the sponsor
 * inactive.
 */
export function adaptSponsor(sponsor: RawContainerSponsor | undefined): ContainerSponsorData | undefined {
  if (!sponsor) return undefined;
  const startDate = sponsor.st_dt ? new Date(sponsor.st_dt) : undefined;
  const endDate = sponsor.ed_dt ? new Date(sponsor.ed_dt) : undefined;
  const now = Date.now();
  return {
    enable: sponsor.enable,
    isSponsorActive:
      Boolean(sponsor.enable) && (!startDate || now >= startDate.getTime()) && (!endDate || now <= endDate.getTime()),
    startDate,
    endDate,
    imageAspectRatio: sponsor.ia?.[0],
    supportedImageAspectRatios: textsOnly(sponsor.ia),
    getName: (lang = 'en') => getLocalizedValue(sponsor.lon, lang),
    getLabel: (lang = 'en') => getLocalizedValue(sponsor.loln, lang),
    getDescription: (lang = 'en') => getLocalizedValue(sponsor.lod, lang),
    sponsoredTag: sponsor.sprtg,
    spru: sponsor.spru,
  };
}
