import type { ComponentType } from 'react';
import { create } from 'zustand';
import type { ResourceRecord } from '../api';
import type { PersonalizationApiConfig, PersonalizationContainerProps } from './types';

export interface PersonalizationStore {
  ProfilePage?: ComponentType;
  onNonPlayableResourcePress?: (resource: ResourceRecord) => void;
  containerProps?: PersonalizationContainerProps;
  profilePageRails: string[];
  personalizationApiConfig?: PersonalizationApiConfig;
  /** "delay" asks each time that a screen gains focus, "timer" only once the stored rails have grown old. */
  mode: 'delay' | 'timer';
}

/** What the application has configured. Components follow it, other code reads it. */
export const usePersonalizationStore = create<PersonalizationStore>(() => ({
  profilePageRails: [],
  personalizationApiConfig: {
    rails: ['continue_watching', 'favorite', 'because_you_watched_1', 'because_you_watched_2', 'because_you_watched_3'],
    extraParams: {},
  },
  mode: 'delay',
}));
