/*
 * Decides from a record's type, dates and payment state which buttons the hero card shows. Free
 * records get a watch button and an info button, subject to dates and to the template's hide
 * lists. Premium records get a single offer instead, except for an upcoming event that the viewer
 * is entitled to, which gets the info button.
 */
import { NavigationTarget, ResourceType } from '../../../../types';
import { isComingSoon } from '../../../../utils';
import type { CardTemplate } from '../../../theme';
import type { CardTemplateProps } from '../types';

export interface HeroButton {
  /**
   * Occurs at most once in a result, so the hero card can use it as the React key.
   */
  kind: 'watchNow' | 'info' | 'offer';
  /** Key of the library's texts. */
  textKey: 'watchNow' | 'info' | 'getYourPass' | 'explore';
  /** Key of the theme's buttons. */
  styleKey?: string;
  /**
   * In order of preference: the card takes the first that its theme has. Empty means no icon.
   */
  iconNames: readonly string[];
  /** Without it the list decides where the press leads. */
  target?: NavigationTarget;
}

type HeroRecord = Pick<
  CardTemplateProps,
  'contentType' | 'eventStartDate' | 'licenseWindowStartDate' | 'isPremium' | 'isEntitled'
>;

/** What the hero card offers this viewer for this record, in the order of its buttons. */
export function getHeroButtons(record: HeroRecord, style: CardTemplate): HeroButton[] {
  // A record that says nothing about payment counts as free.
  const { contentType = '', isPremium = false, isEntitled = false } = record;
  const isUpcomingEvent = contentType === ResourceType.LiveEvent && isComingSoon(record.eventStartDate);
  const isOwnUpcomingEvent = isPremium && isEntitled && isUpcomingEvent;
  const isCompetition = contentType === ResourceType.Competition;

  const buttons: HeroButton[] = [];
  // A film whose licence starts tomorrow fails here but still gets its info button below.
  const hasWatchNow =
    !isPremium &&
    !isUpcomingEvent &&
    !isComingSoon(record.licenseWindowStartDate) &&
    !style.hideWatchNowButtonForContentTypes?.includes(contentType);
  if (hasWatchNow) {
    buttons.push({
      kind: 'watchNow',
      textKey: 'watchNow',
      styleKey: style.watchNowButtonStyle,
      iconNames: ['play'],
      target: NavigationTarget.Player,
    });
  }
  // An upcoming event ignores the hide list, as it has no watch button to fall back on.
  const mayHaveInfo = isUpcomingEvent || !style.hideInfoButtonForContentTypes?.includes(contentType);
  if (mayHaveInfo && (!isPremium || isOwnUpcomingEvent)) {
    buttons.push({
      kind: 'info',
      textKey: 'info',
      styleKey: style.infoButtonStyle,
      iconNames: ['info'],
      target: isUpcomingEvent ? NavigationTarget.Player : NavigationTarget.Details,
    });
  }
  // For an entitled premium film this gives "watchNow" in the premium style and without a target.
  // A competition reads "explore" whether paid for or not.
  if ((isPremium || isCompetition) && !isOwnUpcomingEvent) {
    buttons.push({
      kind: 'offer',
      textKey: isCompetition ? 'explore' : isEntitled ? 'watchNow' : 'getYourPass',
      styleKey: isPremium ? style.premiumContentButtonStyle : style.freeContentButtonStyle,
      iconNames: hasWatchNow && isEntitled ? ['ic_play_alternate', 'play'] : [],
    });
  }
  // Can be empty, for instance for a free film whose type is on both hide lists.
  return buttons;
}
