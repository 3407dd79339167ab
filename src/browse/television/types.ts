import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import type { KsHeroProps } from '../../components';
import type { PersonalizationOptions } from '../../personalization';
import type { ContentDecoratorType } from '../../types';
import type { FocusEffectHook } from '../browse-config';
import type { RefreshContainersConfig } from '../catalog/types';

/** Where the remote's focus is on a browse page. */
export type FocusArea = 'hero-card' | 'catalog' | 'catalog-category' | 'grid';

export type RenderResourceMeta = (
  area: string,
  resource: Partial<ResourceRecord>,
  metaTop?: number,
  container?: ContainerRecord,
) => ReactNode;

export type TvPressHandler = (press: { resource: ResourceRecord; container?: ContainerRecord }) => void;

interface PageProps {
  /** Names a record of the theme's browse templates. */
  templateId?: string;
  onResourcePress?: TvPressHandler;
  previewEnable?: boolean;
  /** Width divided by height. */
  previewAspectRatio?: number;
  /** The hero's style for the first container's decorator. Without it a page has no hero of its own data. */
  heroCardStyleMapping?: (decorator?: ContentDecoratorType) => string | undefined;
  heroContainerOverride?: ContainerRecord;
  showHeroResourcePreview?: boolean;
  autoPlay?: boolean;
  /** Milliseconds. */
  autoPlayInterval?: number;
  heroFocusTriggerOffset?: number;
  /** Of the catalog with a hero. */
  topPositionStyle?: StyleProp<ViewStyle>;
  /** Of the catalog without one. */
  heroBannerTop?: StyleProp<ViewStyle>;
  /** "2x3" */
  gridAspectRatio?: string;
  /** The focus nears the end. */
  onEndReached?: () => void;
  /** "collections": the page stands beside no drawer. */
  tag?: string;
  headerComponent?: ReactElement;
  renderResourceMeta?: RenderResourceMeta;
  usePersonalization?: (options?: PersonalizationOptions) => unknown;
  userPersonalizationProps?: PersonalizationOptions;
  useFocusEffect?: FocusEffectHook;
  /** How often the containers of a kind are asked for again. */
  refreshContainersConfig?: RefreshContainersConfig;
  /** True keeps the page still for this record. */
  preventCatalogAnimationCallback?: (resource: Partial<ResourceRecord>) => boolean;
  onHeroVisibilityChange?: (isHeroFocused: boolean) => void;
  showCollectionLogo?: boolean;
}

export type TvBrowseTemplateProps = PageProps &
  (
    | { catalogType?: 'default'; data?: readonly ContainerRecord[] }
    | { catalogType: 'grid'; data?: readonly ResourceRecord[] }
  );

/** What pages hand on to the template without looking at it. */
export type TvPageProps = PageProps;

export type HeroRecord = Parameters<NonNullable<KsHeroProps['onFocus']>>[0];
