/*
 * Defines the card templates that rails and player rows name by key. A template sets the frame and
 * may point to an overlay and a footer, which keep their own styles. For instance, cardTemplate6
 * leads to cardOverlayTemplate2, and that leads to the playStateTag in atoms.ts.
 */
import type { CardTemplate } from '../../components';
import type { Names } from './tokens';

/**
 * The keys are used as strings elsewhere: organisms.ts asks for cardTemplate6 and cardTemplate7,
 * so a rename has to be made there too. cardTemplate6 and cardTemplate7 share frame and footer but
 * differ in overlay and outer margin. seeAllCardTemplate has a card style of its own with a text
 * and icon setup.
 */
export const cards = {
  cardTemplate1: { cardStyle: 'cardStyle1', borderRadius: 'lg', borderWidth: 'sm', marginAroundCard: 'xxxs' },
  cardTemplate2: { cardStyle: 'cardStyle1', borderRadius: 'full', borderWidth: 'md', marginAroundCard: 'xxxs' },
  cardTemplate3: {
    cardStyle: 'cardStyle1',
    borderRadius: 'lg',
    borderWidth: 'md',
    marginAroundCard: 'xxxs',
    cardFooterTemplate: 'cardFooterTemplate1',
  },
  cardTemplate4: {
    cardStyle: 'cardStyle1',
    borderRadius: 'md',
    borderWidth: 'sm',
    marginAroundCard: 'xxxs',
    cardOverlayTemplate: 'overlayTemplate1',
    cardFooterTemplate: 'cardFooterTemplate2',
    footerWithBorder: true,
  },
  cardTemplate5: { cardStyle: 'cardStyle1', marginAroundCard: 'xxxs' },
  cardTemplate6: {
    cardStyle: 'cardStyle1',
    borderRadius: 'lg',
    borderWidth: 'xxxl',
    cardOverlayTemplate: 'cardOverlayTemplate2',
    cardFooterTemplate: 'cardFooterTemplate3',
  },
  cardTemplate7: {
    cardStyle: 'cardStyle1',
    borderRadius: 'lg',
    borderWidth: 'xxxl',
    marginAroundCard: 'xxxs',
    cardOverlayTemplate: 'cardOverlayTemplate3',
    cardFooterTemplate: 'cardFooterTemplate3',
  },
  upNextCardTemplate: {
    cardStyle: 'cardStyle1',
    borderRadius: 'lg',
    borderWidth: 'xxxl',
    marginAroundCard: 'xxxs',
    cardOverlayTemplate: 'cardOverlayTemplate4',
  },
  seeAllCardTemplate: {
    cardStyle: 'seeAllCardStyle1',
    seeAllConfig: {
      textColorToken: 'onSecondary',
      typographyToken: 'body.small',
      textSizeToken: 'ml',
      iconName: 'ic_see_all',
    },
  },
} as const satisfies Record<string, CardTemplate<Names>>;
