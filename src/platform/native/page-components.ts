import type { ComponentType } from 'react';

const components = new Map<string, ComponentType<never>>();

/**
 * Offers a component to the views that draw parts of the application by name, such as the cells of a list. In a page
 * they stand in its own tree, and so share its store, theme and texts. Devices know such parts as roots of their own.
 */
export const registerPageComponent = <Props extends object>(name: string, component: ComponentType<Props>): void => {
  components.set(name, component as ComponentType<never>);
};
export const pageComponent = <Props extends object>(name: string): ComponentType<Props> | null =>
  (components.get(name) as ComponentType<Props> | undefined) ?? null;
