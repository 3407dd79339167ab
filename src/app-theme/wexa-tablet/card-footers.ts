/*
 * Adapts the handset card footers to the tablet by listing nested differences, then checks the
 * combined record against CardFooterStyle with the tablet's token names.
 */
import type { CardFooterStyle } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { cardFooter as handsetCardFooter } from '../wexa-handset/card-footers';
import type { Names } from './tokens';

/**
 * A typography token can mean different text on each device: body.small is a light face at sm on
 * the handset but a bold face at xxs on the tablet. collectionsFooterTemplate also names its own
 * size, weight and line height of 17 beside body.small, whose own line height is 22. Check both
 * places when adjusting that text.
 */
export const cardFooter = withDifferences(handsetCardFooter, {
  collectionsFooterTemplate: {
    gap: 'zero',
    metaStyle: {
      typographyToken: 'body.small',
      textSizeToken: 'xxxs',
      fontWeight: '500',
      lineHeight: 17,
      textAlign: 'center',
    },
    opacity: 1,
  },
  footerDecoratorTemplate1: {
    titleStyle: { typographyToken: 'body.small' },
    metaStyle: { typographyToken: 'title.xSmall' },
    subtitleStyle: { typographyToken: 'title.xSmall' },
  },
  episodesFooterTemplate: {
    padding: ['zero', 'zero', 'zero', 'msm'],
    titleStyle: { textSizeToken: 'xs' },
    descMetaStyleConfig: {
      showDesc: true,
      descStyle: { typographyToken: 'body.medium', textColorToken: 'text1', textSizeToken: 'xxs' },
    },
    warningMetaStyleConfig: {
      showWarning: true,
      metaWarningStyle: { typographyToken: 'body.small', textColorToken: 'text1', numberOfLines: 2 },
    },
  },
  episodesSecondaryFooterTemplate: {
    padding: ['msm', 'zero'],
    gap: 'zero',
    descStyle: { typographyToken: 'body.xSmall', textColorToken: 'text3' },
    metaWarningStyle: undefined,
  },
  liveAiringFooterTemplate: {
    gap: 'xxxs',
    channelTitleStyle: { typographyToken: 'body.small' },
    programTimeStyle: { typographyToken: 'title.xSmall' },
  },
} as const satisfies Differences<Record<string, CardFooterStyle<Names>>>) satisfies Record<
  string,
  CardFooterStyle<Names>
>;
