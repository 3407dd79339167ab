import type { ContainerRecord, ResourceRecord } from '../../api';
import type { CardStyle } from '../../components';

/** Episodes, or other records, as a rail that can be drawn. */
export const adaptEpisodesList = (
  episodes: ResourceRecord[] | null | undefined,
  cardStyle: CardStyle | undefined,
  overrides: Partial<ContainerRecord> = {},
): ContainerRecord => ({
  resources: episodes ?? [],
  id: '',
  containerIndex: 0,
  getTitle: () => '',
  getDescription: () => '',
  layout: '',
  style: 'regular',
  imageAspectRatio: '0-16x9',
  deviceSpecificRatios: [],
  contentDecorators: [],
  hasSeeAll: false,
  clickAction: '',
  contentTag: '',
  isEditable: false,
  cardStyle,
  ...overrides,
});
