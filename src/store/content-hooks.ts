import { useMemo } from 'react';
import { ContentBadgeContext, type ResourceRecord } from '../types';
import {
  type ContentBadge,
  getContentBadge,
  getPlayingDetails,
  type PlayingDetails,
  type PlayingDetailsWords,
} from '../utils';
import { useAppSelector } from './hooks';

interface ContentBadgeInput {
  resource?: ResourceRecord | null;
  context?: ContentBadgeContext;
  /** Changes nothing: every tag is the service's own. */
  includeCalculatedTag?: boolean;
}

/** The badge of a record, in the colours that the service gives to its tag. */
export const useContentBadgeMap = ({
  resource,
  context = ContentBadgeContext.HeroCard,
}: ContentBadgeInput): ContentBadge | undefined => {
  const colors = useAppSelector((state) => state.dynamicTagColors.dynamicTagColors);
  return useMemo(() => getContentBadge(resource, context, colors), [resource, context, colors]);
};

interface PlayingDetailsInput {
  resource?: ResourceRecord | null;
  separator?: string;
  livePlaybackMode?: string;
  isLiveAiringEpisode?: boolean;
}

/** What the player says about the record that plays. */
export const useCurrentPlayingDetails = ({
  resource,
  separator = ' • ',
  livePlaybackMode,
  isLiveAiringEpisode,
}: PlayingDetailsInput): PlayingDetails => {
  const words = useAppSelector((state) => state.localization?.strings.uiLibrary) as PlayingDetailsWords | undefined;
  return useMemo(
    () =>
      resource
        ? getPlayingDetails(resource, { separator, livePlaybackMode, isLiveAiringEpisode, words: words ?? {} })
        : { title: '', result: '' },
    [resource, separator, livePlaybackMode, isLiveAiringEpisode, words],
  );
};
