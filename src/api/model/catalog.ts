import type {
  CatalogDeviceType,
  CatalogPagination,
  CatalogTab,
  ContainerType,
  GetCardStyle,
  LocalizedText,
  LocalizedTexts,
  RawContainer,
  SeoInfo,
} from '../../types';
import type { ContentServiceEnvelope } from '../client/types';
import { adaptContainer } from './container';
import { listOnly, recordsOf } from './lists';
import { getLocalizedValue } from './localized';

interface RawPagination {
  start: number;
  rows: number;
  count: number;
}

interface RawSeo {
  cau?: string;
  iu?: string;
  pu?: string;
  lon?: LocalizedText;
  lod?: LocalizedText;
  lok?: LocalizedTexts;
  og?: { sn?: string; ty?: string };
}

interface RawTab {
  id: string;
  lon?: LocalizedText;
  nu?: string;
  st_dt?: string;
  ed_dt?: string;
  c?: RawContainer[];
  pagination?: RawPagination;
  seo?: RawSeo;
  appliesif?: { acl?: string[]; dt?: CatalogDeviceType[]; reg?: string[] };
  c_src_ty_list?: ContainerType[];
}

export interface RawCatalog {
  id: string;
  key?: string;
  lon?: LocalizedText;
  score?: number;
  st?: string;
  ct?: string;
  st_dt?: string;
  ed_dt?: string;
  ut?: string;
  ty?: string;
  t?: RawTab[];
  seo?: RawSeo;
}

export interface StorefrontCatalog {
  id: string;
  key?: string;
  getTitle: (lang?: string) => string;
  score?: number;
  status?: string;
  createdAt: Date;
  startDate: Date;
  endDate: Date;
  updatedAt: Date;
  type?: string;
  tabs: CatalogTab[];
  /** The paging of the first tab that has one. */
  pagination?: CatalogPagination;
  seo?: SeoInfo;
}

export interface CatalogResponse {
  requestInfo: { source?: string; isSuccess: boolean; message?: string; timestamp: Date; trackingId?: string };
  catalog: StorefrontCatalog;
}

/** An absent date becomes an invalid one, which its readers test for. */
const toDate = (value: string | undefined) => new Date(value ?? Number.NaN);

export function adaptCatalogResponse(
  { header, data }: ContentServiceEnvelope<RawCatalog>,
  getCardStyle: GetCardStyle,
): CatalogResponse {
  return {
    requestInfo: {
      source: header.source,
      isSuccess: header.code === 0,
      message: header.message,
      timestamp: toDate(header.system_time),
      trackingId: header.tracking_id,
    },
    catalog: {
      id: data.id,
      key: data.key,
      getTitle: (lang = 'en') => getLocalizedValue(data.lon, lang),
      score: data.score,
      status: data.st,
      createdAt: toDate(data.ct),
      startDate: toDate(data.st_dt),
      endDate: toDate(data.ed_dt),
      updatedAt: toDate(data.ut),
      type: data.ty,
      tabs: recordsOf(data.t).map((tab) => adaptTab(tab, getCardStyle)),
      pagination: adaptPagination(recordsOf(data.t).find((tab) => tab.pagination)?.pagination),
      seo: adaptSeo(data.seo),
    },
  };
}

const adaptTab = (tab: RawTab, getCardStyle: GetCardStyle): CatalogTab => ({
  id: tab.id,
  getTitle: (lang = 'en') => getLocalizedValue(tab.lon, lang),
  urlName: tab.nu || '',
  startDate: toDate(tab.st_dt),
  endDate: tab.ed_dt ? new Date(tab.ed_dt) : new Date(),
  containers: recordsOf(tab.c).map((container, position) => adaptContainer(container, getCardStyle, position)),
  pagination: adaptPagination(tab.pagination),
  seo: adaptSeo(tab.seo),
  applicability: tab.appliesif && {
    languages: tab.appliesif.acl,
    deviceTypes: tab.appliesif.dt,
    regions: tab.appliesif.reg,
  },
  personalizedContainerTypes: listOnly(tab.c_src_ty_list),
});

const adaptPagination = (pagination: RawPagination | undefined): CatalogPagination | undefined =>
  pagination && {
    currentPage: pagination.start,
    pageSize: pagination.rows,
    totalItems: pagination.count,
    totalPages: Math.ceil(pagination.count / pagination.rows),
  };

const adaptSeo = (seo: RawSeo | undefined): SeoInfo | undefined =>
  seo && {
    canonicalUrl: seo.cau,
    imageUrl: seo.iu,
    pageUrl: seo.pu,
    getTitle: (lang = 'en') => getLocalizedValue(seo.lon, lang),
    getDescription: (lang = 'en') => getLocalizedValue(seo.lod, lang),
    // the language's own keywords as they were sent: no other language, and a single text stays one
    getKeywords: (lang = 'en') => recordsOf(seo.lok).find((entry) => entry.lang === lang)?.n || [],
    openGraph: { siteName: seo.og?.sn, type: seo.og?.ty },
  };
