import { type LocalizedText, type SystemMessageFrequency, SystemMessageStage } from '../../types';
import { asList, isRecord, recordsOf } from './lists';
import { getLocalizedValue } from './localized';

interface RawVersionCondition {
  oper?: string;
  ver?: { mjr?: number; mnr?: number; rvr?: number; bld?: number };
}

export interface RawSystemMessage {
  id?: string;
  app_ver?: RawVersionCondition[];
  os_ver?: RawVersionCondition[];
  ct?: string;
  cty?: string;
  frq?: SystemMessageFrequency;
  ia?: string[];
  lon?: LocalizedText;
  lod?: LocalizedText;
  loiat?: LocalizedText;
  ntf_cta?: { cta_act: string; cta_txt: string }[];
  ntf_dt?: string[];
  ntf_st_dt?: string;
  ntf_ed_dt?: string;
  ntf_lz?: number;
  ntf_stg?: SystemMessageStage;
  ty?: string;
  prd?: string[];
  st?: string;
  urn?: string;
}

/** The message applies to versions that stand in this relation ("=", "<", "<=", ">", ">=") to the given one. */
export interface VersionCondition {
  operator: string;
  version: { majorVersion?: number; minorVersion?: number; revisionVersion?: number; buildNumber?: number };
}

export interface SystemMessageRecord {
  id: string;
  applicableAppVersion: VersionCondition[];
  applicableOsVersions: VersionCondition[];
  createdTime?: Date;
  contentType: string;
  frequency?: SystemMessageFrequency;
  supportedImageAspectRatios: string[];
  getDescription: (lang?: string) => string;
  getTitle: (lang?: string) => string;
  getImageAltText: (lang?: string) => string;
  actions: { action: string; text: string }[];
  applicableDeviceTypes: string[];
  startDate?: Date;
  endDate?: Date;
  lookupOrder: number;
  stage: SystemMessageStage;
  isDismissible: boolean;
  products: string[];
  publicationStatus: string;
  notificationType: string;
  uniqueResourceName: string;
}

const DISMISSIBLE = 'dismissible';

const toDate = (value: string | undefined) => (value ? new Date(value) : undefined);

/** An incomplete condition holds for no version. Were it left out, the message would be for everybody. */
const adaptVersions = (conditions: RawVersionCondition[] | undefined): VersionCondition[] =>
  [conditions ?? []].flat().map((condition) => {
    const { oper = '', ver }: RawVersionCondition = isRecord(condition) ? condition : {};
    const { mjr, mnr, rvr, bld } = ver ?? {};
    const isComplete = [mjr, mnr, rvr, bld].some((part) => part !== undefined);
    return {
      operator: isComplete ? oper : '',
      version: { majorVersion: mjr, minorVersion: mnr, revisionVersion: rvr, buildNumber: bld },
    };
  });

export const adaptSystemMessage = (message: RawSystemMessage): SystemMessageRecord => ({
  id: message.id ?? '',
  applicableAppVersion: adaptVersions(message.app_ver),
  applicableOsVersions: adaptVersions(message.os_ver),
  createdTime: toDate(message.ct),
  contentType: message.cty ?? 'notification',
  frequency: message.frq,
  supportedImageAspectRatios: asList(message.ia),
  getDescription: (lang = 'en') => getLocalizedValue(message.lod, lang),
  getTitle: (lang = 'en') => getLocalizedValue(message.lon, lang),
  getImageAltText: (lang = 'en') => getLocalizedValue(message.loiat, lang),
  actions: recordsOf(message.ntf_cta).map(({ cta_act, cta_txt }) => ({ action: cta_act, text: cta_txt })),
  applicableDeviceTypes: asList(message.ntf_dt),
  startDate: toDate(message.ntf_st_dt),
  endDate: toDate(message.ntf_ed_dt),
  lookupOrder: message.ntf_lz ?? 0,
  stage: message.ntf_stg ?? SystemMessageStage.Launch,
  isDismissible: !message.ty || message.ty === DISMISSIBLE,
  products: asList(message.prd),
  publicationStatus: message.st ?? '',
  notificationType: message.ty ?? DISMISSIBLE,
  uniqueResourceName: message.urn ?? '',
});
