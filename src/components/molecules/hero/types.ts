import type { ReactNode, Ref } from 'react';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import type { RailProps } from '../../organisms/rail/types';
import type { GradientToken } from '../../theme';
import type { KsResourceCardProps } from '../resource-card/types';

export interface HeroHandle {
  requestTVFocus: () => void;
  /** Whether the first style draws its preview picture. The other styles have none. */
  hidePreviewImage?: (show: boolean) => void;
}

type HeroRecord = Partial<ResourceRecord> | KsResourceCardProps;

export interface KsHeroProps {
  heroStyle?: string;
  heroContainer?: ContainerRecord;
  onFocus?: (resource: HeroRecord, containerIndex?: number, container?: ContainerRecord, index?: number) => void;
  onPressResource?: RailProps['onPressResource'];
  renderResourceMeta?: (key: string, resource: HeroRecord, metaTop?: number, container?: ContainerRecord) => ReactNode;
  /** The width of the closed menu when absent. */
  leftPadding?: number;
  // Of the first style.
  imagePreviewWidthFraction?: number;
  overlayGradientToken?: GradientToken;
  /** Key of `molecules.heroCard`. */
  heroStyleKey?: string;
  // Of the other styles.
  isHeroVisible?: boolean;
  autoPlay?: boolean;
  /** Milliseconds. */
  autoPlayInterval?: number;
  isPreviewBannerActive?: boolean;
  ref?: Ref<HeroHandle>;
}
