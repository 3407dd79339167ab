import type { RefObject } from 'react';
import type { FlatList, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import type { Loop } from './loop-indices';

/** What autoplay knows of its carousel. Places count the copies too. */
export interface AutoPlayInput {
  autoPlay: boolean;
  autoPlayInterval: number;
  loop: Loop;
  flatListRef: RefObject<FlatList<ResourceRecord> | null>;
  /** The place at the start edge. */
  currentIndexRef: RefObject<number>;
  resourceCardRefs: RefObject<Map<number, View>>;
  isHeroVisible?: boolean;
  resourceWidth: number;
  isPreviewBannerActive: boolean;
  /** Whether a viewer who uses keys or a screen reader is among the banners. */
  isHeld: () => boolean;
}

export interface AutoPlay {
  isAutoplayActive: boolean;
  /** Television: the row moves on. Scrolling that follows the focus would take it to another place meanwhile. */
  isStepping: boolean;
  handleUserInteraction: () => void;
  /** The next banner comes a whole period later. */
  resumeAutoplay: () => void;
}
