/*
 * Lists the tabs of a title and decides how an episode opens. Both functions read their texts with
 * getText at each call, so a list that's kept holds the texts of the moment it was made.
 * isSeriesLike is shared with the tab sections.
 */
import type { ResourceRecord } from '../../../api';
import type { ActionPresentation } from '../../../details';
import { getText } from '../../../localization';
import { isEpisode, isSeries } from '../../../utils';

export interface DetailsTabEntry {
  id: 'EPISODES' | 'CAST_CREW' | 'RECOMMENDATIONS';
  name: string;
}

export const isSeriesLike = (resource: Pick<ResourceRecord, 'contentType'>): boolean =>
  isSeries(resource) || isEpisode(resource);

/**
 * The order here is the order of the tabs: a film gets CAST_CREW and RECOMMENDATIONS, an episode
 * has EPISODES before them.
 */
export const getTabsList = ({ resource }: { resource: ResourceRecord }): DetailsTabEntry[] => [
  ...(isSeriesLike(resource) ? [{ id: 'EPISODES' as const, name: getText('details.episodes') }] : []),
  { id: 'CAST_CREW', name: getText('details.castcrews') },
  { id: 'RECOMMENDATIONS', name: getText('details.moreLikeThis') },
];

/** A premium episode that the viewer hasn't got is offered in a dialog; any other just opens. */
export const getEpisodeActions = (episode: ResourceRecord, hasAccess: () => boolean) => {
  const isOpen = hasAccess() || !episode.isPremium;
  // The dialog's texts are filled in for 'screen' too, so go by type and not by their presence.
  const presentation: ActionPresentation = {
    type: isOpen ? 'screen' : 'modal',
    headline: getText('details.subscribePrompt.headline'),
    supportingText: getText('details.subscribePrompt.supportingText'),
    primaryButtonText: getText('details.subscribePrompt.primaryButtonText'),
    secondaryButtonText: getText('details.subscribePrompt.secondaryButtonText'),
  };
  return { presentation };
};
