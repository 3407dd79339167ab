/*
 * Builds the record of a rail together with the records of its items. adaptContainer fills in
 * defaults, delegates the looks to the helpers of container-looks, and lets adaptItems turn the
 * content into resources that know their place for analytics. Where the rail allows it, a see-all
 * entry is added as the last resource. The caller's getCardStyle gets a description of the raw
 * rail, not of the finished record.
 */
import type {
  CardStyleParams,
  ContainerRecord,
  GetCardStyle,
  RawContainer,
  RawResource,
  ResourceAnalyticsParams,
} from '../../types';
import {
  adaptDeviceRatios,
  adaptLogoOverlay,
  adaptScrollStyle,
  adaptSponsor,
  adaptTagOverlay,
  adaptTextStyle,
  DEFAULT_IMAGE_RATIO,
} from './container-looks';
import { asList, recordsOf } from './lists';
import { getLocalizedValue } from './localized';
import { ResourceClass } from './resource-class';
import { isSeeAllEnabled, prepareSeeAllResource } from './see-all';

export const adaptResource = (
  item: RawResource,
  container?: RawContainer,
  analyticsParams?: ResourceAnalyticsParams,
): ResourceClass => ResourceClass.fromRawData(item, container, analyticsParams);

/** The records of a list reply, each with its place in the list. */
export const adaptResources = (items: RawResource[] | undefined): ResourceClass[] =>
  recordsOf(items).map((item, resourcePosition) => adaptResource(item, undefined, { resourcePosition }));

export const adaptNoSearchResources = adaptResources;

/** `containerPosition` counts from 0 in the list that the container came in. */
export function adaptContainer(
  container: RawContainer,
  getCardStyle: GetCardStyle,
  containerPosition: number,
  appendSeeAllResource = true,
): ContainerRecord {
  // Settled once, so that the record and the card style work with the same ratio, also when the
  // default steps in.
  const imageAspectRatio = container.iar || DEFAULT_IMAGE_RATIO;
  // Held in a constant so that the check for presence below still counts inside the getTitle
  // closure.
  const seeAll = container.con_sa;
  // The layout appears twice: `layout` falls back to 'carousel', while `containerLayout` keeps
  // what was sent and may be undefined. Texts are getters that look up the language at each call.
  return {
    id: container.id ?? '',
    getTitle: (lang = 'en') => getLocalizedValue(container.lon, lang),
    getDescription: (lang = 'en') => getLocalizedValue(container.lod, lang),
    containerIndex: containerPosition,
    layout: container.lo || 'carousel',
    style: container.s || 'regular',
    contentDecorators: asList(container.con_dcr),
    resources: adaptItems(container, containerPosition, appendSeeAllResource),
    imageAspectRatio,
    deviceSpecificRatios: adaptDeviceRatios(container.diar),
    textStyle: adaptTextStyle(container.text_style),
    scrollStyle: adaptScrollStyle(container.scroll_style),
    tagOverlay: adaptTagOverlay(container.tag_overlay),
    logoOverlay: adaptLogoOverlay(container.logo_overlay),
    sponsoredData: adaptSponsor(container.spr),
    clickAction: container.click_action || 'detail',
    contentTag: container.con_tg || 'regular',
    isEditable: container.edit === true,
    cardStyle: getCardStyle(describeForCardStyle(container, imageAspectRatio, containerPosition)),
    containerType: container.src_ty,
    containerLayout: container.lo,
    containerExtraData: container.i,
    hasSeeAll: isSeeAllEnabled(container),
    cardType: container.stl,
    containerSeeAll: seeAll && {
      getTitle: (lang = 'en') => getLocalizedValue(seeAll.lon, lang),
      nu: seeAll.nu,
      type: seeAll.ty,
    },
    updatedTime: container.ut,
  };
}

function adaptItems(container: RawContainer, containerPosition: number, appendSeeAll: boolean): ResourceClass[] {
  const items = recordsOf(container.cd);
  // Leaves before the see-all step, so a rail without items stays empty instead of showing a lone
  // see-all entry.
  if (items.length === 0) return [];
  // Analytics names are read in English whatever language the viewer uses; without an English text
  // the first one present serves.
  const containerName = getLocalizedValue(container.lon, 'en');
  const place = (resourcePosition: number): ResourceAnalyticsParams => ({
    containerPosition,
    resourcePosition,
    containerID: container.id ?? '',
    containerName,
    containerLayout: container.lo,
  });

  // map makes a new array, so the push below doesn't reach the raw list, which recordsOf may hand
  // back as it is.
  const resources = items.map((item, position) => adaptResource(item, container, place(position)));
  if (appendSeeAll && container.lo !== 'banner' && isSeeAllEnabled(container)) {
    const seeAll = ResourceClass.fromAdaptedData(prepareSeeAllResource(container), undefined, container);
    // Must run before the push, while the length is still the next free position: with 10 items at
    // 0 to 9, the see-all entry gets 10.
    seeAll.analyticsParams = place(resources.length);
    resources.push(seeAll);
  }
  return resources;
}

/**
 * Describes the rail by its first raw item. The count is that of the raw list, so it leaves out
 * the see-all entry and still includes entries that adaptItems drops.
 */
const describeForCardStyle = (
  container: RawContainer,
  aspectRatio: string,
  containerIndex: number,
): CardStyleParams => ({
  styleType: container.stl,
  containerType: container.src_ty,
  containerLayout: container.lo,
  resourceContainerType: container.cd?.[0]?.ty,
  aspectRatio,
  containerIndex,
  resourceType: container.cd?.[0]?.cty,
  containerCardStyle: container.s,
  contentDecorators: container.con_dcr,
  noOfResources: container.cd?.length,
});
