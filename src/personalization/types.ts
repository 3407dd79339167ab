import type { ComponentType } from 'react';
import type { ResourceRecord } from '../api';
import type { CardStyle } from '../components';
import type { PlayerController } from '../navigation';

export interface PersonalRailProps {
  id?: string;
  title: string;
  imageAspectRatio?: string;
  cardStyle: CardStyle;
}

/** Titles and card styles of the personal rails. */
export interface PersonalizationContainerProps {
  continueWatching: PersonalRailProps;
  favorites: PersonalRailProps;
  becauseYouWatched: PersonalRailProps;
  userPasses: PersonalRailProps;
}

export interface PersonalizationApiConfig {
  /** Tags of the rails that are asked for. */
  rails: string[];
  becauseYouWatchedLimit?: number;
  extraParams: Record<string, string>;
  personalizationRefreshRateMs?: number;
}

export interface PersonalizationSDKConfig {
  /** Takes the place of the television profile page. */
  ProfilePage?: ComponentType;
  onNonPlayableResourcePress: (resource: ResourceRecord) => void;
  containerProps: PersonalizationContainerProps;
  profilePageRails: string[];
  personalizationApiConfig: PersonalizationApiConfig;
  playerController: PlayerController;
}
