import type { CardStyle, CardStyleMap } from './card-style';
import type { CatalogDeviceType, ContainerSeeAllType, ContainerType, ContentDecoratorType } from './content';
import type { LocalizedText, RawResource } from './raw-resource';
import type { ResourceRecord } from './resource-record';

/** A rail or grid as the content platform sends it, with its first items. */
export interface RawContainer {
  id?: string;
  lon?: LocalizedText;
  lod?: LocalizedText;
  lo?: string;
  s?: string;
  stl?: string;
  con_dcr?: ContentDecoratorType[];
  src_ty?: ContainerType;
  cd?: RawResource[];
  /** how many items the service holds, and the address of the full list */
  i?: { count?: number; cu?: string }[];
  con_sa?: { ty?: ContainerSeeAllType; nu?: string; lon?: LocalizedText };
  iar?: string;
  diar?: RawDeviceRatio[];
  spr?: RawContainerSponsor;
  text_style?: {
    font_size?: string;
    font_stretch?: string;
    font_style?: string;
    font_weight?: string;
    position?: string;
    text_overlay?: string;
    transparency?: string;
  };
  scroll_style?: { autoplay?: string; direction?: string; loop?: string; type?: string };
  tag_overlay?: { enable?: string; position?: string; tag_name?: string; transparency?: string };
  logo_overlay?: { enable?: string; position?: string; image_name?: string; transparency?: string };
  click_action?: string;
  con_tg?: string;
  edit?: boolean;
  ut?: string;
}

export interface RawDeviceRatio {
  dt: CatalogDeviceType;
  iar: string;
}

export interface RawContainerSponsor {
  enable?: boolean;
  st_dt?: string;
  ed_dt?: string;
  ia?: string[];
  lon?: LocalizedText;
  lod?: LocalizedText;
  loln?: LocalizedText;
  sprtg?: string;
  spru?: string;
}

export interface DeviceRatio {
  deviceType: CatalogDeviceType;
  aspectRatio: string;
}

/** What an edition's card-style function learns about a container. */
export interface CardStyleParams {
  styleType?: string;
  containerType?: ContainerType;
  containerLayout?: string;
  /** "Collection" marks a rail of collections */
  resourceContainerType?: string;
  aspectRatio: string;
  containerIndex: number;
  resourceType?: string;
  containerCardStyle?: string;
  contentDecorators?: ContentDecoratorType[];
  noOfResources?: number;
}

export type GetCardStyle = (params: CardStyleParams) => CardStyle | CardStyleMap | undefined;

export interface ContainerSponsorData {
  enable?: boolean;
  /** Whether the sponsorship ran at the moment when the record was made. */
  isSponsorActive: boolean;
  startDate?: Date;
  endDate?: Date;
  imageAspectRatio?: string;
  supportedImageAspectRatios?: string[];
  getName: (lang?: string) => string;
  getLabel: (lang?: string) => string;
  getDescription: (lang?: string) => string;
  sponsoredTag?: string;
  spru?: string;
}

export interface ContainerTextStyle {
  fontSize?: string;
  fontStretch?: string;
  fontStyle?: string;
  fontWeight?: string;
  position?: string;
  textOverlay: boolean;
  transparency?: string;
}

export interface ContainerScrollStyle {
  autoplay: boolean;
  direction?: string;
  loop: boolean;
  type?: string;
}

export interface ContainerTagOverlay {
  enabled: boolean;
  position?: string;
  tagName?: string;
  transparency?: string;
}

export interface ContainerLogoOverlay {
  enabled: boolean;
  position?: string;
  imageName?: string;
  transparency?: string;
}

/** One rail, grid or banner of a storefront tab or collection. */
export interface ContainerRecord {
  id: string;
  getTitle: (lang?: string) => string;
  getDescription: (lang?: string) => string;
  /** The container's place in the list that it came in, from 0. */
  containerIndex: number;
  layout: string;
  style: string;
  contentDecorators: ContentDecoratorType[];
  /** The items, then possibly the see-all entry. */
  resources: ResourceRecord[];
  imageAspectRatio: string;
  deviceSpecificRatios: DeviceRatio[];
  textStyle?: ContainerTextStyle;
  scrollStyle?: ContainerScrollStyle;
  tagOverlay?: ContainerTagOverlay;
  logoOverlay?: ContainerLogoOverlay;
  sponsoredData?: ContainerSponsorData;
  clickAction: string;
  contentTag: string;
  isEditable: boolean;
  cardStyle?: CardStyle | CardStyleMap;
  containerType?: ContainerType;
  /** The service's layout without the default that `layout` has. */
  containerLayout?: string;
  containerExtraData?: { count?: number; cu?: string }[];
  hasSeeAll: boolean;
  cardType?: string;
  containerSeeAll?: { getTitle: (lang?: string) => string; nu?: string; type?: ContainerSeeAllType };
  updatedTime?: string;
}
