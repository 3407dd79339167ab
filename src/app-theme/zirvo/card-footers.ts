/*
 * Describes the text areas under cards, which the card templates pick by key. A footer names its
 * layout and the styles of its title, and where needed those of the episode line, description and
 * progress bar.
 */
import type { CardFooterStyle } from '../../components';
import type { Names } from './tokens';

/**
 * cardFooterTemplate2 is the fullest one: it lists 'desc' in showOnFocusFields, which ties the
 * description to the focus. The progressBarStyleKey of cardFooterTemplate1 must be a key of
 * progressBar in atoms.ts.
 */
export const cardFooter = {
  cardFooterTemplate1: {
    footerStyle: 'resourceFooterStyle1',
    titleStyle: { numberOfLines: 1, textColorToken: 'onSecondary', typographyToken: 'body.xSmall' },
    progressBarStyleKey: 'progressBarStyle2',
  },
  cardFooterTemplate2: {
    footerStyle: 'resourceFooterStyle2',
    titleStyle: {
      numberOfLines: 1,
      textColorToken: 'onSecondary',
      typographyToken: 'body.medium',
      textSizeToken: 'md',
    },
    episodeMetaStyle: {
      numberOfLines: 1,
      textColorToken: 'onSecondary',
      typographyToken: 'body.xSmall',
      textSizeToken: 'md',
    },
    descStyle: { textColorToken: 'secondary2', typographyToken: 'body.small', textSizeToken: 'msm' },
    padding: ['xs', 'xs'],
    gap: 'sm',
    showOnFocusFields: ['desc'],
  },
  cardFooterTemplate3: {
    footerStyle: 'resourceFooterStyle1',
    titleStyle: { textColorToken: 'onPrimary', typographyToken: 'body.medium' },
  },
} as const satisfies Record<string, CardFooterStyle<Names>>;
