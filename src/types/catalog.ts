import type { ContainerRecord } from './container-record';
import type { CatalogDeviceType, ContainerType } from './content';

export interface CatalogPagination {
  currentPage: number;
  pageSize: number;
  totalItems: number;
  totalPages: number;
}

export interface SeoInfo {
  canonicalUrl?: string;
  imageUrl?: string;
  pageUrl?: string;
  getTitle: (lang?: string) => string;
  getDescription: (lang?: string) => string;
  getKeywords: (lang?: string) => string | string[];
  openGraph: { siteName?: string; type?: string };
}

export interface CatalogTab {
  id: string;
  getTitle: (lang?: string) => string;
  urlName: string;
  startDate: Date;
  endDate: Date;
  containers: ContainerRecord[];
  pagination?: CatalogPagination;
  seo?: SeoInfo;
  applicability?: { languages?: string[]; deviceTypes?: CatalogDeviceType[]; regions?: string[] };
  /** Which personal rails the tab shows. */
  personalizedContainerTypes?: ContainerType[];
}
