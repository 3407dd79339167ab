/*
 * Picks the categories template by the theme's identifier and draws it with the page's properties.
 * A theme that names no template, or an unknown one, gets `TvCategoriesTemplate`.
 */
import { type ComponentType, createElement } from 'react';
import { useTheme } from '../../components';
import { type TvCategoriesProps, TvCategoriesTemplate } from './TvCategoriesTemplate';

const DEFAULT_TEMPLATE = 'ks-categories-1';

export const tvOsCategoriesTemplates: Readonly<Record<string, ComponentType<TvCategoriesProps>>> = {
  [DEFAULT_TEMPLATE]: TvCategoriesTemplate,
};

/**
 * `Object.hasOwn` keeps inherited names such as "toString" from being taken for templates.
 */
export const TvOsCategoriesTemplateSelector = (id: string): ComponentType<TvCategoriesProps> =>
  Object.hasOwn(tvOsCategoriesTemplates, id) ? tvOsCategoriesTemplates[id] : TvCategoriesTemplate;

/** The television's page of categories, in the form that the theme chooses. */
export function TvOsCategoriesScreen(props: TvCategoriesProps) {
  const { templateId = DEFAULT_TEMPLATE } = useTheme().templates.categories ?? {};
  return createElement(TvOsCategoriesTemplateSelector(templateId), props);
}
