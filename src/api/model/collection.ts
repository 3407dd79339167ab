/*
 * Turns a content item that also carries a page of rails into one record. The item itself goes
 * through adaptResource, its rails through adaptContainer, and the page's own look is added with
 * defaults for what is missing. Card styles come from the caller's getCardStyle, which is handed
 * down to the rails.
 */
import type {
  ContainerRecord,
  DeviceRatio,
  GetCardStyle,
  RawContainer,
  RawDeviceRatio,
  RawResource,
  ResourceRecord,
} from '../../types';
import { adaptContainer, adaptResource } from './container';
import { adaptDeviceRatios, DEFAULT_IMAGE_RATIO } from './container-looks';
import { recordsOf } from './lists';

/** A content item that is also a page of rails. */
export interface RawCollection extends RawResource {
  bgc?: string;
  con_tg?: string;
  diar?: RawDeviceRatio[];
  iar?: string;
  lo?: string;
  s?: string;
  stl?: string;
  c?: RawContainer[];
}

export interface CollectionRecord extends ResourceRecord {
  backgroundColor?: string;
  contentTag: string;
  deviceSpecificRatios: DeviceRatio[];
  imageAspectRatio: string;
  containerLayout?: string;
  style: string;
  cardType?: string;
  containers: ContainerRecord[];
}

export function adaptCollection(item: RawCollection, getCardStyle: GetCardStyle, position: number): CollectionRecord {
  const resource = adaptResource(item);
  // The order matters: analyticsParams stands after the spread, so the collection's own place and
  // name win over what the resource brought. Rails are numbered after entries that aren't records
  // are dropped: for [a, null, b], b gets index 1.
  return {
    ...resource,
    backgroundColor: item.bgc,
    contentTag: item.con_tg || 'regular',
    deviceSpecificRatios: adaptDeviceRatios(item.diar),
    imageAspectRatio: item.iar || DEFAULT_IMAGE_RATIO,
    containerLayout: item.lo,
    style: item.s || 'regular',
    cardType: item.stl,
    containers: recordsOf(item.c).map((container, index) => adaptContainer(container, getCardStyle, index)),
    analyticsParams: {
      resourcePosition: position,
      collectionID: resource.id,
      collectionName: resource.getTitle('en'),
    },
  };
}

export const adaptCollections = (items: RawCollection[] | undefined, getCardStyle: GetCardStyle): CollectionRecord[] =>
  recordsOf(items).map((item, position) => adaptCollection(item, getCardStyle, position));
