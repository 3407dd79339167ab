import type { RawEntitlement } from '../../types';
import { recordsOf } from './lists';

const FREE_PACKAGE = 'urn:package:free';

const offersFreePackage = ({ sp }: RawEntitlement) =>
  sp === FREE_PACKAGE || (Array.isArray(sp) && sp.includes(FREE_PACKAGE));

/** Whether a service item needs a purchase: true unless an entitlement offers the free package. */
export const isContentPremium = (entitlements: RawEntitlement[] | undefined): boolean =>
  !Array.isArray(entitlements) || !recordsOf(entitlements).some(offersFreePackage);

/** The same test as a content record makes it: an item without entitlements isn't premium. */
export const isRecordPremium = (entitlements: RawEntitlement[] | undefined): boolean =>
  Array.isArray(entitlements) ? entitlements.length > 0 && isContentPremium(entitlements) : Boolean(entitlements);
