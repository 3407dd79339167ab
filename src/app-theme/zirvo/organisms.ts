/*
 * Sets the look of the drawer, the replay screen and the card rows around the player, using names
 * from this set's tokens and card templates.
 */
import type { OrganismStyles } from '../../components';
import type { Names } from './tokens';

/**
 * The drawer's gradients2 is solid up to 0.2, has opacity 0.78 at 0.5 and is clear at 1, so it has
 * 0.39 at 0.75. It fades the same 'background' colour that the drawer names as its plain ground.
 */
export const organisms = {
  drawer: {
    padding: ['zero', 'zero', 'zero', 'xl'],
    backgroundColor: 'background',
    backgroundGradient: 'gradients2',
  },
  playerReplay: {
    backgroundColor: 'black80',
    replayIcon: { size: 'xl', iconName: 'replay' },
    replayButton: { size: 'xxxl', backgroundColor: 'secondary7', focusedBackgroundColor: 'primary' },
  },
  suggestedNext: {
    cardStyle: {
      cardTemplate: 'cardTemplate7',
      hasFocusBorder: true,
      noOfCardsVisible: 4.5,
      resourceSeparatorWidth: 'md',
    },
    backgroundColor: 'black50',
    leftPadding: 'xxxl',
    bottomPadding: 'xxxl',
  },
  tvPlayerEpisodes: {
    cardStyle: {
      cardTemplate: 'cardTemplate6',
      hasFocusBorder: true,
      noOfCardsVisible: 6,
      resourceSeparatorWidth: 'md',
    },
  },
} as const satisfies OrganismStyles<Names>;
