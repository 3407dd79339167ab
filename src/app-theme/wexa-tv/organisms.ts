/*
 * Sets the look of the larger screen parts, such as the drawer, the replay screen and the card
 * rows around the player. The values are mostly token and template names, which the Names type
 * from tokens.ts checks at compile time.
 */
import type { OrganismStyles } from '../../components';
import type { Names } from './tokens';

/**
 * A fractional noOfCardsVisible leaves a cut card at the edge: 4.5 gives four whole cards and half
 * of the fifth. The carousel's marginTop and gap are plain numbers, so a change to the spacing
 * tokens doesn't move them.
 */
export const organisms = {
  drawer: {
    padding: ['zero', 'zero', 'zero', 'xl'],
  },
  playerReplay: {
    backgroundColor: 'black',
    replayIcon: {
      size: 'replayIcon1',
      iconName: 'replay',
      position: 'absolute',
      center: true,
      backgroundColor: 'transparent',
      borderRadius: 'full',
      showOnFocusStatus: 'focused',
    },
    replayButton: { size: 'size160', backgroundColor: 'onSurface', focusedBackgroundColor: 'blueVar1' },
  },
  suggestedNext: {
    cardStyle: {
      cardTemplate: 'cardTemplate1',
      sectionHeaderTemplate: 'sectionHeaderTemplate2',
      hasFocusBorder: true,
      noOfCardsVisible: 4.5,
      resourceSeparatorWidth: 'md',
    },
  },
  tvPlayerEpisodes: {
    cardStyle: {
      cardTemplate: 'cardTemplate5',
      hasFocusBorder: true,
      noOfCardsVisible: 6,
      resourceSeparatorWidth: 'md',
    },
  },
  tvPlayerPlayList: {
    cardStyle: {
      cardTemplate: 'playlistCardTemplateBasic',
      hasFocusBorder: true,
      noOfCardsVisible: 4.5,
      resourceSeparatorWidth: 'md',
    },
  },
  episodesCarousel: {
    marginTop: 140,
    gap: 20,
  },
  heroLayout: {
    margin: ['zero'],
  },
} as const satisfies OrganismStyles<Names>;
