import { ContentBadgeContext } from '../../../../types';
import { type ContentBadge, getContentBadge } from '../../../../utils';
import { KsTag, type KsTagProps } from '../../../atoms/tag/KsTag';
import { type ScaledTheme, useTheme } from '../../../theme';
import type { CardRecord } from '../types';

interface ContentBadgeInput {
  resource: CardRecord;
  context?: ContentBadgeContext;
}

/** The record's tag for a place, in the colours that the theme was given for it. */
export function useContentBadgeMap({
  resource,
  context = ContentBadgeContext.HeroCard,
}: ContentBadgeInput): ContentBadge | undefined {
  return cardBadge(useTheme(), resource, context);
}

const cardBadge = (theme: ScaledTheme, resource: CardRecord, context: ContentBadgeContext) =>
  getContentBadge(resource, context, theme.dynamicTagColors);

interface ContentBadgeTagProps {
  resource: CardRecord;
  styleKey?: string;
  /** In place of the style's. */
  xPosition?: KsTagProps['xPosition'];
}

/** Nothing without a tag style or without a tag. */
export function ContentBadgeTag({ resource, styleKey, xPosition }: ContentBadgeTagProps) {
  const theme = useTheme();
  const hasStyle = !!styleKey && !!theme.atoms.tags?.[styleKey];
  const badge = hasStyle ? cardBadge(theme, resource, ContentBadgeContext.Other) : undefined;
  return badge ? <KsTag styleKey={styleKey} {...(xPosition && { xPosition })} {...badge} /> : null;
}
