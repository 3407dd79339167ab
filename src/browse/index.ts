export type { BrowseCatalogProps } from './BrowseCatalog';
export type { BrowseSDKConfig, FocusEffectHook } from './browse-config';
export { BrowseSDK, BrowseSDKInstance } from './browse-sdk';
export { Catalog } from './catalog/Catalog';
export type { CatalogHandle, CatalogProps, PressHandler, RefreshContainersConfig } from './catalog/types';
export {
  CatalogCollectionsTemplate,
  type CatalogCollectionsTemplateProps,
} from './collections/CatalogCollectionsTemplate';
export { CatalogGrid, type CatalogGridProps } from './collections/CatalogGrid';
export type { CollectionsGridTemplateProps } from './collections/CollectionsGridTemplate';
export { type HomeStore, useHomeStore, useHomeStore as homeStore } from './home-store';
export { HeroLayout } from './television/HeroLayout';
export { TvBrowseTemplate } from './television/TvBrowseTemplate';
export type { TvCategory } from './television/TvCategoriesTemplate';
export { TvOsCategoriesScreen } from './television/TvOsCategoriesScreen';
export type { RenderResourceMeta, TvBrowseTemplateProps, TvPressHandler } from './television/types';
