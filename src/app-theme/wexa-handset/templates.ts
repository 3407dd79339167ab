/*
 * Sets the handset layout of the catalogue and search templates through token names, and serves as
 * the base for the tablet templates.
 */
import type { TemplateStyles } from '../../components';
import type { Dangling } from '../theme-set';
import type { Names } from './tokens';

/**
 * The cast gives textColor the type Dangling, so satisfies checks that type and not the literal
 * 'onSecondary'. The tabItemStyle string must match a key under the molecules' tabItems.
 */
export const templates = {
  browse: {
    catalogTemplate1: {
      cardSpacing: 'xs',
      titleToCarouselSpacing: 'zero',
      enableSeeAllCardAsTile: true,
      sectionTitleConfig: {
        typographyToken: 'display.medium',
        fontSize: 'sm',
        fontWeight: '700',
        textColor: 'onSecondary' as Dangling,
      },
    },
  },
  search: {
    tabsConfiguration: {
      padding: ['zero', 'xxs', 'msm', 'msm'],
      justify: 'flex-start',
      gap: 'xxs',
      tabItemStyle: 'tabItemStyle5',
    },
  },
} as const satisfies TemplateStyles<Names>;
