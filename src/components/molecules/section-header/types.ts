import type { StyleProp, ViewStyle } from 'react-native';
import type { ContainerSponsorData, ResourceRecord } from '../../../api';

export interface SectionHeaderProps {
  title?: string;
  subtitle?: string;
  /** Key of `molecules.sectionHeaders`. */
  sectionHeaderTemplate?: string;
  style?: StyleProp<ViewStyle>;
  /** The see-all entry. With it the title can be pressed, and a link stands beside it. */
  seeAllResourceData?: ResourceRecord;
  onPressSeeAll?: (seeAll: ResourceRecord) => void;
  containerId?: string;
  containerSponsor?: ContainerSponsorData;
  containerDecors?: readonly string[];
  width?: number;
}
