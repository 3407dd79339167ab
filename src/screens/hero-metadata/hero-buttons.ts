/*
 * Decides which buttons a wide hero has, from the kind of record, its dates and the viewer's
 * entitlement. A premium record gets exactly one, whose label and target depend on the pass. A
 * free one can get two, to watch and for information, or none at all. HeaderMetadata draws them in
 * the order in which they are added.
 */
import type { ResourceRecord } from '../../api';
import type { KsButtonProps } from '../../components';
import type { ResourceEntitlementStatus } from '../../store';
import { NavigationTarget, ResourceType } from '../../types';
import { isComingSoon, isMovie, isNewClip, isSeries, isSportsContent } from '../../utils';

/**
 * The text is a translation key and also serves as the React key, so no list may hold the same one
 * twice.
 */
export interface HeroButton {
  text: 'uiLibrary.watchNow' | 'uiLibrary.info' | 'uiLibrary.getYourPass' | 'profile.exploreButton';
  look: Pick<KsButtonProps, 'variant' | 'styleKey' | 'backgroundColorToken'>;
  icon?: { name: string; size: number };
  /** Without one the browse controller decides. */
  navigateTo?: NavigationTarget;
}

const { Event, LiveEvent, Competition, Collection, None } = ResourceType;

export const isSportsEventUpcoming = ({ eventStartDate }: Pick<ResourceRecord, 'eventStartDate'>): boolean =>
  isComingSoon(eventStartDate);

/** What a viewer can do with the record of a wide hero. */
export function getHeroButtons(
  resource: ResourceRecord,
  { isPremium, isEntitled }: ResourceEntitlementStatus,
): HeroButton[] {
  const { contentType, licenseWindowStartDate } = resource;
  // Only events look at their start date; films and series go by the start of their licence
  // window.
  const isUpcoming = (contentType === LiveEvent || contentType === Event) && isSportsEventUpcoming(resource);
  const isFilmOrSeries = isSeries(resource) || isMovie(resource);
  const canWatch =
    (isFilmOrSeries && !isComingSoon(licenseWindowStartDate)) ||
    (isSportsContent(resource) && !isUpcoming) ||
    isNewClip(resource);
  const hasInfo = isFilmOrSeries || contentType === None || contentType === Collection || isUpcoming;
  const isCompetition = contentType === Competition;

  const buttons: HeroButton[] = [];
  if (canWatch && !isPremium) {
    buttons.push({
      text: 'uiLibrary.watchNow',
      look: { styleKey: 'text', backgroundColorToken: 'primary' },
      icon: { name: 'play', size: 16 },
      navigateTo: NavigationTarget.Player,
    });
  }
  // For an event to come, Info is the main button: it takes the primary colour and leads to the
  // player rather than to the details.
  if (hasInfo && !isPremium) {
    buttons.push({
      text: 'uiLibrary.info',
      look: { styleKey: 'text', backgroundColorToken: isUpcoming ? 'primary' : 'selection2' },
      icon: { name: 'info', size: 20 },
      navigateTo: isUpcoming ? NavigationTarget.Player : NavigationTarget.Details,
    });
  }
  if (isPremium || isCompetition) {
    // Needs both something to watch and the pass. A film on sale fails the second, so its button
    // has no play icon and no target, and the browse controller leads on.
    const isPlayed = canWatch && isEntitled;
    buttons.push({
      text: isCompetition ? 'profile.exploreButton' : isEntitled ? 'uiLibrary.watchNow' : 'uiLibrary.getYourPass',
      look: isPremium
        ? { variant: 'filled', styleKey: 'primaryGradient' }
        : { variant: 'filled', styleKey: 'freeGradient', backgroundColorToken: 'primary' },
      icon: isPlayed ? { name: 'ic_play_alternate', size: 22 } : undefined,
      navigateTo: isPlayed && !isCompetition ? NavigationTarget.Player : undefined,
    });
  }
  return buttons;
}
