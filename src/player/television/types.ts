import type { ComponentType } from 'react';
import type { ResourceRecord } from '../../api';
import type { ContainerIdName } from '../../navigation';
import type { PlayerMetadata } from '../../platform/native';
import type { OverlayProps } from './next-recommendations';
import type { SuggestedNextProps } from './overlays/SuggestedNextWidget';
import type { UpNextProps } from './overlays/UpNextWidget';
import type { PlayerEvent } from './shell-events';

/** A tab of the shell's panel, drawn by the component of that name. */
interface CustomInfoTab {
  componentName: string;
  title: string;
  props: { data?: unknown };
}

/** Everything keeps its identity while it's the same: much of it is handed to the shell at each change. */
export interface TvOSPlayerProps {
  resource: ResourceRecord;
  action?: string;
  isFullScreen?: boolean;
  customInfoTab?: CustomInfoTab;
  /** Hears the shell, the end of the film and its failure. */
  onEvent?: (event: PlayerEvent) => void;
  overlayProps?: OverlayProps;
  /** The channels whose programmes the shell's panel shows. */
  epgData?: { id: string; getTitle: (lang?: string) => string }[];
  MetaDataComponent?: ComponentType<{ resource: ResourceRecord }>;
  UpNextComponent?: ComponentType<UpNextProps>;
  SuggestedNextComponent?: ComponentType<SuggestedNextProps>;
  onPlayerReady?: () => void;
  playerData?: { recommendations?: ResourceRecord[]; upNextItem?: ResourceRecord; playlist?: ResourceRecord[] };
  /** The rail that the film was opened from. */
  container?: ContainerIdName;
  /** Of what is on, which may change while the record stays. */
  currentPlayingMetadata?: Pick<PlayerMetadata, 'title' | 'lines' | 'description'>;
  /** Begins with the start of what is on. */
  watchFromStart?: boolean;
  linearPlaybackRequiredContentTypes?: readonly string[];
  epgSupportedContentTypes?: readonly string[];
  getClientStreamID?: () => Record<string, string>;
}
