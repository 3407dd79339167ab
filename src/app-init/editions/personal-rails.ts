/*
 * Describes the four rails of a viewer's own titles, with a helper that gives them the same border
 * and spacing.
 */
import type { PersonalizationContainerProps, PersonalRailProps } from '../../personalization';

/**
 * The number may be a fraction: 5.3 asks for five cards and part of a sixth.
 */
const rail = (title: string, cardTemplate: string, noOfCardsVisible: number): PersonalRailProps => ({
  title,
  cardStyle: { cardTemplate, noOfCardsVisible, hasFocusBorder: true, resourceSeparatorWidth: 'xxs' },
});

/** The viewer's own rails, alike in every edition. */
export const getPersonalizationContainerPropsZirvo = (): PersonalizationContainerProps => ({
  continueWatching: rail('Continue Watching', 'cardTemplate3', 5.3),
  favorites: rail('Most Favorite', 'cardTemplate1', 7),
  becauseYouWatched: rail('Because You Watched', 'cardTemplate1', 7),
  userPasses: rail('My Passes', 'cardTemplate1', 5.8),
});
