/*
 * Derives the tablet templates from the handset ones, changing the search tabs alone.
 */
import type { TemplateStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { templates as handsetTemplates } from '../wexa-handset/templates';
import type { Names } from './tokens';

/**
 * The gap and tabItemStyle5 are left to the handset base, as is the whole browse section.
 */
export const templates = withDifferences(handsetTemplates, {
  search: {
    tabsConfiguration: { padding: ['zero', 'xxs', 'msm', 'sm'], justify: 'center' },
  },
} as const satisfies Differences<TemplateStyles<Names>>) satisfies TemplateStyles<Names>;
